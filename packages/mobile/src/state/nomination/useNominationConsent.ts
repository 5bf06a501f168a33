import {CustomerConsentType} from '@kelvo/model';
import {useIsMutating, useMutation} from '@tanstack/react-query';
import {useStores} from '../../api/StoresContext';
import {useUsers} from '../user/UserContext';

const mutationKey = ['nomination'];

/** Whether the pharmacy receives the patient's prescriptions: they give and withdraw their consent. */
export function useNominationConsent() {
  const {customers} = useStores();
  const {changeCustomer} = useUsers();
  const {mutateAsync} = useMutation({
    mutationKey,
    mutationFn: (consentState: boolean) =>
      changeCustomer(
        () => customers.updateConsent({update: {consentType: CustomerConsentType.Nomination, consentState}}),
        answer => ({nominationConsent: consentState, nominationTime: answer?.nominationTime}),
      ),
  });
  return {
    changeConsent: mutateAsync,
    /** Also by a page that the patient has left since. */
    isChanging: useIsMutating({mutationKey}) > 0,
  };
}
