import {useEffect, useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {logFailure} from '../api/logFailure';
import {useUsers} from '../state/user/UserContext';
import {LinkedAccountPatientName} from './LinkedAccountPatientName';
import {LinkedAccountsInfoModal} from './LinkedAccountsInfoModal';
import {Panel} from './Panel';

/** Whom the order is for. Only those who also order for others need to be told. */
export function OrderPatient({name, style}: {name?: string; style?: StyleProp<ViewStyle>}) {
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
    <Panel style={style}>
      <LinkedAccountPatientName patientName={name} openInfoModal={() => setIsExplained(true)} />
      <LinkedAccountsInfoModal isLinkedAccountsInfoModalOpen={isExplained} closeModal={() => setIsExplained(false)} />
    </Panel>
  );
}
