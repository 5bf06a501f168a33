import {OrderState} from '@kelvo/model';
import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import DeliveryFailedTruck from '../../../assets/illustrations/DeliveryFailedTruck';
import RedeliveryTruck from '../../../assets/illustrations/RedeliveryTruck';
import {Button} from '../../../components/Button';
import {Icon, type IconName} from '../../../components/Icon';
import type {StyledIllustrationProps} from '../../../components/Image';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

export type MissedDeliveryState = 'delivery_returned' | 'ready_to_redeliver';

export const isMissedDelivery = (state: OrderState): state is MissedDeliveryState =>
  state === OrderState.DeliveryReturned || state === OrderState.ReadyToRedeliver;

type DeliveryStatusCardProps = {
  orderId: string;
  variant: MissedDeliveryState;
  provider: string;
  patientName?: string;
  /** The first medicine. */
  itemName: string;
  totalItemQuantity: number;
};

const LONGEST_NAME = 37;

const styles = StyleSheet.create({
  card: {
    margin: Sizing.MD,
    marginTop: 0,
    backgroundColor: Colours.WHITE,
    borderWidth: 1,
    borderColor: Colours.NAVY_50,
    borderRadius: 8,
    overflow: 'hidden',
  },
  missed: {borderColor: Colours.WARNING_700},
  panel: {
    height: 84,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colours.BACKGROUND.LIGHT_GREY,
  },
  truck: {height: 48},
  body: {padding: Sizing.MD, gap: Sizing.SM},
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: Sizing.SM,
    paddingVertical: Sizing.XXS,
    backgroundColor: Colours.INFO_700,
    borderRadius: Sizing.XS,
  },
  nhs: {backgroundColor: Colours.PROVIDER_BADGES.NHS},
  line: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  lineText: {flex: 1},
  more: {padding: Sizing.SM, backgroundColor: Colours.BACKGROUND.LIGHT_BLUE, borderRadius: Sizing.XS},
  button: {marginTop: Sizing.SM},
});

const Line = ({icon, text}: {icon: IconName; text: string}) => (
  <View style={styles.line}>
    <Icon name={icon} size={20} color={Colours.NAVY_400} />
    <KelvoText variation="body2" style={styles.lineText}>
      {text}
    </KelvoText>
  </View>
);

const looks: Record<MissedDeliveryState, {title: string; Truck: ComponentType<StyledIllustrationProps>}> = {
  delivery_returned: {title: 'Sorry we missed you!', Truck: DeliveryFailedTruck},
  ready_to_redeliver: {title: 'Ready to redeliver', Truck: RedeliveryTruck},
};

/** An order that didn't reach the patient, or that they can have brought again. */
export function DeliveryStatusCard({
  orderId,
  variant,
  provider,
  patientName,
  itemName,
  totalItemQuantity,
}: DeliveryStatusCardProps) {
  const {navigate} = useAppNavigation();
  const {title, Truck} = looks[variant];
  const isMissed = variant === OrderState.DeliveryReturned;
  const open = () => navigate('Order', {screen: 'Details', params: {id: orderId}});
  return (
    <View style={[styles.card, isMissed && styles.missed]}>
      <View style={styles.panel}>
        <Truck style={styles.truck} />
      </View>
      <View style={styles.body}>
        {provider !== '' && (
          <View style={[styles.tag, provider === 'NHS' && styles.nhs]}>
            <KelvoText variation="label" color={Colours.WHITE}>
              {provider}
            </KelvoText>
          </View>
        )}
        <KelvoText variation="header2" testID="delivery-status-card-title">
          {title}
        </KelvoText>
        {patientName && <Line icon="account-outline" text={patientName} />}
        <Line
          icon="pill"
          text={itemName.length > LONGEST_NAME ? `${itemName.slice(0, LONGEST_NAME - 1)}...` : itemName}
        />
        {totalItemQuantity > 1 && (
          <View style={styles.more}>
            <KelvoText variation="body2">{`+${totalItemQuantity - 1} more`}</KelvoText>
          </View>
        )}
        <View style={styles.button}>
          {isMissed ? (
            <Button.Secondary title={t('order:orders.card.viewDetails')} onPress={open} />
          ) : (
            <Button.Primary title={t('order:orders.card.rescheduleTitle')} onPress={open} />
          )}
        </View>
      </View>
    </View>
  );
}
