import {useIsFocused, useRoute} from '@react-navigation/native';
import {type ReactNode, useCallback, useEffect, useEffectEvent, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {EnterCvvModal} from '../../components/cards/EnterCvvModal';
import {FullScreenSpinner} from '../../components/FullScreenSpinner';
import {outOfReach} from '../../components/outOfReach';
import {SafeView} from '../../components/SafeView';
import {SomethingWentWrong} from '../../components/SomethingWentWrong';
import {t} from '../../i18n/i18n';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType, CheckoutV3Step} from '../../state/checkoutV3/checkoutV3Reducer';
import {usePayment} from '../../state/payment/PaymentContext';
import {useOrderCheckoutMetaData, useOrderSummary} from '../../state/queries/checkoutQueries';
import {Sizing} from '../../theme/sizing';
import {CheckoutContainerHeader} from './CheckoutContainerHeader';
import {CheckoutSkeletonLoad} from './CheckoutSkeletonLoad';
import {costText} from './costText';
import {ExitCheckoutModal} from './ExitCheckoutModal';
import {ExpiredTimeslotModal} from './ExpiredTimeslotModal';
import {FooterBar} from './FooterBar';
import {NeedHelpModal} from './NeedHelpModal';
import {OrderSummaryOverlay} from './OrderSummaryOverlay';
import {DeleteSavedCardModal} from './Pay/DeleteSavedCardModal';
import {ScrollToContext} from './ScrollToContext';
import {useCheckoutBack} from './useCheckoutBack';
import {useCheckoutContinue} from './useCheckoutContinue';

interface CheckoutContainerProps {
  children?: ReactNode;
  /** The step waits for its first data. */
  isLoading?: boolean;
  /** Given while the step's data has failed to load. */
  tryAgain?: (() => void) | false;
}

/** The frame of each step: its title, its footer with the way on, the way back, and the sheets over it. */
export function CheckoutContainer({children, isLoading = false, tryAgain}: CheckoutContainerProps) {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {activeStep, selectedPaymentCard, savedCardToDelete} = checkoutState;
  const {isPaying} = usePayment();
  const summary = useOrderSummary();
  const meta = useOrderCheckoutMetaData();
  // The steps stay mounted beneath each other and share what opens a sheet.
  const isFocused = useIsFocused();
  const [isEnteringCvv, setIsEnteringCvv] = useState(false);
  const {onFooterButtonContinue, handlePayWithSavedCard, isSendingAddress} = useCheckoutContinue({
    openCvvModal: () => setIsEnteringCvv(true),
  });
  useCheckoutBack();

  // The browser's forward button leads to a step without telling.
  const step = CheckoutV3Step[useRoute().name as keyof typeof CheckoutV3Step];
  const showStep = useEffectEvent(() => {
    if (activeStep !== step)
      dispatchCheckout({type: CheckoutV3ReducerActionType.setActiveStep, payload: {activeStep: step}});
  });
  useEffect(() => {
    if (isFocused) showStep();
  }, [isFocused]);

  const body = useRef<ScrollView>(null);
  const scrollTo = useCallback((y: number) => body.current?.scrollTo({y: y - Sizing.MD}), []);

  const isPayStep = activeStep === CheckoutV3Step.Pay;
  const unsure = isPayStep ? [summary, meta].filter(({isError}) => isError) : [];
  const retry = tryAgain || (unsure.length > 0 && (() => unsure.forEach(({refetch}) => void refetch())));
  const savedCard = selectedPaymentCard?.savedCard;

  return (
    <SafeView {...(isPaying && outOfReach)}>
      <CheckoutContainerHeader
        title={titleOf(activeStep, summary.data?.totalCost)}
        helpButtonText={t('checkout:navigation.help.title')}
        onHelpButtonPress={() => dispatchCheckout({type: CheckoutV3ReducerActionType.toggleNeedHelpModalVisibility})}
      />
      {retry ? (
        <SomethingWentWrong tryAgainCallback={retry} />
      ) : (
        <View {...(isSendingAddress && outOfReach)} style={styles.content}>
          {isLoading ? (
            <View style={styles.body}>
              {isPayStep ? <FullScreenSpinner /> : <CheckoutSkeletonLoad isLoading step={activeStep} />}
            </View>
          ) : (
            <ScrollView
              ref={body}
              // The delivery options start at their top, however far the addresses were scrolled.
              key={String(checkoutState.shouldDisplayDeliveryOptions)}
              nestedScrollEnabled
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.body}
            >
              <ScrollToContext value={scrollTo}>{children}</ScrollToContext>
            </ScrollView>
          )}
        </View>
      )}
      <FooterBar
        onContinue={onFooterButtonContinue}
        onOrderSummaryPress={() =>
          dispatchCheckout({type: CheckoutV3ReducerActionType.toggleOrderSummaryOverlayVisibility})
        }
      />
      {isFocused && (
        <>
          <NeedHelpModal />
          {savedCard && (
            <EnterCvvModal
              isOpen={isEnteringCvv}
              closeModal={() => setIsEnteringCvv(false)}
              savedCard={savedCard}
              cost={costText(summary.data?.totalCost)}
              handleConfirm={handlePayWithSavedCard}
            />
          )}
          <ExpiredTimeslotModal isOpen={checkoutState.isExpiredTimeslotModalVisible} />
          {savedCardToDelete && <DeleteSavedCardModal />}
          <ExitCheckoutModal />
          <OrderSummaryOverlay onContinue={onFooterButtonContinue} />
        </>
      )}
    </SafeView>
  );
}

function titleOf(step: CheckoutV3Step, totalCost?: number) {
  switch (step) {
    case CheckoutV3Step.ReviewOrder:
      return t('checkout:reviewOrder.title');
    case CheckoutV3Step.Delivery:
      return t('checkout:delivery.title');
    case CheckoutV3Step.Pay:
      return t(totalCost === 0 ? 'checkout:pay.freeOrderTitle' : 'checkout:pay.title');
    default:
      return t('checkout:navigation.header.title');
  }
}

const styles = StyleSheet.create({
  content: {flex: 1},
  body: {flexGrow: 1, padding: Sizing.MD, gap: Sizing.MD},
});
