import type {GooglePayPaymentData} from '@kelvo/model';
import {KelvoBanner} from '../../../components/Banner';
import {KelvoText} from '../../../components/KelvoText';
import {GooglePayButton} from '../../../components/wallets/GooglePayButton';
import {t} from '../../../i18n/i18n';
import {googlePay} from '../../../platform/googlePay';
import type {WalletRequest} from '../../../platform/wallet';
import {useIsWalletAvailable} from '../../../state/payment/useIsWalletAvailable';
import {Colours} from '../../../theme/colours';
import {OrDivider} from './OrDivider';
import {useWalletPayment} from './useWalletPayment';

interface GooglePayProps {
  request: WalletRequest;
  onPayment(payment: GooglePayPaymentData): void;
}

/** The parts of the wallet's token, which the pharmacy takes one by one. */
function partsOf({rawToken = ''}: GooglePayPaymentData): GooglePayPaymentData | undefined {
  const token = JSON.parse(rawToken);
  const isWhole = ['signature', 'protocolVersion', 'signedMessage'].every(part => Object.hasOwn(token, part));
  return isWhole ? token : undefined;
}

/** Shows only where the phone can pay in this way. */
export function GooglePay({request, onPayment}: GooglePayProps) {
  const isAvailable = useIsWalletAvailable(googlePay);
  const {pay, hasFailed} = useWalletPayment({wallet: googlePay, request, read: partsOf, onPayment});
  if (!isAvailable) return null;
  return (
    <>
      <GooglePayButton onPress={pay} />
      <OrDivider text={t('order:googlePay.or')} />
      {hasFailed && (
        <KelvoBanner variation="error" testID="wallet-failure">
          <KelvoText role="alert" variation="title1" color={Colours.ERROR_900}>
            {t('order:googlePay.errorBanner.title')}
          </KelvoText>
          <KelvoText variation="body2" color={Colours.ERROR_900}>
            {t('order:googlePay.errorBanner.subtitle')}
          </KelvoText>
        </KelvoBanner>
      )}
    </>
  );
}
