import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import type {OrderBannerTypes} from '../state/orders/orderBannerTypes';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Icon, type IconName} from './Icon';
import {KelvoText} from './KelvoText';

type OrderBannerProps = {
  title: string;
  variation: keyof typeof OrderBannerTypes;
  actionTitle?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

type Look = {icon: IconName; colour: string; background: string; label?: string};

const looks: Record<OrderBannerProps['variation'], Look> = {
  info: {
    icon: 'information-outline',
    colour: Colours.INFO_700,
    background: Colours.INFO_50,
    label: 'information icon',
  },
  success: {icon: 'check-circle-outline', colour: Colours.SUCCESS_700, background: Colours.SUCCESS_50},
  error: {icon: 'alert-circle-outline', colour: Colours.ERROR_900, background: Colours.ERROR_50},
  warning: {icon: 'alert-circle-outline', colour: Colours.WARNING_900, background: Colours.WARNING_100},
  inProgress: {icon: 'checkbox-marked-circle-outline', colour: Colours.NAVY_900, background: Colours.TEAL_50},
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM, padding: Sizing.MD},
  content: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Sizing.SM},
  title: {flexShrink: 1},
});

/** One line above the orders, with something that the patient can do about it. */
export function OrderBanner({title, variation, actionTitle, onPress, style, testID}: OrderBannerProps) {
  const {icon, colour, background, label} = looks[variation];
  return (
    <View style={[styles.row, {backgroundColor: background}, style]} testID={testID}>
      <Icon name={icon} color={colour} label={label} />
      <View style={[styles.content, style]}>
        <KelvoText variation="body2" style={styles.title}>
          {title}
        </KelvoText>
        {actionTitle && onPress && (
          <Pressable
            role="button"
            hitSlop={15}
            onPress={() => onPress()}
            style={({pressed}) => pressed && {opacity: 0.8}}
            testID="order-banner-action"
          >
            <KelvoText variation="title2">{actionTitle}</KelvoText>
          </Pressable>
        )}
      </View>
    </View>
  );
}
