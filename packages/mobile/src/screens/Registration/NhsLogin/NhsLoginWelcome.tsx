import {useCallback, useState} from 'react';
import {StyleSheet, useWindowDimensions} from 'react-native';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import SvgNhsLoginRegisterWelcome from '../../../assets/illustrations/SvgNhsLoginRegisterWelcome';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useAsync} from '../../../state/async/useAsync';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {getNextRegistrationStep, mapStepToOnboardingNavigation} from '../../../state/onboarding/registrationSteps';
import {TermsSlider} from '../TermsSlider';

const styles = StyleSheet.create({
  picture: {alignSelf: 'center'},
  disabled: {opacity: 0.75},
});

function useNhsLoginWelcome() {
  const {customers} = useStores();
  const {getCurrentRegistrationDetails} = useOnboarding();
  const {navigate, isFocused} = useAppNavigation();
  const [hasAgreed, setHasAgreed] = useState(false);

  const readTerms = useCallback(async () => {
    const {mappedRegistrationDetails} = await getCurrentRegistrationDetails();
    return mappedRegistrationDetails?.agreedTermsAndConditions !== true;
  }, [getCurrentRegistrationDetails]);
  const {value: asksForTerms} = useAsync(readTerms);

  async function resume() {
    try {
      const {mappedRegistrationDetails} = await getCurrentRegistrationDetails();
      if (!mappedRegistrationDetails) throw new Error('Customer details could not be retrieved after login');
      await customers.updateRegistration(mappedRegistrationDetails);
      const step = getNextRegistrationStep(mappedRegistrationDetails);
      const route = step && mapStepToOnboardingNavigation[step];
      if (!route) throw new Error('Could not navigate to onboarding step');
      if (isFocused()) navigate(route);
    } catch (error) {
      logFailure('Could not go on with the registration', error);
    }
  }

  return {
    asksForTerms,
    hasAgreed,
    setHasAgreed,
    // Before the first read has ended nobody was asked for the terms.
    isDisabled: asksForTerms === undefined || (asksForTerms && !hasAgreed),
    handleContinue: resume,
  };
}

/** Greets who comes from NHS login, which has answered some of the questions. */
export function NhsLoginWelcome() {
  const {asksForTerms, hasAgreed, setHasAgreed, isDisabled, handleContinue} = useNhsLoginWelcome();
  const {width, height} = useWindowDimensions();
  return (
    <Page
      footer={
        <Button.Primary
          title={t('register:nhsLogin.welcome.continueButtonTitle')}
          disabled={isDisabled}
          disabledStyle={styles.disabled}
          handlePress={handleContinue}
        />
      }
    >
      <SvgNhsLoginRegisterWelcome style={[styles.picture, {width, maxHeight: (asksForTerms ? 0.4 : 0.5) * height}]} />
      <KelvoText center role="heading" variation="header1">
        {t('register:nhsLogin.welcome.title')}
      </KelvoText>
      <KelvoText center variation="body2">
        {t('register:nhsLogin.welcome.bodyOne')}
      </KelvoText>
      <KelvoText center variation="body2">
        {t('register:nhsLogin.welcome.bodyTwo')}
      </KelvoText>
      {asksForTerms && <TermsSlider value={hasAgreed} onValueChange={setHasAgreed} testID="terms-slider" />}
    </Page>
  );
}
