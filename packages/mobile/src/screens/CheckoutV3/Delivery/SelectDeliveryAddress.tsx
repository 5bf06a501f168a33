import {addressToCustomerDeliveryAddress, type CustomerDeliveryAddress, validateAddress} from '@kelvo/model';
import {type Ref, useState} from 'react';
import {Pressable, StyleSheet, type Text, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {SkeletonLoad} from '../../../components/SkeletonLoad';
import {TryAgain} from '../../../components/TryAgain';
import {t} from '../../../i18n/i18n';
import {getAddressString} from '../../../state/addresses/addressMappers';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType, type ManualAddress} from '../../../state/checkoutV3/checkoutV3Reducer';
import {useDeliveryAddresses} from '../../../state/queries/checkoutQueries';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {type CheckoutAddress, DeliveryAddress} from './DeliveryAddress';
import {DifferentAddressModal} from './DifferentAddressModal';

const styles = StyleSheet.create({
  view: {gap: Sizing.MD},
  list: {gap: 12},
  card: {height: 72},
  different: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.XS,
  },
  pressed: {opacity: 0.8},
  words: {flex: 1},
});

/** The first half of the delivery step: where the order goes. */
export function SelectDeliveryAddress({titleRef}: {titleRef: Ref<Text>}) {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  return (
    <View style={styles.view}>
      <KelvoText ref={titleRef} role="heading" aria-level={2} variation="T2">
        {t('checkout:delivery.subtitle')}
      </KelvoText>
      <DeliveryAddressList />
      <SelectDifferentAddress handleDifferentAddressClick={() => setIsSheetOpen(true)} />
      <DifferentAddressModal isOpen={isSheetOpen} closeModal={() => setIsSheetOpen(false)} />
    </View>
  );
}

/** The pharmacy gives an address that it was told of back as the order's own, without its outer blanks. */
function isSame(entered?: ManualAddress, saved?: CustomerDeliveryAddress | null) {
  if (!entered || !saved) return false;
  const {value} = validateAddress({value: entered, options: {parse: true}});
  return getAddressString(addressToCustomerDeliveryAddress(value)) === getAddressString(saved);
}

function DeliveryAddressList() {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {data, isLoading, isError, refetch} = useDeliveryAddresses();
  const chosen = checkoutState.selectedAddress;
  // What was entered stays on offer, also once the pharmacy has been told and another is chosen.
  const entered = checkoutState.manualAddress ?? (chosen && !('id' in chosen) ? chosen : undefined);
  const ofOrder = isSame(entered, data?.selectedAddress) ? undefined : data?.selectedAddress;
  const offered = [entered, ofOrder, ...(data?.addresses ?? [])].filter(address => !!address);

  const choose = (address: CheckoutAddress) =>
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setManualAddress,
      payload: {manualAddress: entered, selectedAddress: address},
    });

  return (
    <>
      {offered.length > 0 && (
        <View role="radiogroup" aria-label={t('checkout:delivery.subtitle')} style={styles.list}>
          {offered.map((address, index) => (
            <DeliveryAddress
              // The order's own can stand in the address book too.
              // biome-ignore lint/suspicious/noArrayIndexKey: a card holds nothing of its own.
              key={index}
              address={address}
              onClick={choose}
              selected={address === chosen}
            />
          ))}
        </View>
      )}
      {isLoading && <SkeletonLoad style={styles.card} />}
      {isError && !data && <TryAgain onPress={refetch} />}
    </>
  );
}

function SelectDifferentAddress({handleDifferentAddressClick}: {handleDifferentAddressClick: () => void}) {
  return (
    <Pressable
      role="button"
      onPress={handleDifferentAddressClick}
      style={({pressed}) => [styles.different, pressed && styles.pressed]}
      testID="different-delivery-address-button"
    >
      <Icon name="map-marker" color={Colours.NAVY_700} />
      <KelvoText variation="B1" style={styles.words} testID="use-different-address">
        {t('checkout:delivery.useADifferentAddress')}
      </KelvoText>
      <Icon name="chevron-right" color={Colours.NAVY_400} />
    </Pressable>
  );
}
