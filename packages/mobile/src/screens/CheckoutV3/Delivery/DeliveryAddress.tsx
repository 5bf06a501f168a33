import {CustomerAddressType} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {ChoiceCard} from '../../../components/ChoiceCard';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import type {CheckoutV3State} from '../../../state/checkoutV3/checkoutV3Reducer';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {Pill} from '../Pill';

/** A saved one, told by its `id`, or one that was entered for this order. */
export type CheckoutAddress = NonNullable<CheckoutV3State['selectedAddress']>;

type DeliveryAddressProps = {
  address: CheckoutAddress;
  onClick?: (address: CheckoutAddress) => void;
  selected?: boolean;
};

const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: 12},
  texts: {flex: 1},
  title: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Sizing.SM},
});

function describe(address: CheckoutAddress) {
  if (!('id' in address)) {
    const {line1, postTown, postcode} = address;
    return {title: line1, parts: [line1, postTown, postcode]};
  }
  const {addressType, nickname, addressLine1, addressPostTown, addressPostcode} = address;
  return {
    title: addressType === CustomerAddressType.Home ? 'Registered address' : nickname || addressLine1,
    parts: [addressLine1, addressPostTown, addressPostcode],
    isDefault: addressType === CustomerAddressType.Default,
  };
}

export function DeliveryAddress({address, onClick, selected}: DeliveryAddressProps) {
  const {title, parts, isDefault} = describe(address);
  return (
    <ChoiceCard
      isChosen={selected}
      onPress={onClick && (() => onClick(address))}
      style={styles.card}
      testID="delivery-address-container"
      frameTestID="delivery-address-style-container"
    >
      <Icon name="map-marker-check" color={Colours.NAVY_700} testID="map-icon" />
      <View style={styles.texts}>
        <KelvoText variation="T2">{title}</KelvoText>
        <KelvoText variation="B2" color={Colours.NAVY_400}>
          {parts.join(', ')}
        </KelvoText>
      </View>
      {isDefault && (
        <Pill
          text={t('checkout:delivery.addresses.default')}
          colour={Colours.SUCCESS_1000}
          backgroundColour={Colours.SUCCESS_50}
          borderRadius={50}
        />
      )}
    </ChoiceCard>
  );
}
