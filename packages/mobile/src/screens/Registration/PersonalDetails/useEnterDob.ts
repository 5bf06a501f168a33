import {useEffect, useEffectEvent} from 'react';
import {validateDob} from '../../../state/forms/registrationForms';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {usePrefill} from '../usePrefill';
import {useRegistrationStep} from '../useRegistrationStep';

/**
 * A date of birth is a calendar day: the form holds it as text, such as 1990-03-05, and the pharmacy keeps it as that
 * day's midnight in UTC. Read as a moment of the phone's own time it could be the day before.
 */
export const dayOf = (saved: Date | string) => new Date(saved).toISOString().slice(0, 10);

const useDobForm = () =>
  useValidatedForm<{dateOfBirth: string}, {dateOfBirth: Date}>(validateDob, {
    mode: 'all',
    defaultValues: {dateOfBirth: ''},
  });
export type DobForm = ReturnType<typeof useDobForm>;

export function useEnterDob() {
  const {onboardingState, getCurrentRegistrationDetails} = useOnboarding();
  const {dateOfBirth} = onboardingState;
  const {save} = useRegistrationStep('EnterDob');
  const form = useDobForm();
  usePrefill(form, {dateOfBirth: dateOfBirth && dayOf(dateOfBirth)});

  // It comes with the other answers.
  const onOpen = useEffectEvent(() => {
    if (!dateOfBirth) getCurrentRegistrationDetails();
  });
  useEffect(() => onOpen(), []);

  return {form, isDisabled: !form.isValid, onSubmit: form.handleSubmit(async day => void (await save(day)))};
}
