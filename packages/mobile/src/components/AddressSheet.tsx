import {type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import type {TextVariation} from '../theme/designTextStyles';
import {Sizing} from '../theme/sizing';
import {KelvoBanner} from './Banner';
import {Bold} from './Bold';
import {Button} from './Button';
import {KelvoText} from './KelvoText';
import {Sheet} from './Sheet';
import {SheetHeader} from './SheetHeader';

export type AddressModalProps = {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  addressId: string;
  testID?: string;
};

type AddressSheetProps = Omit<AddressModalProps, 'addressId'> & {
  /** The change is under way: what the patient does next hangs on it. */
  isBusy: boolean;
  titleVariation?: TextVariation;
  text: string;
  bodyStyle?: StyleProp<ViewStyle>;
  confirmTitle: string;
  confirmColour?: ColorValue;
  onConfirm: () => void;
};

const styles = StyleSheet.create({
  // The button bar is the sheet's end.
  sheet: {paddingBottom: 0},
  header: {borderBottomWidth: 0.8},
  title: {fontSize: 16, color: Colours.NAVY_1000},
  body: {paddingHorizontal: Sizing.MD, paddingBottom: Sizing.LG},
  text: {fontSize: 16, marginVertical: Sizing.MD},
  warning: {fontSize: 14, color: Colours.NAVY_1000},
  buttons: {padding: Sizing.MD, gap: Sizing.MD, borderTopWidth: 1, borderTopColor: Colours.NAVY_100},
});

/** Asks before an address of the address book is changed. */
export function AddressSheet({
  isOpen,
  isBusy,
  onClose,
  title,
  titleVariation,
  text,
  bodyStyle,
  confirmTitle,
  confirmColour,
  onConfirm,
  testID,
}: AddressSheetProps) {
  return (
    <Sheet isVisible={isOpen} isBusy={isBusy} onClose={onClose} style={styles.sheet} testID={testID}>
      <SheetHeader title={title} variation={titleVariation} titleStyle={styles.title} style={styles.header} />
      <View style={[styles.body, bodyStyle]}>
        <KelvoText variation="body1" style={styles.text}>
          {text}
        </KelvoText>
        <KelvoBanner variation="caution">
          <KelvoText variation="body2" style={styles.warning}>
            {t('profile:profile.addresses.addressDetails.deliveryAddressModalWarning.text1')}
            <Bold>{t('profile:profile.addresses.addressDetails.deliveryAddressModalWarning.text2')}</Bold>
            {t('profile:profile.addresses.addressDetails.deliveryAddressModalWarning.text3')}
          </KelvoText>
        </KelvoBanner>
      </View>
      <View style={styles.buttons}>
        <Button.Primary
          title={confirmTitle}
          handlePress={onConfirm}
          containerStyle={confirmColour && {backgroundColor: confirmColour}}
        />
        <Button.Secondary title={t('profile:profile.addresses.addressDetails.cancel')} handlePress={onClose} />
      </View>
    </Sheet>
  );
}
