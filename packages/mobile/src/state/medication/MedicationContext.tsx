import {createContext, type PropsWithChildren, useMemo} from 'react';
import {useProvided} from '../../api/useProvided';
import {useSessionReducer} from '../session/session';
import {type MedicationAction, type MedicationState, medicationReducer, noMedication} from './medicationReducer';

interface MedicationValue {
  medicationState: MedicationState;
  dispatchMedications(action: MedicationAction): void;
}

export const MedicationContext = createContext<MedicationValue>({
  medicationState: noMedication,
  dispatchMedications() {},
});

export function MedicationProvider({children, initialValue}: PropsWithChildren<{initialValue?: MedicationState}>) {
  const [medicationState, dispatchMedications] = useSessionReducer(medicationReducer, noMedication, initialValue);
  const value = useMemo(() => ({medicationState, dispatchMedications}), [medicationState, dispatchMedications]);
  return <MedicationContext value={value}>{children}</MedicationContext>;
}

export const useMedication = () => useProvided(MedicationContext, 'Medication');
