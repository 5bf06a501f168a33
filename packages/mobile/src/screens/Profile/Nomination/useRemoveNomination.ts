import type {NominationDeactivationReason} from '@kelvo/model';
import {useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {showToast} from '../../../platform/toast';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useNominationConsent} from '../../../state/nomination/useNominationConsent';
import {useNominationReasons} from '../useNominationReasons';

/** With `feedbackOnly` the nomination has gone already, and the patient only says why. */
export function useRemoveNomination(feedbackOnly = false) {
  const {customers} = useStores();
  const {changeConsent, isChanging} = useNominationConsent();
  const {navigate, goBack, isFocused} = useAppNavigation();
  const {reasons, getNominationRemovalReasons} = useNominationReasons();
  const [selectedReason, setSelectedReason] = useState<NominationDeactivationReason>();
  const [feedback, setFeedback] = useState('');

  const loading = useAsync(getNominationRemovalReasons, !reasons?.length);
  const isLoading = !reasons?.length && loading.status !== AsyncCallStatus.success;

  async function recordReason() {
    if (!selectedReason) return;
    const {id: reasonId, requestFeedback} = selectedReason;
    await customers.captureDeactivateNominationReason({reasonId, ...(requestFeedback && feedback && {feedback})});
  }

  const removal = useAsync(async () => {
    try {
      if (feedbackOnly) await recordReason();
      else await changeConsent(false);
    } catch (error) {
      logFailure('Failed to update customer nomination consent', error);
      showToast({type: 'warning', text1: t('general:somethingWentWrong.title')});
      return;
    }
    if (!feedbackOnly) {
      // The nomination has gone, whether or not the pharmacy hears why.
      showToast({type: 'warning', text1: t('profile:profile.nomination.removeNomination.toastMessage')});
      await recordReason().catch(error => logFailure('Failed to record why a nomination was removed', error));
    }
    if (isFocused()) navigate('Main', {screen: 'ProfileMain'});
  }, false);

  return {
    /** Absent after a failure. */
    reasons,
    isLoading,
    tryAgain: loading.execute,
    selectedReason,
    setSelectedReason,
    feedback,
    setFeedback,
    inProgress: isChanging || removal.status === AsyncCallStatus.pending,
    handleKeepNominationPress: goBack,
    handleRemoveNominationPress: removal.execute,
  };
}
