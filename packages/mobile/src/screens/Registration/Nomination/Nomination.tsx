import {useState} from 'react';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {ConfirmSlider} from '../../../components/ConfirmSlider';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useSwitch} from '../../../state/forms/useSwitch';
import {MarketingConsent} from '../MarketingConsent';
import {StepButton} from '../StepButton';
import {StepPage} from '../StepPage';
import {NominationsInfoModal} from './NominationsInfoModal';
import {useNomination} from './useNomination';

const Declaration = () => <KelvoText variation="body2">{t('register:nomination.checkBoxTitle')}</KelvoText>;

/** The last step: the pharmacy may receive the patient's prescriptions. */
export function Nomination() {
  const {form, asksForMarketing, isDisabled, handleSubmit} = useNomination();
  const nomination = useSwitch(form, 'agreedNomination');
  const marketing = useSwitch(form, 'agreedMarketingComms');
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  return (
    <StepPage
      title={t('register:nomination.title')}
      subtitle={t('register:nomination.subtitle')}
      footer={
        <>
          <StepButton
            title={t('register:nomination.submit')}
            disabled={isDisabled}
            handlePress={handleSubmit}
            testID="nomination-submit"
          />
          <Button.Secondary
            title={t('register:nomination.whatIsNominationTitle')}
            handlePress={() => setIsInfoOpen(true)}
            testID="what-is-nomination-button"
          />
        </>
      }
      testID="nomination"
    >
      <KelvoText variation="body2">
        <Bold>{t('register:nomination.sliderSubtitle')}</Bold>
      </KelvoText>
      <ConfirmSlider
        {...nomination}
        Title={Declaration}
        label={t('register:nomination.checkBoxTitle')}
        testID="nomination-slider"
      />
      {asksForMarketing && <MarketingConsent {...marketing} />}
      <NominationsInfoModal isOpen={isInfoOpen} onClose={() => setIsInfoOpen(false)} />
    </StepPage>
  );
}
