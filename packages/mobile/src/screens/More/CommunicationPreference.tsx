import {
  type NotificationCategoryConfig,
  NotificationPlatformAvailability,
  type UserNotificationPreference,
} from '@kelvo/model';
import {useState} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {useStores} from '../../api/StoresContext';
import {KelvoBanner} from '../../components/Banner';
import {Bold} from '../../components/Bold';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {channelsOf, isAlwaysOn} from './notificationChannels';
import {PreferenceToggle} from './PreferenceToggle';
import {usePreferenceChange} from './preferenceChanges';

const styles = StyleSheet.create({
  question: {paddingBottom: Sizing.MD, borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  banner: {borderWidth: 1, borderColor: Colours.INFO_300},
});

/** `channels` is the text with which the sentence begins. */
const AlwaysOnChannels = ({style, channels}: {style?: StyleProp<ViewStyle>; channels: string}) => (
  <KelvoBanner variation="info" style={[styles.banner, style]} testID="com-pref-always-on-banner">
    <KelvoText variation="body2">
      {channels}
      <Bold>{t('more:settings.notificationSettings.willAlwaysBe')}</Bold>
      {t('more:settings.notificationSettings.alwaysOnChannelText')}
    </KelvoText>
  </KelvoBanner>
);

/** Each change is the pharmacy's at once. */
function useChannelChoice({notificationCategory, userPreference, ...config}: NotificationCategoryConfig) {
  const {notificationConfig} = useStores();
  const [selected, setSelected] = useState(userPreference?.selectedNotificationChannels ?? []);
  const channels = channelsOf({notificationCategory, ...config});
  const change = usePreferenceChange(notificationCategory, (preference: UserNotificationPreference) =>
    notificationConfig.updateUserPreferences(preference),
  );

  function toggle(flipped: (typeof selected)[number]) {
    const changed = channels
      .map(({channel}) => channel)
      .filter(channel => selected.includes(channel) !== (channel === flipped));
    setSelected(changed);
    if (userPreference) change({notificationCategory, selectedNotificationChannels: changed});
  }

  return {channels, selected, toggle};
}

type Params = {notification: NotificationCategoryConfig};

/** By which channels the patient hears of one category. */
export function CommunicationPreference({route}: {route: {params: Params}}) {
  const {notification} = route.params;
  const {channels, selected, toggle} = useChannelChoice(notification);
  const alwaysOn = channels.filter(isAlwaysOn);
  return (
    <Page>
      {notification.description !== '' && (
        <KelvoBanner variation="info" hideLogo testID="com-pref-description">
          <KelvoText center variation="body2">
            {notification.description}
          </KelvoText>
        </KelvoBanner>
      )}
      <KelvoText variation="body1" style={styles.question} testID="com-pref-subtitle">
        {t(`more:settings.notificationSettings.rowTitles.${notification.notificationCategory}`)}
      </KelvoText>
      {channels
        .filter(({availability}) => availability !== NotificationPlatformAvailability.NotAvailable)
        .map(({channel, label, availability}) => (
          <PreferenceToggle
            key={channel}
            title={label}
            enabled={selected.includes(channel)}
            availability={availability}
            onToggle={() => toggle(channel)}
            testID={`com-pref-${channel.toLowerCase()}-toggle`}
          />
        ))}
      {alwaysOn.length > 0 && (
        <AlwaysOnChannels
          channels={
            alwaysOn.length === 1
              ? `${alwaysOn[0].label} notifications `
              : t('more:settings.notificationSettings.certainChannels')
          }
        />
      )}
    </Page>
  );
}
