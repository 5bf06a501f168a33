import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Icon, type IconName} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

interface ReviewSummaryItemProps {
  iconName: IconName;
  /** Without it the children are the content. */
  title?: string;
  children?: ReactNode;
  /** Right after the content. */
  rightIcon?: ReactNode;
  actionTitle?: string;
  onPress?: () => void;
  actionTestID?: string;
  showDivider?: boolean;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  divided: {paddingBottom: 12, borderBottomWidth: 1, borderBottomColor: Colours.NAVY_50},
  content: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: Sizing.XS},
  words: {flexShrink: 1},
});

/** One thing that the patient has chosen, with the way to change it. */
export const ReviewSummaryItem = ({
  iconName,
  title,
  children,
  rightIcon,
  actionTitle,
  onPress,
  actionTestID,
  showDivider = true,
  style,
}: ReviewSummaryItemProps) => (
  <View style={[styles.row, showDivider && styles.divided, style]}>
    <Icon name={iconName} size={20} />
    <View style={styles.content}>
      <View style={styles.words}>{title ? <KelvoText variation="B2">{title}</KelvoText> : children}</View>
      {rightIcon}
    </View>
    {actionTitle && (
      <Pressable
        role="button"
        aria-label={[actionTitle, actionTestID?.replaceAll('-', ' ')].filter(Boolean).join(' ')}
        hitSlop={12}
        onPress={onPress}
        style={({pressed}) => ({opacity: pressed ? 0.8 : 1})}
        testID={`review-summary-item-action-${actionTestID}`}
      >
        <KelvoText variation="T3" color={Colours.TEAL_800}>
          {actionTitle}
        </KelvoText>
      </Pressable>
    )}
  </View>
);
