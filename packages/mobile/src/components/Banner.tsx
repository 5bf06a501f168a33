import type {ReactNode} from 'react';
import {type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import type {BannerVariation} from '../theme/bannerTypes';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Icon, type IconName} from './Icon';
import {Surface} from './Surface';

type KelvoBannerProps = {
  /** May come from a remote message, so a name that nobody knows gives a plain row. */
  variation?: BannerVariation | (string & {});
  children?: ReactNode;
  /** Leaves the leading icon out. */
  hideLogo?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  testID?: string;
};

type Look = {background: string; icon: IconName; colour: string; label?: string};

const looks: Record<BannerVariation, Look> = {
  info: {
    background: Colours.INFO_50,
    icon: 'information-outline',
    colour: Colours.INFO_700,
    label: 'information icon',
  },
  success: {
    background: Colours.SUCCESS_50,
    icon: 'check-circle-outline',
    colour: Colours.SUCCESS_700,
    label: 'success icon',
  },
  error: {
    background: Colours.ERROR_50,
    icon: 'alert-circle-outline',
    colour: Colours.ERROR_900,
    label: 'alert icon',
  },
  itemStatus: {
    background: Colours.TEAL_50,
    icon: 'help-circle-outline',
    colour: Colours.NAVY_600,
    label: 'help icon',
  },
  caution: {background: Colours.WARNING_50, icon: 'alert-circle-outline', colour: Colours.WARNING_700},
  gpSuccessfullyUpdated: {
    background: Colours.INFO_900,
    icon: 'alert-circle-outline',
    colour: Colours.WHITE,
    label: 'alert icon',
  },
  gpEpsNotEnabled: {background: Colours.ERROR_50, icon: 'alert', colour: Colours.ERROR_800, label: 'alert icon'},
};

const styles = StyleSheet.create({
  box: {borderRadius: 4, padding: 12},
  row: {flexDirection: 'row'},
  content: {flex: 1, marginLeft: Sizing.SM},
  link: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  linkTexts: {flex: 1},
});

export function KelvoBanner({variation, children, hideLogo, style, onPress, testID}: KelvoBannerProps) {
  const look = variation && Object.hasOwn(looks, variation) ? looks[variation as BannerVariation] : undefined;
  return (
    <Surface
      onPress={onPress}
      pressedOpacity={0.8}
      style={[look && [styles.box, {backgroundColor: look.background}], styles.row, style]}
      testID={testID}
    >
      {look && !hideLogo && <Icon name={look.icon} color={look.colour} label={look.label} />}
      <View style={styles.content}>{children}</View>
    </Surface>
  );
}

type BannerLinkProps = {
  /** Towards a screen of the app, or out to a web page. Without it the texts lead nowhere. */
  arrow?: 'chevron-right' | 'arrow-top-right';
  size?: number;
  colour?: ColorValue;
  children: ReactNode;
};

/** A banner's texts with an arrow at their end. */
export const BannerLink = ({arrow, size, colour = Colours.INFO_300, children}: BannerLinkProps) => (
  <View style={styles.link}>
    <View style={styles.linkTexts}>{children}</View>
    {arrow && (
      <Icon name={arrow} size={size} color={colour} label={arrow === 'arrow-top-right' ? 'external link' : undefined} />
    )}
  </View>
);
