import {StyleSheet} from 'react-native';
import {Page} from '../../components/Page';
import {SettingsRow} from '../../components/SettingsRow';
import {t} from '../../i18n/i18n';
import {useAppNavigation} from '../../state/navigation/navigation';
import {useUsers} from '../../state/user/UserContext';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({below: {marginTop: Sizing.SM}});

export function Settings() {
  const {navigate} = useAppNavigation();
  const {isGuest} = useUsers().userState;
  return (
    <Page testID="settings">
      <SettingsRow
        iconOptions={{name: 'bell-check-outline'}}
        title={t('more:settings.notificationsRow.title')}
        subtitle={t('more:settings.notificationsRow.subtitle')}
        onPress={() => navigate('More', {screen: 'NotificationSettings'})}
        testID="notfication-settings-row"
      />
      {!isGuest && (
        <SettingsRow
          iconOptions={{name: 'lock-outline'}}
          title={t('more:settings.securityRow.title')}
          subtitle={t('more:settings.securityRow.subtitle')}
          onPress={() => navigate('More', {screen: 'SecurityData'})}
          hideBorder
          style={styles.below}
          testID="security-settings-row"
        />
      )}
    </Page>
  );
}
