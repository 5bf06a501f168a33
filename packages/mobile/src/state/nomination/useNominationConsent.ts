import {CustomerConsentType} from '@kelvo/model';
import {useStores} from '../../api/StoresContext';
import {useUsers} from '../user/UserContext';

/** Whether the pharmacy receives the patient's prescriptions: they give and withdraw their consent by what this gives. */
export function useNominationConsent() {
  const {customers} = useStores();
  const {changeCustomer} = useUsers();
  return (consentState: boolean) =>
    changeCustomer(
      () => customers.updateConsent({update: {consentType: CustomerConsentType.Nomination, consentState}}),
      answer => ({nominationConsent: consentState, nominationTime: answer?.nominationTime}),
    );
}
