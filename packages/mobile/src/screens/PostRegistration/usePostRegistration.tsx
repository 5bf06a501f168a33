import {type ReactElement, useEffect} from 'react';
import {useUsers} from '../../state/user/UserContext';
import {UploadID} from './UploadID';
import {VerificationPending} from './VerificationPending';

/** What stands in place of a new NHS patient's orders until the pharmacy has verified them. */
export function usePostRegistration() {
  const {userState, getCurrentStatus} = useUsers();
  const {isGuest, isPrivate, idUploadRequired, awaitingVerification, customer} = userState;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a status that has changed may have changed further since
  useEffect(() => {
    getCurrentStatus();
  }, [isGuest, isPrivate, idUploadRequired, awaitingVerification, customer?.nominationConsent, getCurrentStatus]);

  let Requirement: ReactElement | undefined;
  if (isGuest || isPrivate) Requirement = undefined;
  else if (idUploadRequired) Requirement = <UploadID />;
  else if (awaitingVerification) Requirement = <VerificationPending />;
  return {userHasRequirement: Boolean(Requirement), Requirement};
}
