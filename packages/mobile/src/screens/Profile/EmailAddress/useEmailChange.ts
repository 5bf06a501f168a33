import {useCustomer} from '../../../state/queries/useCustomer';

/** Has the pharmacy send a link to the new address. Until the patient follows it, they keep the one that they have. */
export function useEmailChange(newEmailAddress: string) {
  const {updateEmailAddress} = useCustomer();
  return () => updateEmailAddress({email: newEmailAddress});
}
