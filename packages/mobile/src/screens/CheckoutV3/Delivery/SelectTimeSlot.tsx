import type {TimeslotOption} from '@kelvo/model';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FilterDropdown} from '../../../components/FilterDropdown';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  box: {gap: Sizing.SM},
  // Room for the list, which else covers what stands below.
  open: {minHeight: 290},
  disabled: {opacity: 0.4},
});

export function SelectTimeSlot({slots}: {slots: TimeslotOption[]}) {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const [isOpen, setIsOpen] = useState(false);
  const isEmpty = slots.length === 0;
  return (
    <View style={[styles.box, isOpen && styles.open]}>
      <KelvoText variation="T2">{t('checkout:deliveryMethodModal.selectDeliveryTime')}</KelvoText>
      <FilterDropdown
        open={isOpen}
        setOpen={setIsOpen}
        items={slots.map(({id, name}) => ({value: id, label: name, itemKey: id}))}
        currentValue={checkoutState.selectedDeliveryTimeslotId ?? null}
        onValueChange={selectedDeliveryTimeslotId =>
          dispatchCheckout({
            type: CheckoutV3ReducerActionType.setSelectedDeliveryTimeslotId,
            payload: {selectedDeliveryTimeslotId},
          })
        }
        label={t('checkout:deliveryMethodModal.selectDeliveryTime')}
        placeholder={t(`checkout:deliveryMethodModal.${isEmpty ? 'noSlotsAvailable' : 'chooseTimeslot'}`)}
        disabled={isEmpty}
        disabledStyle={styles.disabled}
        testID="timeslot-dropdown"
      />
    </View>
  );
}
