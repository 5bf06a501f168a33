import type {Customer} from '@kelvo/model';
import {logFailure} from '../../api/logFailure';
import {t} from '../../i18n/i18n';
import {showToast} from '../../platform/toast';
import {useAppNavigation} from '../navigation/navigation';
import {useUsers} from '../user/UserContext';
import {UserActionTypes} from '../user/userReducer';

/** An address couldn't be looked up or changed. */
export const tellAddressFailure = () =>
  showToast({type: 'warning', text1: t('profile:profile.addresses.changeFailed')});

export function failAddressChange(what: string, error: unknown) {
  logFailure(what, error);
  tellAddressFailure();
}

/**
 * Puts a change that the pharmacy has made into the patient's record and returns to the address book. Without `words`
 * it was only a part of what the patient wanted: the rest has failed.
 */
export function useAddressChange() {
  const {dispatchUsers} = useUsers();
  const {navigate, isFocused} = useAppNavigation();
  return (change: (customer: Customer) => Customer, words?: string) => {
    dispatchUsers({type: UserActionTypes.SetCustomer, payload: change});
    // A patient who has gone on meanwhile stays where they are.
    if (isFocused()) navigate('Profile', {screen: 'AddressBook'});
    if (words) showToast({type: 'success', text1: words});
    else tellAddressFailure();
  };
}
