import {type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import type {MessagingFlagValue} from '../api/activeFlags';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {BannerLink, KelvoBanner} from './Banner';
import {KelvoText} from './KelvoText';
import {openInAppBrowser} from './openInAppBrowser';

/** Takes the pharmacy's remote message as it comes; whether it shows is the screen's decision. */
type MessagingBannerProps = MessagingFlagValue & {
  /** Of the title and the body. */
  color?: ColorValue;
  /** Of the arrow beside a message that links to a page. */
  iconColour?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  banner: {marginTop: Sizing.MD},
  body: {marginTop: Sizing.XS},
});

/** Whoever writes a remote message can put anything there. */
const isText = (value: unknown) => typeof value === 'string' && value !== '';

export const MessagingBanner = ({
  title,
  body,
  type,
  link,
  color = Colours.NAVY_1000,
  iconColour = Colours.NAVY_400,
  hideLogo,
  style,
}: MessagingBannerProps) => (
  <View style={[styles.banner, style]}>
    <KelvoBanner variation={type} hideLogo={hideLogo} onPress={link ? () => openInAppBrowser(link) : undefined}>
      <BannerLink arrow={link ? 'arrow-top-right' : undefined} colour={iconColour}>
        {isText(title) && (
          <KelvoText variation="title2" color={color}>
            {title}
          </KelvoText>
        )}
        {isText(body) && (
          <KelvoText variation="body2" color={color} style={styles.body}>
            {body}
          </KelvoText>
        )}
      </BannerLink>
    </KelvoBanner>
  </View>
);
