import {DataConsentType} from '@kelvo/model';
import {enumValues} from '@kelvo/utilities';
import {useEffect, useState} from 'react';
import {logFailure} from '../../api/logFailure';
import {t} from '../../i18n/i18n';
import {showToast} from '../../platform/toast';
import {AsyncCallStatus, useAsync} from '../../state/async/useAsync';
import {useDataConsent} from '../../state/queries/useDataConsent';
import {checkDeviceBiometricSupport} from '../../state/user/biometricSignIn';
import {checkIfBiometricsIsEnabled, useBiometricEnrolment} from '../../state/user/useBiometricEnrolment';

/** News by e-mail is chosen among the notifications. */
export const dataPreferenceTypes = enumValues(DataConsentType).filter(type => type !== DataConsentType.MarketingEmails);

const tellUnknown = (error: unknown) => logFailure('Could not learn whether biometrics can be used', error);

function useBiometricsSwitch() {
  const {isChanging, enrolBiometricSignIn, handleRemoveBiometrics} = useBiometricEnrolment();
  const [isAvailable, setIsAvailable] = useState(false);
  const [isOn, setIsOn] = useState(false);

  useEffect(() => {
    checkDeviceBiometricSupport().then(({available}) => setIsAvailable(available), tellUnknown);
  }, []);
  // Again after a change that an earlier visit has begun.
  useEffect(() => {
    if (!isChanging) checkIfBiometricsIsEnabled().then(setIsOn, tellUnknown);
  }, [isChanging]);

  const {status, execute: turn} = useAsync(async (on: boolean) => {
    try {
      const isDone = on ? await enrolBiometricSignIn() : await handleRemoveBiometrics();
      setIsOn(on && isDone);
      if (!isDone) throw new Error('The pharmacy or the patient has refused');
      const done = on ? 'biometricsSetupSuccessful' : 'biometricsRemoveSuccessful';
      showToast({type: 'success', text1: t(`more:settings.${done}`)});
    } catch (error) {
      logFailure('Could not change the biometric sign-in', error);
      showToast({type: 'warning', text1: t('more:settings.biometricsUnsuccessful')});
    }
  }, false);

  return {isAvailable, isOn, isBusy: isChanging || status === AsyncCallStatus.pending, turn};
}

export const useSecurityData = () => ({biometrics: useBiometricsSwitch(), dataPreferences: useDataConsent()});
