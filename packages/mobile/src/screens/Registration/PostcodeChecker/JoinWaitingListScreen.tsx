import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import Balloons from '../../../assets/illustrations/Balloons';
import SvgSadLaptop from '../../../assets/illustrations/SvgSadLaptop';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {KelvoTextInput} from '../../../components/KelvoTextInput';
import {Page} from '../../../components/Page';
import {SpareHeight} from '../../../components/SpareHeight';
import {t} from '../../../i18n/i18n';
import {hideToast, showToast} from '../../../platform/toast';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {Colours} from '../../../theme/colours';

const styles = StyleSheet.create({
  laptop: {alignSelf: 'center', height: 125},
  animation: {height: '100%'},
  title: {fontWeight: 'bold'},
  field: {height: 48},
});

function useWaitingList() {
  const {addresses} = useStores();
  const {postcode = ''} = useOnboarding().postcodeChecker;
  const {navigate, isFocused} = useAppNavigation();
  const [email, setEmail] = useState('');

  async function handleJoin() {
    // What failed before is no longer true of this try.
    hideToast();
    try {
      await addresses.joinWaitingList({email, postcode});
      if (isFocused()) navigate('WaitingListJoined', {email});
    } catch (error) {
      logFailure('Failed to join the waiting list', error);
      showToast({type: 'warning', text1: 'Failed to join the waiting list'});
    }
  }

  return {email, setEmail, handleJoin};
}

/** The pharmacy can't serve them at all: their GP isn't in England. */
const OutOfRange = () => (
  <>
    <SvgSadLaptop style={styles.laptop} />
    <KelvoText role="heading" variation="header1" style={styles.title}>
      {t('register:joinWaitingList.title')}
    </KelvoText>
    <KelvoText variation="body2">
      {t('register:joinWaitingList.subtitle')}
      <Bold>{t('register:joinWaitingList.subtitleBold')}</Bold>
      {t('register:joinWaitingList.justNow')}
    </KelvoText>
    <KelvoText variation="body2">
      {t('register:joinWaitingList.subtitleTwo')}
      <Bold>{t('register:joinWaitingList.join')}</Bold>
      {t('register:joinWaitingList.when')}
    </KelvoText>
  </>
);

const KeepInTouch = () => (
  <>
    <SpareHeight>
      <Balloons style={styles.animation} />
    </SpareHeight>
    <KelvoText role="heading" variation="header1" style={styles.title}>
      {t('register:joinWaitingList.keepInTouch')}
    </KelvoText>
    <KelvoText variation="body2">{t('register:joinWaitingList.joinWaitingList')}</KelvoText>
  </>
);

export function JoinWaitingListScreen({route}: {route: {params?: {outOfServiceableRange?: boolean}}}) {
  const {email, setEmail, handleJoin} = useWaitingList();
  return (
    <Page>
      {route.params?.outOfServiceableRange ? <OutOfRange /> : <KeepInTouch />}
      <KelvoTextInput
        dense
        placeholder={t('register:joinWaitingList.inputLabel')}
        value={email}
        onChangeText={setEmail}
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoComplete="email"
        style={styles.field}
        testID="email-address-input"
      />
      <Button.Primary
        title={t('register:joinWaitingList.buttonActionTitle')}
        handlePress={handleJoin}
        testID="join-waiting-list-button"
      />
      <KelvoText variation="body2" color={Colours.NAVY_500}>
        {t('register:joinWaitingList.footerText')}
      </KelvoText>
    </Page>
  );
}
