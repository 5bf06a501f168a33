import {StyleSheet} from 'react-native';
import {AddressFinder} from '../../../components/AddressFinder';
import {Button} from '../../../components/Button';
import {ConfirmDeliveryAddressModal} from '../../../components/ConfirmDeliveryAddressModal';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useUsers} from '../../../state/user/UserContext';
import {CheckoutStep} from '../CheckoutStep';
import {AddressBookCheckout} from './AddressBookCheckout';
import {DeliveryAddresses} from './DeliveryAddresses';
import {ExistingAddresses} from './ExistingAddresses';
import {useEnterDeliveryAddress} from './useEnterDeliveryAddress';

const styles = StyleSheet.create({busy: {pointerEvents: 'none'}});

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
  const {existingAddresses, customerDeliveryAddresses, finder, inProgress, ...step} = useEnterDeliveryAddress();
  const offered = step.isSavedAddressMode ? customerDeliveryAddresses : existingAddresses;
  const isSearching = step.hideSuggestedAddressResults || offered.length === 0;
  return (
    <CheckoutStep
      progress="30%"
      scrolls={!isSearching}
      bodyStyle={inProgress && styles.busy}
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
          {...finder}
          label={t('order:checkout.deliveryAddress.input.label')}
          subtitle={t('order:checkout.deliveryAddress.input.subtitle')}
        >
          <Heading />
        </AddressFinder>
      ) : (
        <Heading />
      )}
      {!isSearching && !step.isSavedAddressMode && (
        <ExistingAddresses addresses={existingAddresses} onPress={step.handleSuggestedAddressPress} />
      )}
      {!isSearching && step.isSavedAddressMode && !step.hasAddressBook && (
        <DeliveryAddresses
          addresses={customerDeliveryAddresses}
          onPress={step.handleCustomerDeliveryAddressPress}
          isGuest={isGuest}
        />
      )}
      {!isSearching && step.hasAddressBook && (
        <AddressBookCheckout
          addresses={customerDeliveryAddresses}
          onPress={step.handleCustomerDeliveryAddressPress}
          onUseDifferentAddressPress={step.onUseDifferentAddressPress}
          isGuest={isGuest}
        />
      )}
      {step.addressToConfirm && (
        <ConfirmDeliveryAddressModal
          isVisible={step.isSheetShown}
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
