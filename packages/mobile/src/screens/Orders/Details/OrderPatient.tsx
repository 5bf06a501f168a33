import {useEffect, useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import {LinkedAccountPatientName} from '../../../components/LinkedAccountPatientName';
import {LinkedAccountsInfoModal} from '../../../components/LinkedAccountsInfoModal';
import {Panel} from '../../../components/Panel';
import {useUsers} from '../../../state/user/UserContext';

/** Whom the order is for. Only those who also order for others need to be told. */
export function OrderPatient({name}: {name?: string}) {
  const {userState, getLinkedAccounts} = useUsers();
  const {linkedAccounts} = userState;
  const [isExplained, setIsExplained] = useState(false);

  useEffect(() => {
    if (!linkedAccounts) {
      getLinkedAccounts().catch(error => logFailure('Failed to load the linked accounts', error));
    }
  }, [linkedAccounts, getLinkedAccounts]);

  if (!linkedAccounts?.length) return null;
  return (
    <Panel>
      <LinkedAccountPatientName patientName={name} openInfoModal={() => setIsExplained(true)} />
      <LinkedAccountsInfoModal isLinkedAccountsInfoModalOpen={isExplained} closeModal={() => setIsExplained(false)} />
    </Panel>
  );
}
