import {NotificationPlatformAvailability} from '@kelvo/model';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {t} from '../../i18n/i18n';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {TextSlider} from './TextSlider';

interface PreferenceToggleProps {
  title: string;
  enabled: boolean;
  availability?: NotificationPlatformAvailability;
  onToggle: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const styles = StyleSheet.create({
  plain: {backgroundColor: Colours.WHITE},
  row: {flexDirection: 'row', alignItems: 'center', margin: 0, minHeight: 32},
  title: {flex: 1, fontWeight: 'bold'},
  alwaysOn: {flexDirection: 'row', alignItems: 'center', gap: Sizing.XS},
});

/** One way of hearing from the pharmacy. */
export function PreferenceToggle({title, enabled, availability, onToggle, style, testID}: PreferenceToggleProps) {
  if (availability !== NotificationPlatformAvailability.AlwaysOn)
    return (
      <TextSlider
        isBold
        text={title}
        value={enabled}
        onValueChange={onToggle}
        style={[styles.plain, style]}
        enabledBackgroundStyle={styles.plain}
        contentContainerStyle={styles.row}
        testID={testID}
      />
    );
  return (
    <View style={[styles.row, style]}>
      <KelvoText variation="body2" style={styles.title} testID={testID && `${testID}-title`}>
        {title}
      </KelvoText>
      <View style={styles.alwaysOn}>
        <KelvoText variation="body2" testID={testID && `${testID}-always-on`}>
          {t('more:settings.alwaysOn.preferenceToggle')}
        </KelvoText>
        <Icon name="information-outline" label="information icon" size={20} color={Colours.INFO_700} />
      </View>
    </View>
  );
}
