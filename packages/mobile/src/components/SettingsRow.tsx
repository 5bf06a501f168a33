import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Icon, type IconName} from './Icon';
import {KelvoText} from './KelvoText';
import {Surface} from './Surface';

type SettingsRowProps = {
  iconOptions: {name: IconName; size?: number; colour?: string};
  title?: string;
  subtitle?: string;
  onPress?: () => void;
  hideBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  rule: {borderBottomWidth: 0.8, borderBottomColor: Colours.NAVY_50, paddingBottom: Sizing.MD},
  texts: {flex: 1, marginLeft: 12, marginTop: 2},
  titleAlone: {justifyContent: 'center', marginTop: 0},
  title: {fontWeight: 'bold'},
  chevron: {alignSelf: 'center'},
});

export const SettingsRow = ({
  iconOptions: {name, size = 34, colour = Colours.TEAL_800},
  title,
  subtitle,
  onPress,
  hideBorder,
  style,
  testID,
}: SettingsRowProps) => (
  <Surface
    onPress={onPress}
    pressedOpacity={0.75}
    hitSlop={{top: 5, bottom: 5}}
    style={[styles.row, !hideBorder && styles.rule, style]}
    testID={testID}
  >
    <Icon name={name} size={size} color={colour} />
    <View style={[styles.texts, !subtitle && styles.titleAlone]}>
      <KelvoText variation="body2" style={styles.title}>
        {title}
      </KelvoText>
      {subtitle && (
        <KelvoText variation="label" color={Colours.NAVY_700} testID={testID && `${testID}-subtitle`}>
          {subtitle}
        </KelvoText>
      )}
    </View>
    {onPress && <Icon name="chevron-right" size={26} color={Colours.NAVY_700} style={styles.chevron} />}
  </Surface>
);
