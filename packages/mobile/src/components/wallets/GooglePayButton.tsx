import {Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import SvgGooglePayButton from '../../assets/illustrations/SvgGooglePayButton';
import {device} from '../../platform/device';
import {googlePay} from '../../platform/googlePay';
import {useIsWalletAvailable} from '../../state/payment/useIsWalletAvailable';
import {Sizing} from '../../theme/sizing';

type GooglePayButtonProps = Pick<PressableProps, 'onPress' | 'disabled'> & {style?: StyleProp<ViewStyle>};

/** Shows only on an Android phone whose owner can pay in this way. */
export function GooglePayButton({style, ...rest}: GooglePayButtonProps) {
  const isAvailable = useIsWalletAvailable(device.platform === 'android' ? googlePay : undefined);
  return isAvailable ? (
    <Pressable
      role="button"
      aria-label="Google Pay"
      style={[styles.button, style]}
      testID="google-pay-button"
      {...rest}
    >
      <SvgGooglePayButton style={styles.picture} />
    </Pressable>
  ) : null;
}

const styles = StyleSheet.create({
  button: {marginVertical: Sizing.SM, alignItems: 'center'},
  picture: {width: '100%', maxWidth: 343},
});
