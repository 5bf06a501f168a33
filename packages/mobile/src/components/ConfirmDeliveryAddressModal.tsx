import {type ComponentProps, type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import type {ServiceableAddress} from '../api/orderStore';
import {t} from '../i18n/i18n';
import {formatFullAddress} from '../state/addresses/addressMappers';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoBanner} from './Banner';
import {Button} from './Button';
import {ConfirmSlider} from './ConfirmSlider';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';
import {Sheet} from './Sheet';
import {SheetHeader} from './SheetHeader';

type QuestionProps = {
  address: ServiceableAddress;
  handleClose: () => void;
  /** Hides the sheet or leads on. The button is busy until it has ended. */
  handleConfirm: (isDefault: boolean) => Promise<void>;
  /** Stands in a caution banner. */
  AddressWarningMessage?: ReactNode;
  showSetDefaultToggle?: boolean;
  handleSetAddressDefaultToggle?: (isDefault: boolean) => void;
  /** A guest has no address book. */
  isGuest?: boolean;
};

type ConfirmDeliveryAddressModalProps = QuestionProps & Pick<ComponentProps<typeof Sheet>, 'isVisible' | 'isBusy'>;

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  scrolls: {flexGrow: 0, flexShrink: 1},
  body: {alignItems: 'center', padding: Sizing.MD, gap: Sizing.MD},
  wide: {alignSelf: 'stretch'},
  bold: {fontWeight: 'bold'},
  buttons: {
    flexDirection: 'row',
    gap: Sizing.MD,
    padding: Sizing.MD,
    borderTopWidth: 1,
    borderTopColor: Colours.NAVY_100,
  },
  button: {flex: 1},
});

/** Asks whether the order, or every order from now on, shall go to this address. */
export const ConfirmDeliveryAddressModal = ({isVisible, isBusy, ...question}: ConfirmDeliveryAddressModalProps) => (
  <Sheet isVisible={isVisible} isBusy={isBusy} onClose={question.handleClose} style={styles.sheet}>
    {/* Built anew at each showing: the switch starts off. */}
    <Question {...question} />
  </Sheet>
);

function Question({
  address,
  handleClose,
  handleConfirm,
  AddressWarningMessage,
  showSetDefaultToggle,
  handleSetAddressDefaultToggle,
  isGuest,
}: QuestionProps) {
  const [isDefault, setIsDefault] = useState(false);

  return (
    <>
      <SheetHeader title={t('order:checkout.deliveryAddress.confirmModal.title')} iconSize={24} onClose={handleClose} />
      <ScrollView style={styles.scrolls} contentContainerStyle={styles.body}>
        <Icon name="home" size={40} color={Colours.NAVY_100} />
        <KelvoText center variation="body1" style={styles.wide}>
          {formatFullAddress(address)}
        </KelvoText>
        {showSetDefaultToggle && !isGuest && (
          <ConfirmSlider
            Title={() => (
              <KelvoText variation="body2" style={styles.bold}>
                {t('order:checkout.deliveryAddress.confirmModal.setDefaultAddressToggle')}
              </KelvoText>
            )}
            label={t('order:checkout.deliveryAddress.confirmModal.setDefaultAddressToggle')}
            value={isDefault}
            onValueChange={isOn => {
              setIsDefault(isOn);
              handleSetAddressDefaultToggle?.(isOn);
            }}
            style={styles.wide}
          />
        )}
        {AddressWarningMessage && (
          <KelvoBanner variation="caution" style={styles.wide}>
            {AddressWarningMessage}
          </KelvoBanner>
        )}
      </ScrollView>
      <View style={styles.buttons}>
        <Button.Secondary
          title={t('order:checkout.deliveryAddress.confirmModal.changeAction')}
          handlePress={handleClose}
          containerStyle={styles.button}
        />
        <Button.Primary
          title={t('order:checkout.deliveryAddress.confirmModal.confirmAction')}
          handlePress={() => handleConfirm(isDefault)}
          containerStyle={styles.button}
          testID="confirm-delivery-address-confirm-button"
        />
      </View>
    </>
  );
}
