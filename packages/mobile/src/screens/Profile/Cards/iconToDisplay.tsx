import type {StoredCard} from '@kelvo/model';
import type {ReactNode} from 'react';
import SvgAmexCard from '../../../assets/illustrations/SvgAmexCard';
import SvgMaestroCard from '../../../assets/illustrations/SvgMaestroCard';
import SvgMastercard from '../../../assets/illustrations/SvgMastercard';
import SvgVisaCard from '../../../assets/illustrations/SvgVisaCard';
import {Sizing} from '../../../theme/sizing';

const marks: Partial<Record<string, typeof SvgVisaCard>> = {
  mastercard: SvgMastercard,
  amex: SvgAmexCard,
  'american express': SvgAmexCard,
  visa: SvgVisaCard,
  maestro: SvgMaestroCard,
};

/** The mark of a card's scheme, for those that have one here. */
export function iconToDisplay({scheme}: Pick<StoredCard, 'scheme'>, size: 'MD' | 'LG' = 'MD'): ReactNode {
  const Mark = marks[scheme?.toLowerCase() ?? ''];
  return Mark && <Mark style={{height: Sizing[size]}} />;
}
