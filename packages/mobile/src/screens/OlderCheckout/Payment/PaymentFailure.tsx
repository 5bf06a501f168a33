import {KelvoBanner} from '../../../components/Banner';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {Colours} from '../../../theme/colours';

/** Why the bank has refused the last payment. */
export function PaymentFailure() {
  const {threeDsError} = useCheckout().checkoutState;
  return (
    threeDsError && (
      <KelvoBanner variation="error" testID="payment-failure">
        <KelvoText role="alert" variation="title2" color={Colours.ERROR_900}>
          {t('order:checkout.paymentDetails.paymentFailureInfo', {
            code: threeDsError.errorCode,
            reason: threeDsError.errorMsg,
          })}
        </KelvoText>
      </KelvoBanner>
    )
  );
}
