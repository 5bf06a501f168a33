import {useLinkedAccounts} from '../../state/queries/accountQueries';
import {usePatientOrder} from '../../state/queries/usePatientOrder';

/** The name of the order's patient, for an account that other people's orders are linked to. */
export function useLinkedPatient(): string | undefined {
  const linkedAccounts = useLinkedAccounts().data ?? [];
  const {patientOrder} = usePatientOrder();
  const patient = patientOrder?.customer;
  return linkedAccounts.length > 0 && patient ? `${patient.givenNames} ${patient.familyNames}` : undefined;
}
