import {FeatureFlags} from '@kelvo/feature-flags';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {TryAgain} from '../../../components/TryAgain';
import {device} from '../../../platform/device';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {CheckoutActionTypes} from '../../../state/olderCheckout/checkoutReducer';
import {toWalletRequest} from '../../../state/payment/toWalletRequest';
import {ApplePay} from './ApplePay';
import {GooglePay} from './GooglePay';

interface WalletsProps {
  /** The card processor's, which Google Pay needs. */
  publicKey?: string;
  /** Given while the key has failed to load and nothing else on the screen offers to load it. */
  tryAgain?: () => void;
  /** Leads on to the order's summary. */
  onChosen(): void;
}

/** The phone's own way to pay, if it has one. */
export function Wallets({publicKey, tryAgain, onChosen}: WalletsProps) {
  const {activeFlags} = useFeatureFlags();
  const {checkoutState, dispatchCheckout} = useCheckout();
  const {items, summary, totalCost} = checkoutState.checkoutDetails?.data ?? {};
  if (!items?.length || !totalCost) return null;

  if (device.platform === 'ios') {
    return (
      <ApplePay
        request={toWalletRequest(summary ?? [], totalCost.amount, publicKey ?? '')}
        onPayment={payload => {
          dispatchCheckout({type: CheckoutActionTypes.SetApplePayDetails, payload});
          onChosen();
        }}
      />
    );
  }
  if (!activeFlags[FeatureFlags.GooglePay]) return null;
  if (!publicKey) return tryAgain ? <TryAgain onPress={tryAgain} /> : null;
  return (
    <GooglePay
      request={toWalletRequest(summary ?? [], totalCost.amount, publicKey)}
      onPayment={payload => {
        dispatchCheckout({type: CheckoutActionTypes.SetGooglePayDetails, payload});
        onChosen();
      }}
    />
  );
}
