import {CustomerAddressType} from '@kelvo/model';
import type {IconName} from '../../../components/Icon';
import {t} from '../../../i18n/i18n';
import {getAddressString} from '../../../state/addresses/addressMappers';
import {AddressCard, AddressCards, AddressesHint, AddressLabel} from './AddressCard';
import type {SavedAddress} from './savedAddresses';

interface DeliveryAddressesProps {
  addresses: SavedAddress[];
  onPress(address: SavedAddress): void;
  /** A guest has no address book, so none of their addresses is the default one. */
  isGuest?: boolean;
}

const labels: Partial<Record<string, 'default' | 'lastUsed' | 'home'>> = {
  [CustomerAddressType.Default]: 'default',
  [CustomerAddressType.LastUsed]: 'lastUsed',
  [CustomerAddressType.Home]: 'home',
};

function iconOf({addressType}: SavedAddress, isGuest?: boolean): IconName | undefined {
  if (addressType === CustomerAddressType.LastUsed) return 'history';
  if (isGuest) return undefined;
  return addressType === CustomerAddressType.Default ? 'star' : 'home';
}

/** The patient's own addresses. */
export const DeliveryAddresses = ({addresses, onPress, isGuest}: DeliveryAddressesProps) => (
  <>
    <AddressCards>
      {addresses.map((address, index) => {
        const label = labels[address.addressType ?? ''];
        return (
          <AddressCard
            key={address.id}
            isChosen={address.selected}
            onPress={() => onPress(address)}
            icon={iconOf(address, isGuest)}
            heading={
              label &&
              !(isGuest && label === 'default') && (
                <AddressLabel>{t(`order:checkout.deliveryAddress.addressType.${label}`)}</AddressLabel>
              )
            }
            address={getAddressString(address)}
            testID={`${address.addressType}-${index}`}
          />
        );
      })}
    </AddressCards>
    <AddressesHint />
  </>
);
