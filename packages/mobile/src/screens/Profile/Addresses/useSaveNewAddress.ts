import {
  type Customer,
  CustomerAddressType,
  type CustomerDeliveryAddress,
  getCustomerDeliveryAddress,
} from '@kelvo/model';
import {useRef} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {failAddressChange, useAddressChange} from '../../../state/addresses/addressChange';
import {useProfile} from '../../../state/profile/ProfileContext';
import {ProfileReducerActionType} from '../../../state/profile/profileReducer';
import {useUsers} from '../../../state/user/UserContext';
import type {TypedAddress} from './AddressForm';
import {isInBook} from './isInBook';
import {useReplaceDefault} from './useReplaceDefault';

const typedFields = [
  'nickname',
  'addressLine1',
  'addressLine2',
  'addressLine3',
  'addressPostTown',
  'addressPostcode',
] as const;

/** The pharmacy trims what it keeps, and writes some of it in capitals. */
const isSame = (one: TypedAddress, other: TypedAddress) =>
  typedFields.every(field => (one[field] ?? '').trim().toUpperCase() === (other[field] ?? '').trim().toUpperCase());

interface Purpose {
  shouldSetAsDefault: boolean;
  /** It takes the default address's place, which is then deleted. */
  isReplacingDefault?: boolean;
}

/** Adds an address to the address book, once however often it is tried. */
export function useSaveNewAddress({shouldSetAsDefault, isReplacingDefault}: Purpose) {
  const {customers} = useStores();
  const {customer} = useUsers().userState;
  const {dispatchProfile} = useProfile();
  const replaceDefault = useReplaceDefault();
  const showChange = useAddressChange();
  const idsBefore = useRef<string[]>(undefined);

  async function create(typed: TypedAddress): Promise<CustomerDeliveryAddress> {
    const saved = await customers.getDeliveryAddresses();
    idsBefore.current ??= saved.map(({id}) => id);
    // An earlier try may have succeeded without an answer.
    const created = saved.find(address => !idsBefore.current?.includes(address.id) && isSame(address, typed));
    if (created) return created;
    const addressType =
      shouldSetAsDefault || !saved.some(isInBook) ? CustomerAddressType.Default : CustomerAddressType.Additional;
    return customers.createCustomerAdditionalDeliveryAddress({...typed, addressType});
  }

  return async (typed: TypedAddress) => {
    let created: CustomerDeliveryAddress;
    try {
      created = await create(typed);
    } catch (error) {
      failAddressChange('Failed to save an address', error);
      return;
    }
    dispatchProfile({type: ProfileReducerActionType.addDeliveryAddress, payload: created});

    const add = (customer: Customer): Customer => ({
      ...customer,
      deliveryAddresses: [...(customer.deliveryAddresses ?? []).filter(({id}) => id !== created.id), created],
    });
    const isAdded = t('profile:profile.addresses.addedNewAddressSuccess');
    const former = isReplacingDefault
      ? getCustomerDeliveryAddress(customer ?? {}, CustomerAddressType.Default)
      : undefined;
    if (!former) return showChange(add, isAdded);
    // The address is saved: whatever fails from here on, nothing would be gained by a second try from this screen.
    try {
      const {deliveryAddresses, isFormerDeleted} = await replaceDefault(former, created.id);
      showChange(held => ({...held, deliveryAddresses}), isFormerDeleted ? isAdded : undefined);
    } catch (error) {
      logFailure('Failed to make the new address the default one', error);
      showChange(add);
    }
  };
}
