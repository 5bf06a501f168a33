import {validateNewEmailAddress} from '@kelvo/model';
import {useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import {t} from '../../../i18n/i18n';
import {useValidationResolver} from '../../../state/forms/useValidationResolver';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {checkDeviceBiometricSupport} from '../../../state/user/biometricSignIn';
import {useUsers} from '../../../state/user/UserContext';
import {checkIfBiometricsIsEnabled} from '../../../state/user/useBiometricEnrolment';

const validate = validateNewEmailAddress();

export function useEditEmailAddress() {
  const {navigate, isFocused} = useAppNavigation();
  const {customer, lastLoginDetails} = useUsers().userState;
  const [newEmail, setNewEmail] = useState('');
  const [confirmNewEmail, setConfirmNewEmail] = useState('');
  const [isChecked, setIsChecked] = useState(false);
  const {values} = useValidationResolver(validate)({newEmail, confirmNewEmail});
  const current = customer?.email;

  /** One text for both fields. */
  function findError() {
    if (!newEmail && !confirmNewEmail) return t('profile:editEmail.error.emptyAddress');
    if (newEmail.trim().toLowerCase() === current?.toLowerCase()) return t('profile:editEmail.error.existingAddress');
    return 'newEmail' in values ? undefined : t('profile:editEmail.error.matchAddress');
  }
  const error = findError();

  /** Only whose finger the phone knows can confirm with it, not another patient who signed in by password. */
  async function canConfirmByBiometrics() {
    if (!customer || lastLoginDetails?.id !== customer.id) return false;
    try {
      return (await checkDeviceBiometricSupport()).available && (await checkIfBiometricsIsEnabled());
    } catch (error) {
      logFailure('Could not learn whether biometrics can be used', error);
      return false;
    }
  }

  return {
    current,
    newEmail,
    setNewEmail,
    confirmNewEmail,
    setConfirmNewEmail,
    error: isChecked ? error : undefined,
    async handleContinue() {
      setIsChecked(true);
      if (error || !('newEmail' in values)) return;
      const biometricsIsEnabled = await canConfirmByBiometrics();
      const params = {newEmailAddress: values.newEmail, biometricsIsEnabled};
      if (isFocused()) navigate('Profile', {screen: 'ConfirmPassword', params});
    },
  };
}
