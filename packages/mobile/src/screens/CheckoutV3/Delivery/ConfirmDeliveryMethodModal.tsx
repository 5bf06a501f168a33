import {type CheckoutDeliveryOption, DeliveryCategory} from '@kelvo/model';
import {DateTime} from 'luxon';
import {ScrollView, StyleSheet, View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {useFieldAboveKeyboard} from '../../../components/useFieldAboveKeyboard';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {DeliveryDaySelect} from './DeliveryDaySelect';
import {DeliveryInstructions} from './DeliveryInstructions';
import {PostalCard} from './PostalCard';
import {SelectTimeSlot} from './SelectTimeSlot';
import {useConfirmDeliveryMethod} from './useConfirmDeliveryMethod';

const styles = StyleSheet.create({
  scrolls: {flexGrow: 0, flexShrink: 1},
  body: {padding: Sizing.MD, paddingBottom: 0, gap: Sizing.MD},
  card: {gap: Sizing.MD},
  buttons: {padding: Sizing.MD, paddingBottom: 0, gap: Sizing.SM},
  disabled: {opacity: 0.25, backgroundColor: Colours.TEAL_800_DISABLED},
});

/** The last question of the delivery step: when the courier shall come, or whether the post is in time. */
export function ConfirmDeliveryMethodModal({isOpen}: {isOpen: boolean}) {
  const {selectedDeliveryOption: option, selectedDeliveryTimeslotId} = useCheckoutCtx().checkoutState;
  const aboveKeyboard = useFieldAboveKeyboard();
  const {confirm, isConfirming, hasExpired, cancel} = useConfirmDeliveryMethod();
  const isPostal = option?.category === DeliveryCategory.Postal;
  const kind = option && kindOf(option);

  return (
    <Sheet isVisible={isOpen} onClose={cancel} isBusy={isConfirming} testID="delivery-method-modal">
      <ScrollView {...aboveKeyboard.scroll} style={styles.scrolls} contentContainerStyle={styles.body}>
        <KelvoText role="heading" variation="H3">
          {t('checkout:deliveryMethodModal.title')}
        </KelvoText>
        {hasExpired && <ExpiredTimeslotBanner />}
        {kind && <KelvoText variation="T2">{t(`checkout:deliveryMethodModal.${kind.subtitle}`)}</KelvoText>}
        {kind && <kind.Card option={option} />}
      </ScrollView>
      <View {...aboveKeyboard.footer} style={styles.buttons}>
        <Button.Primary
          title={t('checkout:deliveryMethodModal.confirmButton')}
          handlePress={confirm}
          disabled={!(isPostal || selectedDeliveryTimeslotId)}
          disabledStyle={styles.disabled}
          testID="confirm-delivery-method-button"
        />
        <Button.Secondary
          title={t('checkout:deliveryMethodModal.cancelButton')}
          handlePress={cancel}
          testID="cancel-delivery-method-button"
        />
      </View>
    </Sheet>
  );
}

function kindOf({category, isToday, isTomorrow}: CheckoutDeliveryOption) {
  if (category === DeliveryCategory.Postal) return {subtitle: 'postalSubtitle', Card: PostalCard} as const;
  if (category !== DeliveryCategory.Realtime) return undefined;
  if (isToday) return {subtitle: 'todaySubtitle', Card: TodayCard} as const;
  if (isTomorrow) return {subtitle: 'tomorrowSubtitle', Card: TomorrowCard} as const;
  return undefined;
}

function TodayCard({option}: {option: CheckoutDeliveryOption}) {
  return (
    <View style={styles.card} testID="today-card">
      <KelvoText variation="H3" testID="today-heading">
        {t('checkout:deliveryMethodModal.todayUpper')}, {DateTime.now().toFormat('EEE d MMM', {locale: 'en-GB'})}
      </KelvoText>
      <SelectTimeSlot slots={option.deliveryDays?.at(0)?.timeslots ?? []} />
      <DeliveryInstructions />
    </View>
  );
}

function TomorrowCard({option}: {option: CheckoutDeliveryOption}) {
  const {selectedDeliveryDay: day} = useCheckoutCtx().checkoutState;
  return (
    <View style={styles.card} testID="tomorrow-card">
      <DeliveryDaySelect deliveryDays={option.deliveryDays ?? []} />
      {/* Another day's list starts closed. */}
      <SelectTimeSlot key={day?.name ?? 'empty'} slots={day?.timeslots ?? []} />
      <DeliveryInstructions />
    </View>
  );
}

function ExpiredTimeslotBanner() {
  return (
    <KelvoBanner variation="caution" testID="free-delivery-upgrade-banner">
      <KelvoText role="alert" variation="B2">
        {t('checkout:expiredTimeslotBanner.content')}
      </KelvoText>
    </KelvoBanner>
  );
}
