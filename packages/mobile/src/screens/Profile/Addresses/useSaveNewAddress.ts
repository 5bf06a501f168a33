import {CustomerAddressType, type CustomerDeliveryAddress} from '@kelvo/model';
import {useRef} from 'react';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {useAddressChange} from '../../../state/addresses/addressChange';
import {withinSeconds} from '../../../state/async/withinSeconds';
import {useProfile} from '../../../state/profile/ProfileContext';
import {ProfileReducerActionType} from '../../../state/profile/profileReducer';
import {unlessOver} from '../../../state/session/session';
import {useUsers} from '../../../state/user/UserContext';
import {type TypedAddress, typedPart} from './AddressForm';
import {isInBook} from './isInBook';
import {useFormerDefault} from './useFormerDefault';

/** The pharmacy trims what it keeps, and writes some of it in capitals. */
const comparable = (address: TypedAddress) =>
  Object.values(typedPart(address))
    .map(text => (text ?? '').trim().toUpperCase())
    .join('\n');

interface Purpose {
  shouldSetAsDefault: boolean;
  /** It takes the default address's place, which is then deleted. */
  isReplacingDefault?: boolean;
}

/** Adds an address to the address book, once however often it is tried. */
export function useSaveNewAddress({shouldSetAsDefault, isReplacingDefault = false}: Purpose) {
  const {customers} = useStores();
  const {changeCustomer} = useUsers();
  const {dispatchProfile} = useProfile();
  const {change, setDefault, remove, isChanging} = useAddressChange();
  const former = useFormerDefault(isReplacingDefault, isChanging);
  const idsBefore = useRef<string[]>(undefined);

  async function create(typed: TypedAddress): Promise<CustomerDeliveryAddress> {
    const saved = await unlessOver(withinSeconds(10, customers.getDeliveryAddresses()));
    idsBefore.current ??= saved.map(({id}) => id);
    // An earlier try may have succeeded without an answer.
    const created = saved.find(
      address => !idsBefore.current?.includes(address.id) && comparable(address) === comparable(typed),
    );
    if (created) return created;
    const addressType =
      shouldSetAsDefault || !saved.some(isInBook) ? CustomerAddressType.Default : CustomerAddressType.Additional;
    return customers.createCustomerAdditionalDeliveryAddress({...typed, addressType});
  }

  async function add(typed: TypedAddress) {
    const created = await create(typed);
    dispatchProfile({type: ProfileReducerActionType.addDeliveryAddress, payload: created});
    return created;
  }

  return (typed: TypedAddress) =>
    change(async () => {
      const {id} = await changeCustomer(
        () => add(typed),
        (created, {deliveryAddresses}) => ({
          deliveryAddresses: [...(deliveryAddresses ?? []).filter(saved => saved.id !== created.id), created],
        }),
      );
      if (!former) return;
      await setDefault(id);
      await remove(former);
    }, t('profile:profile.addresses.addedNewAddressSuccess'));
}
