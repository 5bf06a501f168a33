import type {ComponentType} from 'react';
import type * as catalogue from '../../components';
import {banners} from './banners';
import {buttons} from './buttons';
import {cards} from './cards';
import {dates} from './dates';
import {delivery} from './delivery';
import {fields} from './fields';
import {frames} from './frames';
import {nhs} from './nhs';
import {orderDetails} from './orderDetails';
import {orders} from './orders';
import {orderWidgets} from './orderWidgets';
import {rows} from './rows';
import {sheets} from './sheets';
import {signIn} from './signIn';
import {texts} from './texts';

/** A component's states, each a small component under the words that stand above it. */
export type States = Record<string, ComponentType>;

/**
 * What the gallery shows. A new component's states come into a file beside this one; TypeScript says when a component of
 * the catalogue has none.
 */
export const states: Record<keyof typeof catalogue, States> & Record<string, States> = {
  ...texts,
  ...buttons,
  ...banners,
  ...rows,
  ...fields,
  ...dates,
  ...frames,
  ...signIn,
  ...delivery,
  ...orders,
  ...orderWidgets,
  ...orderDetails,
  ...nhs,
  ...sheets,
  ...cards,
};
