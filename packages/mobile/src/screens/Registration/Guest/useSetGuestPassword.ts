import {CustomerType, validateCompleteGuestCustomerRegistrationCmd} from '@kelvo/model';
import {password} from '@kelvo/password-strength-validator';
import {useState} from 'react';
import {isRefused} from '../../../api/isRefused';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useAuth} from '../../../state/session/AuthContext';
import {getCurrentCustomerStatus} from '../../../state/user/customerStatus';
import {useUsers} from '../../../state/user/UserContext';
import {UserActionTypes} from '../../../state/user/userReducer';

const validate = validateCompleteGuestCustomerRegistrationCmd(password());

/** Makes a guest a full user, who signs in by password from now on. */
export function useSetGuestPassword() {
  const {customers} = useStores();
  const {signIn} = useAuth();
  const {userState, dispatchUsers} = useUsers();
  const {navigate, isFocused} = useAppNavigation();
  const username = userState.customer?.email;
  // The pharmacy refuses a second time, and only this password opens the account: what is left is to sign in.
  const [hasPassword, setHasPassword] = useState(false);
  const form = useValidatedForm(validate, {
    mode: 'all',
    defaultValues: {password: '', agreedTermsAndConditions: false},
  });

  async function completeAccount(password: string) {
    try {
      await customers.completeGuestCustomerRegistration({password, agreedTermsAndConditions: true});
    } catch (error) {
      // The answer may be all that got lost.
      const customer = await customers.getCustomerWithLatestConsent();
      if (customer?.customerType !== CustomerType.FullUser) throw error;
    }
    setHasPassword(true);
  }

  const submit = form.handleSubmit(async ({password}) => {
    try {
      if (!hasPassword) await completeAccount(password);
      if (!username) return;
      await signIn({username, password}).catch(error => {
        // They may have completed the account before, with another password. Their session goes on all the same.
        if (!isRefused(error)) throw error;
      });
      const customer = await customers.getCustomerWithLatestConsent();
      if (!customer) return;
      const isWaiting = isFocused();
      dispatchUsers({type: UserActionTypes.Login, payload: {user: getCurrentCustomerStatus(customer)}});
      if (isWaiting) navigate('General', {screen: 'ThanksForRegistering'});
    } catch (error) {
      logFailure("Could not complete the guest's account", error);
    }
  });

  return {form, hasPassword, handleCreateAccountSubmit: () => submit()};
}
