import {FeatureFlags} from '@kelvo/feature-flags';
import {useIsFocused} from '@react-navigation/native';
import {useQueryClient} from '@tanstack/react-query';
import {useCallback, useEffect, useState} from 'react';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {useStores} from '../../../api/StoresContext';
import {SomethingWentWrong} from '../../../components/SomethingWentWrong';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useOwnBack} from '../../../state/navigation/useOwnBack';
import {isWaitingForPatient} from '../../../state/orders/orderRules';
import {checkoutMetaDataEntry} from '../../../state/queries/checkoutQueries';
import {usePatientOrder} from '../../../state/queries/usePatientOrder';
import {ExistingOrderDetails} from './ExistingOrderDetails';

export interface OrderRoute {
  id: string;
  /** The order has just been placed: asks how that went. */
  shouldShowFeedbackModal?: boolean;
}

/** Whoever goes back from an order comes to the orders, also when a link or a notification had opened it. */
export function OrderDetails({route}: {route: {params: OrderRoute}}) {
  const {id, shouldShowFeedbackModal} = route.params;
  const {navigate} = useAppNavigation();
  const leave = useCallback(() => navigate('Main', {screen: 'OrdersMain'}), [navigate]);
  useOwnBack(true, leave);
  // A notification can turn the same screen to another order, or bring news of this one.
  const [opened, setOpened] = useState({params: route.params, times: 1});
  if (opened.params !== route.params) setOpened({params: route.params, times: opened.times + 1});
  return <Order key={opened.times} id={id} shouldShowFeedbackModal={shouldShowFeedbackModal} leave={leave} />;
}

function Order({id, shouldShowFeedbackModal, leave}: OrderRoute & {leave: () => void}) {
  const {checkout} = useStores();
  const queries = useQueryClient();
  const {dispatchCheckout} = useCheckoutCtx();
  const {activeFlags} = useFeatureFlags();
  const {replace} = useAppNavigation();
  const isFocused = useIsFocused();

  // What the cache holds may be older than the order's payment or cancellation.
  const [isUpToDate, setIsUpToDate] = useState(false);
  const {patientOrder, isPatientOrderLoading, isPatientOrderError, onRetryPatientOrder} = usePatientOrder(id, () => {
    setIsUpToDate(true);
    queries.prefetchQuery(checkoutMetaDataEntry(checkout, id));
  });
  const opensCheckout = Boolean(activeFlags[FeatureFlags.CheckoutV3]) && isWaitingForPatient(patientOrder?.state);

  const isReady = isUpToDate && isFocused;
  useEffect(() => {
    if (isReady) dispatchCheckout({type: CheckoutV3ReducerActionType.setOrderId, payload: {orderId: id}});
  }, [isReady, id, dispatchCheckout]);
  useEffect(() => {
    if (isReady && opensCheckout) replace('CheckoutV3', {screen: 'ReviewOrder'});
  }, [isReady, opensCheckout, replace]);

  const retry = useAsync(
    useCallback(() => onRetryPatientOrder(), [onRetryPatientOrder]),
    false,
  );
  const isRetrying = retry.status === AsyncCallStatus.pending;

  if (isPatientOrderError && !isRetrying) {
    const hasRetried = retry.status !== AsyncCallStatus.idle;
    return <SomethingWentWrong tryAgainCallback={hasRetried ? leave : retry.execute} onBackButtonPress={leave} />;
  }
  const isWaiting = isPatientOrderLoading || isRetrying || opensCheckout;
  return <ExistingOrderDetails {...{id, isWaiting, shouldShowFeedbackModal, leave}} />;
}
