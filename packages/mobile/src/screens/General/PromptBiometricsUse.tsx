import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';
import {StyleSheet} from 'react-native';
import SvgBiometricKeyAndLock from '../../assets/illustrations/SvgBiometricKeyAndLock';
import {Button} from '../../components/Button';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {SpareHeight} from '../../components/SpareHeight';
import {t} from '../../i18n/i18n';
import {AsyncCallStatus, useAsync} from '../../state/async/useAsync';
import {useAppNavigation} from '../../state/navigation/navigation';
import {asyncStorageStoreData} from '../../state/storage/asyncStorage';
import {useUsers} from '../../state/user/UserContext';
import {useBiometricEnrolment} from '../../state/user/useBiometricEnrolment';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  // As large as fits, in its own shape.
  picture: {width: '100%', height: '75%', marginTop: 'auto', aspectRatio: 'auto'},
  button: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
  busy: {opacity: 0.75},
});

const Fingerprint = () => <Icon name="fingerprint" color={Colours.WHITE} />;

/** Asks each patient once on a phone whether to sign in by a finger or a face from now on. */
export function PromptBiometricsUse() {
  const customerId = useUsers().userState.customer?.id;
  const {replace} = useAppNavigation();
  const {enrolBiometricSignIn, declineBiometricSignIn} = useBiometricEnrolment();
  const {status, value: isSetUp, execute: setUp} = useAsync(enrolBiometricSignIn, false);
  const isBusy = status === AsyncCallStatus.pending;

  useEffect(() => {
    if (customerId) asyncStorageStoreData({key: 'promptedToUseBiometrics', value: customerId});
  }, [customerId]);

  const goOn = useCallback(() => replace('Main', {screen: 'OrdersMain'}), [replace]);
  // A link may have opened over it meanwhile.
  useFocusEffect(
    useCallback(() => {
      if (isSetUp) goOn();
    }, [isSetUp, goOn]),
  );

  function skip() {
    declineBiometricSignIn();
    goOn();
  }

  return (
    <Page
      footer={
        <>
          <Button.Primary
            title={t('general:setupBiometrics.setupButton')}
            Icon={Fingerprint}
            containerStyle={styles.button}
            disabledStyle={styles.busy}
            inProgress={isBusy}
            disabled={isBusy}
            handlePress={setUp}
            testID="set-up-biometrics"
          />
          <Button.Secondary
            title={t('general:setupBiometrics.skipButton')}
            disabled={isBusy}
            handlePress={skip}
            testID="skip-biometrics"
          />
        </>
      }
    >
      <SpareHeight>
        <SvgBiometricKeyAndLock style={styles.picture} />
      </SpareHeight>
      <KelvoText center role="heading" variation="header1">
        {t('general:setupBiometrics.title')}
      </KelvoText>
      <KelvoText variation="body1">{t('general:setupBiometrics.subtitle')}</KelvoText>
    </Page>
  );
}
