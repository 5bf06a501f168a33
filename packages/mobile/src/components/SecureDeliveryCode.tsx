import {OrderState} from '@kelvo/model';
import {Platform, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoBanner} from './Banner';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';

type SecureDeliveryCodeProps = {
  code: string;
  orderState: OrderState;
  /** Tells what the code is for. */
  showInfoBanner?: boolean;
  style?: StyleProp<ViewStyle>;
};

const boldOnAndroid = Platform.OS === 'android' && ({fontWeight: '700'} as const);

const LETTER_SPACING = 8;

const styles = StyleSheet.create({
  heading: {marginBottom: 12, ...boldOnAndroid},
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 12,
    paddingBottom: Sizing.SM,
    backgroundColor: Colours.BACKGROUND.LIGHT_GREY,
    borderWidth: 0.8,
    borderColor: Colours.NAVY_100,
    borderRadius: 4,
  },
  line: {flexDirection: 'row', alignItems: 'center'},
  lock: {marginRight: Sizing.SM},
  code: {letterSpacing: LETTER_SPACING, includeFontPadding: false, ...boldOnAndroid},
  // The space after the last digit would move the code off the middle; Android divides it between both ends.
  codeInBox: {marginRight: Platform.OS === 'android' ? 0 : -LETTER_SPACING},
  banner: {marginTop: Sizing.MD},
});

/** What the patient quotes to the driver. It stands out once the driver is on the way. */
export function SecureDeliveryCode({code, orderState, showInfoBanner = false, style}: SecureDeliveryCodeProps) {
  const isOnItsWay = orderState === OrderState.Collected;
  // Read aloud digit by digit, not as one large number.
  const digits = [...code].join(' ');
  return (
    <View style={style}>
      <KelvoText variation="title2" style={styles.heading}>
        {t('order:orderDetails.secureDeliveryCode.subtitle')}
      </KelvoText>
      {isOnItsWay ? (
        <View style={styles.box} testID="secure-delivery-code">
          <KelvoText center aria-label={digits} variation="header1" style={[styles.code, styles.codeInBox]}>
            {code}
          </KelvoText>
        </View>
      ) : (
        <View style={styles.line}>
          <Icon name="lock-outline" color={Colours.TEAL_800} style={styles.lock} />
          <KelvoText aria-label={digits} variation="header2" color={Colours.TEAL_800} style={styles.code}>
            {code}
          </KelvoText>
        </View>
      )}
      {showInfoBanner && (
        <KelvoBanner variation="info" style={styles.banner}>
          <KelvoText variation="title2" color={Colours.INFO_700}>
            {t(
              isOnItsWay
                ? 'order:orderDetails.secureDeliveryCode.collectedBannerText'
                : 'order:orderDetails.secureDeliveryCode.bannerText',
            )}
          </KelvoText>
        </KelvoBanner>
      )}
    </View>
  );
}
