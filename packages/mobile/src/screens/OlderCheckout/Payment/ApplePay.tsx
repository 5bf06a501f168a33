import type {ApplePayPaymentData} from '@kelvo/model';
import {Pressable, StyleSheet} from 'react-native';
import SvgApplePayMark from '../../../assets/illustrations/SvgApplePayMark';
import {KelvoBanner} from '../../../components/Banner';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {applePay} from '../../../platform/applePay';
import type {WalletRequest} from '../../../platform/wallet';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useIsWalletAvailable} from '../../../state/payment/useIsWalletAvailable';
import {Colours} from '../../../theme/colours';
import {OrDivider} from './OrDivider';
import {useWalletPayment} from './useWalletPayment';

interface ApplePayProps {
  request: WalletRequest;
  onPayment(payment: ApplePayPaymentData): void;
}

const styles = StyleSheet.create({
  button: {alignSelf: 'center'},
  pressed: {opacity: 0.8},
  mark: {width: 96},
  bold: {fontWeight: 'bold'},
  link: {textDecorationLine: 'underline'},
});

const whole = (payment: ApplePayPaymentData) =>
  payment.data && payment.version && payment.header && payment.signature ? payment : undefined;

/** Shows only where the phone can pay in this way. */
export function ApplePay({request, onPayment}: ApplePayProps) {
  const {navigate} = useAppNavigation();
  const isAvailable = useIsWalletAvailable(applePay);
  const {pay, hasFailed} = useWalletPayment({wallet: applePay, request, read: whole, onPayment});
  if (!isAvailable) return null;
  return (
    <>
      <Pressable
        role="button"
        aria-label="Apple Pay"
        onPress={pay}
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
        testID="apple-pay-button"
      >
        <SvgApplePayMark style={styles.mark} />
      </Pressable>
      {hasFailed && (
        <KelvoBanner variation="error" testID="wallet-failure">
          <KelvoText role="alert" variation="body2" color={Colours.ERROR_900} style={styles.bold}>
            {t('order:applePay.bannerTitle')}
          </KelvoText>
          <KelvoText variation="body2" color={Colours.ERROR_900}>
            {`${t('order:applePay.bannerContent')} `}
            <KelvoText
              role="link"
              variation="body2"
              color={Colours.ERROR_900}
              onPress={() => navigate('More', {screen: 'Support'})}
              style={styles.link}
            >
              {t('order:applePay.bannerSupportAction')}
            </KelvoText>
          </KelvoText>
        </KelvoBanner>
      )}
      <OrDivider text={t('order:applePay.or')} />
    </>
  );
}
