import type {CheckoutMetaData, CheckoutOrderSummary} from '@kelvo/model';
import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {SkeletonLoad} from '../../../components/SkeletonLoad';
import {TryAgain} from '../../../components/TryAgain';
import {CrossPlatformPayHandler} from '../../../components/wallets/CrossPlatformPayHandler';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {usePayment} from '../../../state/payment/PaymentContext';
import {usePaymentFailure} from '../../../state/payment/usePaymentFailure';
import {useSavedCards} from '../../../state/queries/accountQueries';
import {useOrderCheckoutItems, useOrderCheckoutMetaData, useOrderSummary} from '../../../state/queries/checkoutQueries';
import {useCustomer} from '../../../state/queries/useCustomer';
import {usePatientOrder} from '../../../state/queries/usePatientOrder';
import {CheckoutContainer} from '../CheckoutContainer';
import {costText} from '../costText';
import {firstLoad} from '../firstLoad';
import {useLinkedPatient} from '../useLinkedPatient';
import {BankCheck} from './BankCheck';
import {EnterNewCardModal} from './EnterNewCardModal';
import {MarketingConsent} from './MarketingConsent';
import {OrderCostBreakdown} from './OrderCostBreakdown';
import {OrderSummary} from './OrderSummary';
import {PaymentFailureBanner} from './PaymentFailureBanner';
import {SavedCards} from './SavedCards';
import {UseDifferentCard} from './UseDifferentCard';

const styles = StyleSheet.create({
  card: {height: 72},
});

/**
 * Of the order that is being paid for: the step of another one may still lie beneath, and the two share their state. It is
 * the one that showed when the payment began; the patient may be elsewhere by the time the bank asks.
 */
function useBankPage(): string | undefined {
  const {webviewUri} = useCheckoutCtx().checkoutState;
  const {isPaying} = usePayment();
  const isFocused = useIsFocused();
  const [payment, setPayment] = useState({isPaying, isOwn: false});
  const [page, setPage] = useState<{uri?: string; isOwn: boolean}>({isOwn: false});
  if (payment.isPaying !== isPaying) setPayment({isPaying, isOwn: isPaying && isFocused});
  if (page.uri !== webviewUri) setPage({uri: webviewUri, isOwn: payment.isOwn});
  return page.isOwn ? page.uri : undefined;
}

/** The last step. While the card's issuer checks the payment, its page takes the place of all. */
export function PayOrderScreen() {
  const {dispatchCheckout} = useCheckoutCtx();
  const bankPage = useBankPage();
  const items = useOrderCheckoutItems();
  const meta = useOrderCheckoutMetaData();
  const summary = useOrderSummary();
  const customer = useCustomer();
  const linkedPatient = useLinkedPatient();
  const {isPatientOrderLoading} = usePatientOrder();
  const [paymentFailure, setPaymentFailure] = usePaymentFailure<string>();

  useEffect(
    () => () => dispatchCheckout({type: CheckoutV3ReducerActionType.setWebviewUri, payload: {webviewUri: undefined}}),
    [dispatchCheckout],
  );

  if (bankPage && meta.data?.threeDsPaymentInfo) {
    return <BankCheck uri={bankPage} paymentInfo={meta.data.threeDsPaymentInfo} onFailure={setPaymentFailure} />;
  }

  const {costSummary, items: numberOfItems, itemCost, totalCost} = summary.data ?? {};
  const {isLoading, tryAgain} = firstLoad(items, summary, meta);
  return (
    <CheckoutContainer isLoading={isLoading || isPatientOrderLoading} tryAgain={tryAgain}>
      <KelvoText variation="T2">{t('checkout:pay.subtitle')}</KelvoText>
      {items.data && summary.data && (
        <OrderSummary
          exemptionCode={customer.data?.exemptionCode}
          items={items.data}
          summary={summary.data}
          linkedAccountInfo={linkedPatient}
        />
      )}
      <KelvoText variation="T2">{t('checkout:pay.costSummary.title')}</KelvoText>
      {costSummary && numberOfItems && meta.data && (
        <OrderCostBreakdown
          summary={costSummary}
          totalCost={costText(totalCost)}
          itemCost={costText(itemCost)}
          numberOfItems={numberOfItems}
          healthcareProvider={meta.data.healthcareProvider}
        />
      )}
      {meta.data?.shouldShowMarketingPreference && <MarketingConsent />}
      {totalCost !== 0 && <WaysToPay summary={summary.data} meta={meta.data} paymentFailure={paymentFailure} />}
    </CheckoutContainer>
  );
}

interface WaysToPayProps {
  summary?: Partial<CheckoutOrderSummary>;
  meta?: CheckoutMetaData;
  paymentFailure?: string;
}

function WaysToPay({summary, meta, paymentFailure}: WaysToPayProps) {
  const savedCards = useSavedCards();
  const [isEnteringCard, setIsEnteringCard] = useState(false);
  const paymentKey = meta?.payment?.preferredPaymentProcessorKey;
  return (
    <>
      <KelvoText variation="T2">{t('checkout:pay.payment.title')}</KelvoText>
      {paymentFailure && <PaymentFailureBanner message={paymentFailure} />}
      {summary && paymentKey && (
        <CrossPlatformPayHandler
          orderSummary={summary}
          gatewayMerchantId={paymentKey}
          isTsAndCsRequired={meta.isTermsAndConditionsAgreementRequired}
        />
      )}
      <SavedCards savedCards={savedCards.data} />
      {savedCards.isLoading && <SkeletonLoad style={styles.card} />}
      {savedCards.isError && !savedCards.data && <TryAgain onPress={savedCards.refetch} />}
      <UseDifferentCard onPress={() => setIsEnteringCard(true)} />
      <EnterNewCardModal isOpen={isEnteringCard} closeModal={() => setIsEnteringCard(false)} />
    </>
  );
}
