import type {ReactElement} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {Colours} from '../theme/colours';
import type {TextVariation} from '../theme/designTextStyles';
import {Sizing} from '../theme/sizing';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';
import {Surface} from './Surface';

type PressableRowProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  /** The text of a pill after the title. */
  badgeTitle?: string;
  badgeStyle?: StyleProp<ViewStyle>;
  badgeTextVariation?: TextVariation;
  Icon?: ReactElement;
  showSeperator?: boolean;
  /** The row leads to a web page: an arrow stands in place of the chevron. */
  externalLink?: boolean;
  chevronColor?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', width: '100%'},
  separator: {borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100, paddingBottom: 12, marginBottom: 12},
  content: {flex: 1, marginLeft: Sizing.SM},
  // As high as the icons beside it.
  titleLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: Sizing.XS,
    minHeight: 24,
  },
  title: {flexShrink: 1},
  badge: {
    borderRadius: 50,
    backgroundColor: Colours.SUCCESS_100,
    paddingVertical: Sizing.XXS,
    paddingHorizontal: 12,
  },
  subtitle: {marginTop: Sizing.XS},
  chevron: {alignSelf: 'center'},
});

export function PressableRow({
  title,
  titleStyle,
  subtitle,
  subtitleStyle,
  badgeTitle,
  badgeStyle,
  badgeTextVariation,
  Icon: leadingIcon,
  showSeperator = true,
  externalLink,
  chevronColor = Colours.NAVY_200,
  onPress,
  style,
  testID,
}: PressableRowProps) {
  return (
    <Surface
      role={externalLink ? 'link' : 'button'}
      onPress={onPress}
      pressedOpacity={0.75}
      hitSlop={{top: 10, bottom: 10}}
      style={[styles.row, showSeperator && styles.separator, style]}
      testID={testID}
    >
      {leadingIcon}
      <View style={styles.content}>
        <View style={styles.titleLine}>
          <KelvoText variation={onPress ? 'title1' : 'title2'} style={[styles.title, titleStyle]}>
            {title}
          </KelvoText>
          {badgeTitle && (
            <View style={[styles.badge, badgeStyle]}>
              <KelvoText variation={badgeTextVariation ?? (onPress ? 'title2' : 'label')}>{badgeTitle}</KelvoText>
            </View>
          )}
        </View>
        {subtitle && (
          <KelvoText variation="label" color={Colours.NAVY_400} style={[styles.subtitle, subtitleStyle]}>
            {subtitle}
          </KelvoText>
        )}
      </View>
      {onPress && (
        <Icon name={externalLink ? 'arrow-top-right' : 'chevron-right'} color={chevronColor} style={styles.chevron} />
      )}
    </Surface>
  );
}
