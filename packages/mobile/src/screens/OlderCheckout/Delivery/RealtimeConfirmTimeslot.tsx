import type {TimeslotDay, TimeslotOption} from '@kelvo/model';
import {useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {FilterDropdown} from '../../../components/FilterDropdown';
import {KelvoText} from '../../../components/KelvoText';
import {outOfReach} from '../../../components/outOfReach';
import {TextInput} from '../../../components/TextInput';
import {t} from '../../../i18n/i18n';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {CheckoutStep} from '../CheckoutStep';
import {DeliveryHeading} from './DeliveryHeading';
import {useRealtimeTimeslot} from './useRealtimeTimeslot';

const styles = StyleSheet.create({
  choices: {gap: Sizing.MD},
  instructions: {paddingVertical: Sizing.SM, textAlignVertical: 'top'},
});

interface RealtimeConfirmTimeslotProps {
  route: {params: {id: string; isPreferredDay: boolean; isFastest: boolean; freeDeliveryPromotion: boolean}};
}

/** When the courier comes: at a time of today, or on a day of the patient's choice. */
export function RealtimeConfirmTimeslot({route}: RealtimeConfirmTimeslotProps) {
  const {isPreferredDay, freeDeliveryPromotion} = route.params;
  const {height} = useWindowDimensions();
  const {deliveryOptions} = useCheckout().checkoutState.checkoutDetails?.data ?? {};
  const {isSaving, inProgress, ...step} = useRealtimeTimeslot(isPreferredDay);
  if (!deliveryOptions) return null;

  const kind = isPreferredDay ? 'preferredDay' : 'sameDay';
  return (
    <CheckoutStep
      progress="50%"
      footer={
        <>
          <Button.Primary
            title={t('order:checkout.orderSummary.confirmRealtime.confirmTimeslotTitle')}
            disabled={inProgress || !step.timeslot}
            inProgress={inProgress}
            handlePress={step.handleConfirmDeliveryOptionPress}
            testID="realtime-confirm-timeslot-button"
          />
          <Button.Secondary
            title={t('order:checkout.orderSummary.confirmRealtime.changeDeliveryMethodTitle')}
            disabled={isSaving}
            handlePress={step.handleChangeDeliveryMethod}
          />
        </>
      }
      testID="realtime-confirm-timeslot"
    >
      <DeliveryHeading
        title={t(`order:checkout.orderSummary.confirmRealtime.${kind}Title`)}
        option={step.pricedOption}
        freeDeliveryPromotion={freeDeliveryPromotion}
      />
      <KelvoText variation="body2" color={Colours.NAVY_500}>
        {t(`order:checkout.orderSummary.confirmRealtime.${kind}Subtitle`)}
      </KelvoText>
      <KelvoText variation="title2">{t('order:checkout.orderSummary.confirmRealtime.timeslotTitle')}</KelvoText>
      <View {...(isSaving && outOfReach)} style={styles.choices}>
        <TimeslotPickers
          days={isPreferredDay ? step.days : []}
          day={step.day}
          timeslot={step.timeslot}
          onDayChange={step.handleDeliveryDayChange}
          onTimeslotChange={step.handleTimeslotChange}
        />
        <KelvoText variation="title2">
          {t('order:checkout.orderSummary.confirmRealtime.deliveryInstructionsTitle')}
        </KelvoText>
        <TextInput
          aria-label={t('order:checkout.orderSummary.confirmRealtime.deliveryInstructionsTitle')}
          multiline
          numberOfLines={4}
          autoCapitalize="sentences"
          placeholder={t('order:checkout.orderSummary.confirmRealtime.deliveryInstructionsPlaceholder')}
          placeholderTextColor={Colours.NAVY_300}
          value={step.selectedDeliveryInstructions}
          onChangeText={step.setSelectedDeliveryInstructions}
          inputStyle={[styles.instructions, {height: height * 0.12}]}
          testID="delivery-instructions-input"
        />
        <KelvoBanner variation="info">
          <KelvoText variation="body2" color={Colours.INFO_700}>
            {t('order:checkout.orderSummary.confirmRealtime.orderInfo')}
          </KelvoText>
        </KelvoBanner>
      </View>
    </CheckoutStep>
  );
}

interface TimeslotPickersProps {
  /** Empty where the day is given. */
  days: TimeslotDay[];
  day?: TimeslotDay;
  timeslot?: TimeslotOption;
  onDayChange(name: string): void;
  onTimeslotChange(id: string): void;
}

/** One list is open at a time; that of the days lies over the field beneath it. */
function TimeslotPickers({days, day, timeslot, onDayChange, onTimeslotChange}: TimeslotPickersProps) {
  const [openPicker, setOpenPicker] = useState<'day' | 'timeslot'>();
  return (
    <>
      {days.length > 0 && (
        <FilterDropdown
          open={openPicker === 'day'}
          setOpen={isOpen => setOpenPicker(isOpen ? 'day' : undefined)}
          items={days.map(({name}) => ({value: name, label: name, itemKey: name, icon: 'calendar-range'}))}
          currentValue={day?.name ?? null}
          onValueChange={onDayChange}
          label={t('order:checkout.orderSummary.confirmRealtime.preferredDayTitle')}
          zIndexValues={{zIndex: 3000, zIndexInverse: 1000}}
          testID="delivery-day-picker"
        />
      )}
      <FilterDropdown
        open={openPicker === 'timeslot'}
        setOpen={isOpen => setOpenPicker(isOpen ? 'timeslot' : undefined)}
        items={(day?.timeslots ?? []).map(({id, name}) => ({
          value: id,
          label: name,
          itemKey: id,
          icon: 'clock-outline',
        }))}
        currentValue={timeslot?.id ?? null}
        onValueChange={onTimeslotChange}
        label={t('order:checkout.orderSummary.confirmRealtime.timeslotTitle')}
        zIndexValues={{zIndex: 2000, zIndexInverse: 2000}}
        testID="timeslot-picker"
      />
    </>
  );
}
