import {type CustomerPromotion, findFreeDeliveries} from '@kelvo/model';
import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {useAsync} from '../../../state/async/useAsync';
import {useUsers} from '../../../state/user/UserContext';
import {getDeliveryDetails} from './deliveryDates';

/** What the details of an order show. They are loaded afresh each time that the patient looks at them. */
export function useOrderDetails(orderId: string, isKnown: boolean) {
  const {orders} = useStores();
  const load = useCallback(() => orders.getCheckoutState(orderId), [orders, orderId]);
  const {value, status, execute} = useAsync(load, false);

  const fetchOrderDetails = useCallback(() => void execute(), [execute]);
  useFocusEffect(
    useCallback(() => {
      if (isKnown) fetchOrderDetails();
    }, [isKnown, fetchOrderDetails]),
  );

  return {
    orderCheckoutData: value?.data,
    orderCheckoutMeta: value?.meta,
    autoOrderingStatus: Boolean(value?.meta.customer?.autoOrderingStatus),
    deliveryDetails: getDeliveryDetails(value?.data.deliveryAttempts?.at(-1)),
    status,
    fetchOrderDetails,
    freeDeliveryPromotion: useFreeDeliveryPromotion(),
  };
}

/** The one that the details opened with: an order that has just used it up still says so. */
function useFreeDeliveryPromotion(): CustomerPromotion | undefined {
  const {userState, getCustomerPromotions} = useUsers();
  const {promotions} = userState;
  const [held, hold] = useState<CustomerPromotion>();

  useEffect(() => {
    if (promotions) {
      hold(current => current ?? findFreeDeliveries(promotions));
    } else {
      getCustomerPromotions().catch(error => logFailure('Failed to load the promotions', error));
    }
  }, [promotions, getCustomerPromotions]);
  return held;
}
