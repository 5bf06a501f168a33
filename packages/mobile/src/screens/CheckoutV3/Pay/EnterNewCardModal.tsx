/*
 * Opens a full-screen sheet with a cancel link and the form for another card. The parent owns the
 * open state, and the cancel link, the sheet itself and the form's way back all call the same
 * closeModal.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {AddNewPaymentMethod} from '../../../components/cards/AddNewPaymentMethod';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {t} from '../../../i18n/i18n';
import {useOrderCheckoutMetaData} from '../../../state/queries/checkoutQueries';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

interface EnterNewCardModalProps {
  isOpen: boolean;
  closeModal(): void;
}

/** A card that isn't saved yet, for this order. */
export function EnterNewCardModal({isOpen, closeModal}: EnterNewCardModalProps) {
  // Undefined while the metadata loads or when it holds no payment details. The header with its
  // cancel link shows regardless, so the patient can leave, and the form appears once there is a
  // key.
  const key = useOrderCheckoutMetaData().data?.payment?.preferredPaymentProcessorKey;
  return (
    <Sheet isFullScreen isVisible={isOpen} onClose={closeModal} testID="enter-new-card-modal">
      <View style={styles.header}>
        <KelvoText role="heading" variation="T1" style={styles.title}>
          {t('checkout:pay.cards.useDifferentCard')}
        </KelvoText>
        <Pressable role="button" hitSlop={Sizing.MD} onPress={closeModal} testID="delivery-address-modal-cancel">
          <KelvoText variation="B2" color={Colours.TEAL_800}>
            {t('checkout:delivery.addresses.cancel')}
          </KelvoText>
        </Pressable>
      </View>
      {key && <AddNewPaymentMethod isUsedForCheckoutV3 paymentKey={key} goBackProp={closeModal} />}
    </Sheet>
  );
}

/**
 * The title takes the spare width, which pushes the cancel link to the far edge.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: Sizing.MD,
    gap: Sizing.SM,
    borderBottomWidth: 1,
    borderBottomColor: Colours.NAVY_50,
  },
  title: {flex: 1},
});
