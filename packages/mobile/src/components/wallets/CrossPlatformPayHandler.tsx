import {type CheckoutOrderSummary, PaymentProcessor, PaymentWalletType} from '@kelvo/model';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {logFailure} from '../../api/logFailure';
import type {WalletTokenConversionResult} from '../../api/orderStore';
import {useStores} from '../../api/StoresContext';
import SvgApplePayMark from '../../assets/illustrations/SvgApplePayMark';
import SvgGooglePayMark from '../../assets/illustrations/SvgGooglePayMark';
import {t} from '../../i18n/i18n';
import {applePay} from '../../platform/applePay';
import {device} from '../../platform/device';
import {googlePay} from '../../platform/googlePay';
import type {WalletRequest} from '../../platform/wallet';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {type Confirmation, useOrderConfirmation} from '../../state/checkoutV3/useOrderConfirmation';
import {usePayment} from '../../state/payment/PaymentContext';
import {toWalletRequest} from '../../state/payment/toWalletRequest';
import {useIsWalletAvailable} from '../../state/payment/useIsWalletAvailable';
import {usePaymentFailure} from '../../state/payment/usePaymentFailure';
import {currentSession} from '../../state/session/session';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {KelvoBanner} from '../Banner';
import {KelvoText} from '../KelvoText';

interface CrossPlatformPayHandlerProps {
  /** The card processor's public key. */
  gatewayMerchantId: string;
  orderSummary: Partial<CheckoutOrderSummary>;
  /** The terms of who prescribed come first. */
  isTsAndCsRequired?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Pays for the order in the checkout with the phone's own wallet. */
export function CrossPlatformPayHandler({
  gatewayMerchantId,
  orderSummary,
  isTsAndCsRequired = false,
  style,
}: CrossPlatformPayHandlerProps) {
  const {orderId, isTermsConditionsSelected} = useCheckoutCtx().checkoutState;
  const {payOnce, isPaying} = usePayment();
  const {sendConfirmation, settle} = useOrderConfirmation();
  const {name, Mark, wallet, askForToken} = useWallet();
  const isAvailable = useIsWalletAvailable(wallet);
  const [hasFailed, setHasFailed] = usePaymentFailure<boolean>();

  const {costSummary, totalCost} = orderSummary;
  if (!isAvailable || !orderId || !costSummary || !totalCost) return null;

  const request = toWalletRequest(costSummary, totalCost, gatewayMerchantId);

  function pay(orderId: string) {
    const session = currentSession();
    let payment: Awaited<ReturnType<typeof askForToken>>;
    let card: WalletTokenConversionResult | undefined;
    return payOnce<Confirmation | undefined>({
      orderId,
      async prepare() {
        payment = await askForToken(request);
        if (session.isOver) await payment?.complete('fail');
        else card = await payment?.convert();
      },
      async request() {
        if (!card) return undefined;
        const {token, type} = card;
        const walletType = type === 'applepay' ? PaymentWalletType.ApplePay : PaymentWalletType.GooglePay;
        return sendConfirmation({
          orderId,
          paymentInfo: {token, processor: PaymentProcessor.CheckoutDotCom, walletType},
        });
      },
      async follow(outcome) {
        const isAnswered = outcome.outcome === 'answered';
        // Whatever becomes of the wallet's sheet, who has paid sees the order.
        await payment
          ?.complete(isAnswered || outcome.outcome === 'paid' ? 'success' : 'fail')
          .catch(error => logFailure('Could not close the wallet', error));
        // The patient has closed the wallet's sheet.
        if (isAnswered && !outcome.answer) return;
        settle(orderId, outcome, () => setHasFailed(true));
      },
    });
  }

  const isDisabled = isPaying || (isTsAndCsRequired && !isTermsConditionsSelected);
  return (
    <View style={styles.block}>
      {hasFailed && (
        <KelvoBanner variation="error" testID="wallet-failure">
          <KelvoText role="alert" variation="T3" color={Colours.ERROR_900}>
            {t('checkout:pay.nativeWallets.errorMsg')}
          </KelvoText>
        </KelvoBanner>
      )}
      <Pressable
        role="button"
        disabled={isDisabled}
        onPress={() => pay(orderId)}
        style={({pressed}) => [styles.row, pressed && styles.pressed, isDisabled && styles.disabled, style]}
        testID="wallet-row"
      >
        <Mark style={styles.mark} />
        <KelvoText variation="B2">{name}</KelvoText>
      </Pressable>
    </View>
  );
}

/** The phone's wallet, and how the pharmacy turns what it gives into a card's token. */
function useWallet() {
  const {orders} = useStores();
  return device.platform === 'ios'
    ? {
        name: 'Apple Pay',
        Mark: SvgApplePayMark,
        wallet: applePay,
        async askForToken(request: WalletRequest) {
          const payment = await applePay.pay(request);
          return payment && {...payment, convert: () => orders.convertApplePayToToken(payment.data)};
        },
      }
    : {
        name: 'Google Pay',
        Mark: SvgGooglePayMark,
        wallet: googlePay,
        async askForToken(request: WalletRequest) {
          const payment = await googlePay.pay(request);
          return payment && {...payment, convert: () => orders.convertGooglePayToToken(payment.data)};
        },
      };
}

const styles = StyleSheet.create({
  block: {gap: Sizing.SM},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    padding: Sizing.MD,
    borderWidth: 1,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.XS,
  },
  pressed: {opacity: 0.8},
  disabled: {opacity: 0.5},
  mark: {width: 30},
});
