import type {CheckoutOrderSummary, SetDeliveryAddressRequest} from '@kelvo/model';
import {useMutation, useQueryClient} from '@tanstack/react-query';
import type {CheckoutStore} from '../../api/checkoutStore';
import {useStores} from '../../api/StoresContext';
import {showToast} from '../../platform/toast';
import {withinSeconds} from '../async/withinSeconds';
import {useCheckoutCtx} from '../checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../checkoutV3/checkoutV3Reducer';
import {useAppNavigation} from '../navigation/navigation';
import {useOrders} from '../orders/OrdersContext';
import {unlessOver} from '../session/session';
import {entry, ServerStateQueryKeys, useServerState} from './serverState';

const summaryKey = ServerStateQueryKeys.CheckoutOrderSummary;
const deliveryOptionsKey = ServerStateQueryKeys.CheckoutDeliveryOptions;

/** What the pharmacy knows of the order in the checkout. Without an order it is `none`, and nobody is asked. */
function useOrderEntry<Answer>(
  key: string,
  fetch: (checkout: CheckoutStore, order: {orderId: string}) => Promise<Answer>,
  none?: Answer,
) {
  const {checkout} = useStores();
  const {orderId} = useCheckoutCtx().checkoutState;
  return useServerState(entry([key, orderId], async () => (orderId ? fetch(checkout, {orderId}) : none)));
}

export const useOrderCheckoutItems = () =>
  useOrderEntry(ServerStateQueryKeys.CheckoutOrderReviewItems, (checkout, order) => checkout.getReviewItems(order), []);

/** Also for whoever fetches it before the checkout opens: `queryClient.prefetchQuery(checkoutMetaDataEntry(...))`. */
export const checkoutMetaDataEntry = (checkout: CheckoutStore, orderId?: string) =>
  entry([ServerStateQueryKeys.CheckoutMeta, orderId], async () =>
    orderId ? checkout.getMetaData({orderId}) : undefined,
  );

export function useOrderCheckoutMetaData() {
  const {checkout} = useStores();
  const {orderId} = useCheckoutCtx().checkoutState;
  return useServerState(checkoutMetaDataEntry(checkout, orderId));
}

export const useOrderSummary = () =>
  useOrderEntry<Partial<CheckoutOrderSummary>>(summaryKey, (checkout, order) => checkout.getSummary(order), {});

export const useDeliveryOptions = () =>
  useOrderEntry(deliveryOptionsKey, (checkout, order) => checkout.getDeliveryOptions(order));

export function useDeliveryAddresses() {
  const {checkout} = useStores();
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {isFocused} = useAppNavigation();
  const queries = useQueryClient();
  const addresses = useOrderEntry(ServerStateQueryKeys.CheckoutDeliveryAddresses, (checkout, order) =>
    checkout.getDeliveryAddresses(order),
  );

  const {mutateAsync, isPending} = useMutation({
    async mutationFn(setDeliveryAddressRequest: SetDeliveryAddressRequest) {
      const {orderId} = checkoutState;
      if (!orderId) throw new Error('Cannot confirm selected delivery address. Order ID is undefined.');
      return checkout.setSelectedDeliveryAddress({orderId, setDeliveryAddressRequest});
    },
    // The order may go there now, even if the answer was lost.
    onSettled(_answer, error) {
      queries.invalidateQueries({queryKey: [summaryKey]});
      // Another address has other deliveries: those of the old one are offered no more, whatever becomes of the next answer.
      queries.removeQueries({queryKey: [deliveryOptionsKey]});
      // Whoever has left the step may have begun another checkout, which has no address yet.
      if (error || !isFocused()) return;
      dispatchCheckout({
        type: CheckoutV3ReducerActionType.setShouldDisplayDeliveryOptions,
        payload: {shouldDisplayDeliveryOptions: true},
      });
    },
  });
  return {...addresses, updateSelectedDeliveryAddress: mutateAsync, isSetDeliveryAddressLoading: isPending};
}

interface DeliveryChoice {
  deliveryOptionId: string;
  timeslotId?: string;
  deliveryInstructions?: string;
}

/** The patient is told of a failure, unless `onError` yields true: it has shown them how the order stands. */
export function useUpdateDeliveryOption(onSuccess?: () => void, onError?: (error: Error) => unknown) {
  const {checkout} = useStores();
  const {orderId} = useCheckoutCtx().checkoutState;
  const queries = useQueryClient();

  const {mutate, mutateAsync, isPending} = useMutation({
    async mutationFn(choice: DeliveryChoice) {
      if (!orderId) throw new Error('Cannot confirm delivery option. Order ID is undefined.');
      return checkout.confirmDeliveryOption({orderId, ...choice});
    },
    // The next step shows the new total, so it waits for that. Where it fails or takes long, the old one is forgotten
    // instead: nobody pays by it, and the next step loads the new one.
    async onSuccess() {
      const summary = {queryKey: [summaryKey, orderId]};
      const loading = queries.invalidateQueries(summary, {throwOnError: true});
      await unlessOver(withinSeconds(10, loading)).catch(() => void queries.resetQueries(summary));
      queries.invalidateQueries({queryKey: [deliveryOptionsKey, orderId]});
      onSuccess?.();
    },
    async onError(error) {
      queries.invalidateQueries({queryKey: [deliveryOptionsKey]});
      if ((await onError?.(error)) === true) return;
      showToast({type: 'warning', text1: 'Error confirming delivery option. Please try again.'});
    },
  });
  return {mutate, mutateAsync, isLoading: isPending};
}

/** `hasTakenEffect` is asked after a failure: an answer that was lost looks like one. */
export function useOrderRequestCancellation(
  onSuccess?: () => void,
  hasTakenEffect?: (error: unknown) => Promise<boolean>,
) {
  const {checkout} = useStores();
  const {fetchOrders} = useOrders();
  const {navigate, isFocused} = useAppNavigation();
  const queries = useQueryClient();

  const {mutateAsync, isPending} = useMutation({
    mutationFn: (request: Parameters<CheckoutStore['requestCancellation']>[0]) =>
      checkout.requestCancellation(request).catch(async error => {
        if (!(await hasTakenEffect?.(error))) throw error;
      }),
    onSuccess(_answer, {orderId}) {
      fetchOrders();
      // As it is remembered, its details would open the checkout again.
      void queries.resetQueries({queryKey: [ServerStateQueryKeys.PatientOrder, orderId]});
      onSuccess?.();
      // Whoever has gone on meanwhile stays where they are.
      if (isFocused()) navigate('Main', {screen: 'OrdersMain'});
    },
    onError: () => showToast({type: 'error', text1: "Cancellation couldn't be requested. Please try again"}),
  });
  return {
    requestCancellation: (request: Parameters<typeof mutateAsync>[0]) =>
      mutateAsync(request).then(
        () => undefined,
        () => undefined,
      ),
    isRequestCancellationLoading: isPending,
  };
}
