import {unlessBlank} from '@kelvo/utilities';
import {useState} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {t} from '../../i18n/i18n';
import {showToast} from '../../platform/toast';
import {AsyncCallStatus, useAsync} from '../../state/async/useAsync';
import {CustomFirebaseEvents} from '../../state/feedback/customFirebaseEvents';
import {recordCustomFbEvent} from '../../state/feedback/recordCustomFbEvent';
import {useAppNavigation} from '../../state/navigation/navigation';
import {asyncStorageStoreData} from '../../state/storage/asyncStorage';

export const LONGEST_FEEDBACK = 250;

/** `showField` runs when the patient has written nothing: the field may be out of sight. */
export function useSendFeedback(showField: () => void) {
  const {patientFeedbackStore} = useStores();
  const {replace, isFocused} = useAppNavigation();
  const [feedback, setFeedback] = useState('');
  const [isMissing, setIsMissing] = useState(false);

  const {status, execute: send} = useAsync(async () => {
    if (!unlessBlank(feedback) || feedback.length > LONGEST_FEEDBACK) {
      setIsMissing(true);
      showField();
      return;
    }
    recordCustomFbEvent({name: CustomFirebaseEvents.PatientFeedbackProvided});
    try {
      await patientFeedbackStore.createClientFeedbackIssue({feedback});
    } catch (error) {
      logFailure('Could not create patient feedback issue', error);
      showToast({type: 'warning', text1: t('general:whatCanWeDoBetter.errorToast')});
      return;
    }
    asyncStorageStoreData({key: 'lastSubmittedAppFeedback', value: new Date().toISOString()});
    if (isFocused()) replace('General', {screen: 'ThanksForSharingModal'});
  }, false);

  return {
    feedback,
    changeFeedback(text: string) {
      setFeedback(text);
      setIsMissing(false);
    },
    isMissing,
    isSending: status === AsyncCallStatus.pending,
    send,
  };
}
