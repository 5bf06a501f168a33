import {useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import ModalBackground from '../../assets/illustrations/ModalBackground';
import NotificationAlert from '../../assets/illustrations/NotificationAlert';
import {Bold} from '../../components/Bold';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {SafeView} from '../../components/SafeView';
import {SpareHeight} from '../../components/SpareHeight';
import {TextLink} from '../../components/TextLink';
import {t} from '../../i18n/i18n';
import {localNotifications} from '../../platform/localNotifications';
import {push} from '../../platform/push';
import {AsyncCallStatus, useAsync} from '../../state/async/useAsync';
import {withinSeconds} from '../../state/async/withinSeconds';
import {type Place, useAppNavigation} from '../../state/navigation/navigation';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  // The drawing's own colour, for screens that are larger.
  screen: {flex: 1, backgroundColor: Colours.TEAL_50},
  clear: {backgroundColor: 'transparent'},
  body: {flexGrow: 1, padding: Sizing.MD, gap: Sizing.MD},
});

/** In seconds: nothing else leads on from here. */
const LONGEST_WAIT = 15;

const openSettings = () =>
  localNotifications.openSettings().catch(error => logFailure('Could not open the notification settings', error));

function useNotificationPrompt() {
  const {customers} = useStores();
  const {replace, isFocused} = useAppNavigation();
  const [isNotAllowed, setIsNotAllowed] = useState(false);
  const hasFailed = useRef(false);

  useEffect(() => {
    push.permission().then(
      permission => setIsNotAllowed(permission !== 'allowed'),
      error => logFailure('Could not learn whether notifications are allowed', error),
    );
  }, []);

  async function markSeen() {
    try {
      await withinSeconds(LONGEST_WAIT, customers.setNotificationModalSeen(true));
      return true;
    } catch (error) {
      logFailure('Could not note that the patient knows of notifications', error);
      return false;
    }
  }

  const {status, execute: leaveFor} = useAsync(async (...place: Place) => {
    const marking = markSeen();
    // A pharmacy that can't be reached keeps nobody here.
    if (!hasFailed.current && !(await marking)) {
      hasFailed.current = true;
      return;
    }
    if (!isFocused()) return;
    if (isNotAllowed) openSettings();
    replace(...place);
  }, false);

  return {isNotAllowed, isBusy: status === AsyncCallStatus.pending, leaveFor};
}

/** Tells a patient once that the app can notify them. */
export function PromptNotificationModalSeenUse() {
  const {isNotAllowed, isBusy, leaveFor} = useNotificationPrompt();
  return (
    <View style={styles.screen}>
      <ModalBackground />
      <SafeView style={styles.clear}>
        <ScrollView contentContainerStyle={styles.body}>
          <SpareHeight>
            <NotificationAlert />
          </SpareHeight>
          <KelvoText center role="heading" variation="header1">
            {t('general:notificationModalSeen.title')}
          </KelvoText>
          <KelvoText center variation="body1">
            {t('general:notificationModalSeen.mainBody.beginning')}
            <Bold>{t('general:notificationModalSeen.mainBody.boldTitle')}</Bold>
            {t('general:notificationModalSeen.mainBody.end')}
            {isNotAllowed && ` ${t('general:notificationModalSeen.iosDisabled')}`}
          </KelvoText>
          <Button.Primary
            title={t('general:notificationModalSeen.okayButton')}
            inProgress={isBusy}
            disabled={isBusy}
            handlePress={() => leaveFor('Main', {screen: 'OrdersMain'})}
          />
          <TextLink
            title={t('general:notificationModalSeen.changePreferences')}
            disabled={isBusy}
            onPress={() => leaveFor('More', {screen: 'NotificationSettings'})}
          />
        </ScrollView>
      </SafeView>
    </View>
  );
}
