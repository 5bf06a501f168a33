import {getRegistrationBackNavigationDestination} from '../state/onboarding/registrationSteps';

interface Registration {
  isNhsLogin: boolean;
  /** The GP step has been shown: the GP didn't come from NHS login. */
  gpIsEnteredByHand: boolean;
}

type Destination = ReturnType<typeof getRegistrationBackNavigationDestination>;

/** Nobody goes back to what NHS login has answered for them: such a step is skipped, or there is no way back. */
export function registrationBack(route: string, registration: Registration): Destination | undefined {
  const destination = getRegistrationBackNavigationDestination({name: route});
  if (!registration.isNhsLogin) return destination;
  if (destination === 'EnterName' || destination === 'EnterDob') return undefined;
  if (destination !== 'EnterNhsNumber') return destination;
  return registration.gpIsEnteredByHand ? 'GPDetails' : 'EnterHomeAddress';
}
