import type {RealtimeInfo} from '@kelvo/model';
import {postcode} from '@kelvo/validation';
import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {useStores} from '../../../api/StoresContext';
import PinDrop from '../../../assets/illustrations/PinDrop';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {KelvoTextInput} from '../../../components/KelvoTextInput';
import {Page} from '../../../components/Page';
import {SpareHeight} from '../../../components/SpareHeight';
import {t} from '../../../i18n/i18n';
import {type Place, useAppNavigation} from '../../../state/navigation/navigation';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';

const styles = StyleSheet.create({
  animation: {height: '100%'},
});

const isPostcode = (text: string) => postcode()({value: text}).errors.length === 0;

function placeFor(info: RealtimeInfo | null): Place {
  if (info?.isSameDayZone) return ['PostCodeCheckerAvailable', {isRealTime: true}];
  if (info?.isEnglandAndNotSameDayZone) return ['PostCodeCheckerAvailable', {isPostal: true}];
  return ['ConfirmGpLocation'];
}

/** Asks the pharmacy how it can deliver there. Another check may begin while one runs: the last one counts. */
function usePostcodeCheck() {
  const {addresses} = useStores();
  const {setPostcodeChecker} = useOnboarding();
  const {navigate, isFocused} = useAppNavigation();
  const [text, setText] = useState('');
  const [refusals, setRefusals] = useState(0);
  const [isChecking, setIsChecking] = useState(false);
  const lastCheck = useRef(0);

  async function handleCheck() {
    const check = ++lastCheck.current;
    const end = (isValid: boolean) => {
      setRefusals(before => (isValid ? 0 : before + 1));
      setIsChecking(false);
    };
    const typed = text.trim();
    setText(typed);
    if (!isPostcode(typed)) {
      end(false);
      return;
    }
    // The practice was chosen for the postcode before.
    setPostcodeChecker(checked => (checked.postcode === typed ? checked : {postcode: typed}));
    setIsChecking(true);
    try {
      const answer = await addresses.isAddressInSameDayZone(typed);
      if (check !== lastCheck.current) return;
      end(true);
      if (isFocused()) navigate(...placeFor(answer));
    } catch {
      if (check === lastCheck.current) end(false);
    }
  }

  return {text, setText, refusals, isChecking, handleCheck};
}

export function PostCodeChecker() {
  const {text, setText, refusals, isChecking, handleCheck} = usePostcodeCheck();
  return (
    <Page
      footer={
        <Button.Primary
          title={t('register:postcodeChecker.checkButton')}
          inProgress={isChecking}
          handlePress={() => void handleCheck()}
          testID="postcode-checker-button"
        />
      }
    >
      <SpareHeight>
        <PinDrop style={styles.animation} />
      </SpareHeight>
      <KelvoText role="heading" variation="header1">
        {t('register:postcodeChecker.title')}
      </KelvoText>
      <KelvoText variation="title2">{t('register:postcodeChecker.bodyOne')}</KelvoText>
      <KelvoTextInput
        placeholder={t('register:postcodeChecker.textInputField')}
        value={text}
        onChangeText={setText}
        onSubmitEditing={handleCheck}
        returnKeyType="done"
        autoCapitalize="characters"
        autoCorrect={false}
        autoComplete="postal-code"
        textContentType="postalCode"
        error={refusals > 0}
        refusals={refusals}
        errorMessage={t('register:postcodeChecker.ukPostcodeError')}
        testID="postcode-checker-input"
      />
    </Page>
  );
}
