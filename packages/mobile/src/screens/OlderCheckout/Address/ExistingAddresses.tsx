import {t} from '../../../i18n/i18n';
import {formatFullAddress} from '../../../state/addresses/addressMappers';
import {AddressCard, AddressCards, AddressesHint, AddressLabel} from './AddressCard';
import type {ExistingAddress} from './existingAddresses';

const looks = {
  orderSelectedAddress: {testID: 'order-address', icon: 'home', label: undefined},
  lastUsedAddress: {testID: 'last-used', icon: 'history', label: 'lastUsed'},
  homeAddress: {testID: 'home-address', icon: 'home', label: 'home'},
} as const;

interface ExistingAddressesProps {
  addresses: ExistingAddress[];
  onPress(address: ExistingAddress): void;
}

/** The addresses that the pharmacy suggests for the order. */
export const ExistingAddresses = ({addresses, onPress}: ExistingAddressesProps) => (
  <>
    <AddressCards>
      {addresses.map((entry, index) => {
        const {testID, icon, label} = looks[entry.source];
        return (
          <AddressCard
            key={entry.source}
            isChosen={entry.selected}
            onPress={() => onPress(entry)}
            icon={icon}
            heading={label && <AddressLabel>{t(`order:checkout.deliveryAddress.addressType.${label}`)}</AddressLabel>}
            address={formatFullAddress(entry.address)}
            testID={`${testID}-${index}`}
          />
        );
      })}
    </AddressCards>
    <AddressesHint />
  </>
);
