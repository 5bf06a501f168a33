import type {ComponentProps, ComponentType} from 'react';
import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import {Icon} from './Icon';
import {OrderItem} from './OrderItem';
import {Panel} from './Panel';
import {ProviderTag} from './ProviderTag';

type OrderItemsProps = Pick<ComponentProps<typeof Panel>, 'titleVariation' | 'style'> & {
  items: ComponentProps<typeof OrderItem>['item'][];
  /** Tells why each item is on hold. */
  orderIsOnHold?: boolean;
  showQuantity?: boolean;
  showCost?: boolean;
  /** The prescriber's name. */
  prescriber?: string;
  ItemIcon?: ComponentType;
};

const Pills = () => <Icon set="awesome" name="pills" size={20} color={Colours.NAVY_100} />;

/** What is in an order. */
export function OrderItems({
  items,
  orderIsOnHold,
  showQuantity = true,
  showCost,
  prescriber,
  ItemIcon = Pills,
  ...panel
}: OrderItemsProps) {
  return (
    <Panel
      title={t('order:orderDetails.items.title')}
      aside={prescriber && <ProviderTag name={prescriber} />}
      {...panel}
    >
      {items.map((item, index) => (
        <OrderItem
          // biome-ignore lint/suspicious/noArrayIndexKey: the same medicine may stand there twice
          key={`${item.description}-${index}`}
          item={item}
          Icon={ItemIcon}
          showSeperator={index < items.length - 1}
          showQuantity={showQuantity}
          showCost={showCost}
          onHold={orderIsOnHold}
        />
      ))}
    </Panel>
  );
}
