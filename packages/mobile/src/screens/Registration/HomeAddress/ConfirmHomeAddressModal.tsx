import {ScrollView, StyleSheet, View} from 'react-native';
import type {ServiceableAddress} from '../../../api/orderStore';
import {KelvoBanner} from '../../../components/Banner';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {SheetHeader} from '../../../components/SheetHeader';
import {t} from '../../../i18n/i18n';
import {formatFullAddress} from '../../../state/addresses/addressMappers';
import {Sizing} from '../../../theme/sizing';

interface ConfirmHomeAddressModalProps {
  isVisible: boolean;
  /** A courier reaches the address on the same day. */
  isServiceable: boolean;
  address: ServiceableAddress;
  handleClose(): void;
  handleConfirm(): Promise<unknown>;
}

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  body: {padding: Sizing.MD, gap: Sizing.MD},
  icon: {alignSelf: 'center'},
  buttons: {flexDirection: 'row', gap: Sizing.SM, padding: Sizing.MD},
  button: {flex: 1},
});

const outOfArea = t('register:enterHomeAddress.confirmHomeAddressModal.sameDay.subtitle', {returnObjects: true});
const willBeDefault = t('register:enterHomeAddress.confirmHomeAddressModal.defaultMessage', {returnObjects: true});

const PostalDelivery = () => (
  <KelvoBanner variation="success" testID="postal-info">
    <KelvoText variation="body1">{t('register:enterHomeAddress.confirmHomeAddressModal.postalDelivery')}</KelvoText>
  </KelvoBanner>
);

const SameDayDelivery = () => (
  <KelvoBanner variation="success" testID="same-day-info">
    <KelvoText variation="body1">{t('register:enterHomeAddress.confirmHomeAddressModal.sameDay.title')}</KelvoText>
  </KelvoBanner>
);

const NoSameDayDelivery = () => (
  <KelvoBanner variation="caution" testID="out-of-radius-warning">
    <KelvoText variation="body1">{t('register:enterHomeAddress.confirmHomeAddressModal.sameDay.title')}</KelvoText>
    <KelvoText variation="body2">
      {outOfArea[1]}
      <Bold>{outOfArea[2]}</Bold>
      {outOfArea[3]}
    </KelvoText>
  </KelvoBanner>
);

/** Asks whether the address is right, and tells how medicines get there. */
export const ConfirmHomeAddressModal = ({
  isVisible,
  isServiceable,
  address,
  handleClose,
  handleConfirm,
}: ConfirmHomeAddressModalProps) => (
  <Sheet isVisible={isVisible} onClose={handleClose} style={styles.sheet} testID="confirm-home-address-modal">
    <SheetHeader
      title={t('register:enterHomeAddress.confirmHomeAddressModal.title')}
      onClose={handleClose}
      iconSize={24}
    />
    <ScrollView contentContainerStyle={styles.body}>
      <Icon name="home" size={40} style={styles.icon} />
      <KelvoText center variation="body1">
        {formatFullAddress(address)}
      </KelvoText>
      <KelvoText variation="body2">{t('register:enterHomeAddress.confirmHomeAddressModal.subtitle')}</KelvoText>
      {isServiceable && <SameDayDelivery />}
      <PostalDelivery />
      {!isServiceable && <NoSameDayDelivery />}
      <KelvoText variation="body2">
        {willBeDefault[1]}
        <Bold>{willBeDefault[2]}</Bold>
        {willBeDefault[3]}
      </KelvoText>
    </ScrollView>
    <View style={styles.buttons}>
      <Button.Secondary
        title={t('register:enterHomeAddress.changeAddressButton')}
        handlePress={handleClose}
        containerStyle={styles.button}
        testID="confirm-address-modal-change-button"
      />
      <Button.Primary
        title={t('register:enterHomeAddress.continueButton')}
        handlePress={handleConfirm}
        containerStyle={styles.button}
        testID="select-address-modal-confirm-button"
      />
    </View>
  </Sheet>
);
