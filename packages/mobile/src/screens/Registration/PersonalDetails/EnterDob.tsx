import {t} from '../../../i18n/i18n';
import {StepButton} from '../StepButton';
import {StepPage} from '../StepPage';
import {EnterDobForm} from './EnterDobForm';
import {useEnterDob} from './useEnterDob';

/** The step that asks for the patient's date of birth. */
export function EnterDob() {
  const {form, isDisabled, onSubmit} = useEnterDob();
  return (
    <StepPage
      title={t('register:enterDob.title')}
      subtitle={t('register:enterDob.subtitle')}
      footer={
        <StepButton
          title={t('register:enterDob.formActionTitle')}
          disabled={isDisabled}
          handlePress={onSubmit}
          testID="dob-continue-button"
        />
      }
      testID="enter-dob"
    >
      <EnterDobForm form={form} />
    </StepPage>
  );
}
