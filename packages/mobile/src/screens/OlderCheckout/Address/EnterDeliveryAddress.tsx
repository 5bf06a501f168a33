import {StyleSheet, View} from 'react-native';
import {AddressFinder} from '../../../components/AddressFinder';
import {Button} from '../../../components/Button';
import {ConfirmDeliveryAddressModal} from '../../../components/ConfirmDeliveryAddressModal';
import {KelvoText} from '../../../components/KelvoText';
import {outOfReach} from '../../../components/outOfReach';
import {t} from '../../../i18n/i18n';
import {useUsers} from '../../../state/user/UserContext';
import {Sizing} from '../../../theme/sizing';
import {CheckoutStep} from '../CheckoutStep';
import {AddressBookCheckout} from './AddressBookCheckout';
import {DeliveryAddresses} from './DeliveryAddresses';
import {ExistingAddresses} from './ExistingAddresses';
import {useEnterDeliveryAddress} from './useEnterDeliveryAddress';

const styles = StyleSheet.create({choices: {gap: Sizing.MD}});

const Heading = () => (
  <>
    <KelvoText role="heading" variation="header1">
      {t('order:checkout.deliveryAddress.title')}
    </KelvoText>
    <KelvoText variation="title2">{t('order:checkout.deliveryAddress.subtitle')}</KelvoText>
  </>
);

/** The second step: where the order goes. */
export function EnterDeliveryAddress() {
  const {isGuest} = useUsers().userState;
  const step = useEnterDeliveryAddress();
  const {inProgress} = step;
  const offered = step.isSavedAddressMode ? step.customerDeliveryAddresses : step.existingAddresses;
  const isSearching = step.hideSuggestedAddressResults || offered.length === 0;
  return (
    <CheckoutStep
      progress="30%"
      scrolls={!isSearching}
      footer={
        isSearching ? (
          <Button.Secondary
            title={t('order:checkout.deliveryAddress.addManualAddressButton')}
            handlePress={step.handleManualAddressPress}
            testID="add-manual-address-button"
          />
        ) : (
          <>
            <Button.Primary
              title={t('order:checkout.deliveryAddress.suggestedAddress.confirmAddressButton')}
              disabled={inProgress || !offered.some(({selected}) => selected)}
              inProgress={inProgress}
              handlePress={step.handleConfirmSuggestedDeliveryAddress}
              testID="confirm-suggested-address-button"
            />
            <Button.Secondary
              title={t('order:checkout.deliveryAddress.suggestedAddress.useDifferentButton')}
              disabled={inProgress}
              handlePress={step.onUseDifferentAddressPress}
              testID="different-address-button"
            />
          </>
        )
      }
      testID="enter-delivery-address"
    >
      {isSearching ? (
        <AddressFinder
          {...step.finder}
          label={t('order:checkout.deliveryAddress.input.label')}
          subtitle={t('order:checkout.deliveryAddress.input.subtitle')}
        >
          <Heading />
        </AddressFinder>
      ) : (
        <>
          <Heading />
          <View {...(inProgress && outOfReach)} style={styles.choices}>
            <OfferedAddresses step={step} isGuest={isGuest} />
          </View>
        </>
      )}
      {step.addressToConfirm && (
        <ConfirmDeliveryAddressModal
          isVisible={step.isSheetShown}
          isBusy={inProgress}
          address={step.addressToConfirm}
          showSetDefaultToggle={step.isSavedAddressMode}
          isGuest={isGuest}
          handleClose={step.handleClose}
          handleConfirm={step.handleConfirm}
        />
      )}
    </CheckoutStep>
  );
}

interface OfferedAddressesProps {
  step: ReturnType<typeof useEnterDeliveryAddress>;
  isGuest?: boolean;
}

function OfferedAddresses({step, isGuest}: OfferedAddressesProps) {
  if (!step.isSavedAddressMode)
    return <ExistingAddresses addresses={step.existingAddresses} onPress={step.handleSuggestedAddressPress} />;
  const own = {addresses: step.customerDeliveryAddresses, onPress: step.handleCustomerDeliveryAddressPress, isGuest};
  return step.hasAddressBook ? (
    <AddressBookCheckout {...own} onUseDifferentAddressPress={step.onUseDifferentAddressPress} />
  ) : (
    <DeliveryAddresses {...own} />
  );
}
