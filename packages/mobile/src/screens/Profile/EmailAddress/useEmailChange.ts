import {useCustomer} from '../../../state/queries/useCustomer';
import {useUsers} from '../../../state/user/UserContext';
import {UserActionTypes} from '../../../state/user/userReducer';

/** Has the pharmacy send a link to the new address. Until the patient follows it, they keep the one that they have. */
export function useEmailChange(newEmailAddress: string) {
  const {dispatchUsers} = useUsers();
  const {updateEmailAddress} = useCustomer();
  return async function requestChange() {
    const {updatedEmailAddress} = await updateEmailAddress({email: newEmailAddress});
    dispatchUsers({type: UserActionTypes.SetCustomer, payload: held => ({...held, updatedEmailAddress})});
  };
}
