import {type OrderCheckoutState, OrderState} from '@kelvo/model';
import {useEffect, useRef, useState} from 'react';
import {type ScrollView, StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {OrderItems} from '../../../components/OrderItems';
import {OrderPatient} from '../../../components/OrderPatient';
import {outOfReach} from '../../../components/outOfReach';
import {Panel} from '../../../components/Panel';
import {SafeView} from '../../../components/SafeView';
import {ThreeDSWebview} from '../../../components/ThreeDSWebview';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useOwnBack} from '../../../state/navigation/useOwnBack';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {deliveryNow} from '../../../state/olderCheckout/deliveryNow';
import {usePayment} from '../../../state/payment/PaymentContext';
import {useBankCheck} from '../../../state/payment/useBankCheck';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {CheckoutStep} from '../CheckoutStep';
import {ConfirmOrderSummary} from './ConfirmOrderSummary';
import {DeliveryAddress} from './DeliveryAddress';
import {DeliveryMethod} from './DeliveryMethod';
import {PaymentInfo} from './PaymentInfo';
import {TermsAndConditions} from './TermsAndConditions';
import {type Consent, useConfirmOrder} from './useConfirmOrder';

const styles = StyleSheet.create({
  body: {padding: 0, backgroundColor: Colours.TEAL_25},
  panels: {gap: Sizing.SM},
  subtitle: {marginTop: Sizing.XS},
  confirm: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM, backgroundColor: Colours.SUCCESS_900},
});

/** The last step: shows all that was chosen, and places the order. */
export function ConfirmOrder() {
  const {checkoutDetails} = useCheckout().checkoutState;
  const {isPaying} = usePayment();
  const scroll = useRef<ScrollView>(null);
  const [consent, setConsent] = useState<Consent>({toTerms: false, toMarketing: false});
  /** How often the patient wanted to place the order without the terms. */
  const [refusals, setRefusals] = useState(0);
  const {confirm, settle, bankPage, leaveBankPage} = useConfirmOrder(consent);

  useOwnBack(isPaying || Boolean(bankPage), () => {
    if (!isPaying) leaveBankPage();
  });

  useEffect(() => {
    if (refusals > 0) scroll.current?.scrollToEnd({animated: true});
  }, [refusals]);

  if (!checkoutDetails) return null;
  const {data, meta} = checkoutDetails;
  if (bankPage && meta.threeDsPaymentInfo) {
    return <BankCheck uri={bankPage} order={checkoutDetails} settle={settle} />;
  }

  function press(order: OrderCheckoutState) {
    if (meta.requireTermsAndConditionsAgreed && !consent.toTerms) setRefusals(refusals + 1);
    else return confirm(order);
  }

  return (
    <CheckoutStep
      progress="90%"
      scrollRef={scroll}
      bodyStyle={styles.body}
      footer={
        <Button.Primary
          title={confirmTitle(data)}
          disabled={isPaying}
          inProgress={isPaying}
          onPress={() => press(checkoutDetails)}
          Icon={Lock}
          containerStyle={styles.confirm}
          testID="confirm-order-confirm-button"
        />
      }
      testID="confirm-order"
    >
      <View {...(isPaying && outOfReach)} style={styles.panels}>
        <Panel>
          <KelvoText role="heading" variation="header1">
            {t('order:checkout.orderSummary.title')}
          </KelvoText>
          <KelvoText variation="title2" style={styles.subtitle}>
            {t('order:checkout.orderSummary.subtitle')}
          </KelvoText>
        </Panel>
        <Choices order={checkoutDetails} />
        <TermsAndConditions
          termsUrl={meta.termsAndConditionsUrl}
          showTerms={meta.requireTermsAndConditionsAgreed ?? false}
          agreedToTerms={consent.toTerms}
          refusals={refusals}
          onAgreedToTermsChange={toTerms => {
            setConsent({...consent, toTerms});
            if (toTerms) setRefusals(0);
          }}
          showMarketing={meta.showMarketingPreferenceOptIn ?? false}
          agreedToMarketing={consent.toMarketing}
          onAgreeToMarketingChange={toMarketing => setConsent({...consent, toMarketing})}
        />
      </View>
    </CheckoutStep>
  );
}

const Lock = () => <Icon name="lock" size={20} color={Colours.WHITE} />;

function confirmTitle({state, totalCost}: OrderCheckoutState['data']): string {
  if (state === OrderState.ReadyToRedeliver) return t('order:checkout.orderSummary.confirmRedelivery');
  if (totalCost?.amount === 0) return t('order:checkout.orderSummary.confirmFreeTitle');
  return t('order:checkout.orderSummary.confirmPaymentTitle', {total: totalCost?.amountText ?? ''});
}

/** Each with the way back to it, but for what can't be changed. */
function Choices({order: {data, meta}}: {order: OrderCheckoutState}) {
  const {checkoutState, discountedRtdDeliveryEnabled} = useCheckout();
  const {selectedDeliveryMethod, freeDeliveriesRemaining, paymentDetails, selectedSavedCard} = checkoutState;
  const {applePayPaymentData, googlePayPaymentData} = checkoutState;
  const {navigate} = useAppNavigation();
  const change = (screen: 'EnterDeliveryAddress' | 'DeliveryMethod' | 'EnterPayment') => () =>
    navigate('Checkout', {screen});
  const deliveryMethod = deliveryNow(data, selectedDeliveryMethod);
  const card = paymentDetails ?? data.savedCards?.cards?.find(({id}) => id === selectedSavedCard?.token);
  return (
    <>
      <OrderPatient name={meta.customer?.fullName} />
      {data.items && <OrderItems items={data.items} titleVariation="title2" />}
      {data.selectedAddress && (
        <DeliveryAddress address={data.selectedAddress} handleChangeAddress={change('EnterDeliveryAddress')} />
      )}
      {deliveryMethod && (
        <DeliveryMethod
          deliveryMethod={deliveryMethod}
          handleChangeDeliveryMethod={change('DeliveryMethod')}
          discountedRtdDeliveryIsEnabled={discountedRtdDeliveryEnabled}
          freeDeliveriesRemaining={freeDeliveriesRemaining}
          prescriberId={data.prescriber?.id}
          orderState={data.state}
        />
      )}
      {/* Without a payment too: an order that was free may cost something by now. */}
      {(card || applePayPaymentData || googlePayPaymentData || data.totalCost?.amount !== 0) && (
        <PaymentInfo
          paymentDetails={card}
          saveCardDetails={Boolean(selectedSavedCard?.saveCardDetails || paymentDetails?.saveCardDetails)}
          applePayDetails={applePayPaymentData}
          googlePayDetails={googlePayPaymentData}
          handleChangePaymentDetails={change('EnterPayment')}
        />
      )}
      {data.summary && data.state !== OrderState.ReadyToRedeliver && (
        <ConfirmOrderSummary summary={data.summary} orderTotal={data.totalCost} />
      )}
    </>
  );
}

interface BankCheckProps {
  uri: string;
  order: OrderCheckoutState;
  settle: ReturnType<typeof useConfirmOrder>['settle'];
}

function BankCheck({uri, order, settle}: BankCheckProps) {
  const {id} = order.data;
  const {pass, refuse} = useBankCheck(id, (payment, refusal) => settle(id, payment, refusal));
  return (
    order.meta.threeDsPaymentInfo && (
      <SafeView testID="threeds-web-view">
        <ThreeDSWebview uri={uri} paymentInfo={order.meta.threeDsPaymentInfo} onSuccess={pass} onFailure={refuse} />
      </SafeView>
    )
  );
}
