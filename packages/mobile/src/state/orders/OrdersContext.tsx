import {createContext, type PropsWithChildren, useCallback, useMemo} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {useProvided} from '../../api/useProvided';
import {t} from '../../i18n/i18n';
import {hideToast, showToast} from '../../platform/toast';
import {useSession, useSessionReducer} from '../session/session';
import {loadOrders} from './loadOrders';
import {noOrders, type OrdersAction, OrdersActionType, type OrdersState, ordersReducer} from './ordersReducer';

interface OrdersValue {
  ordersState: OrdersState;
  dispatchOrders(action: OrdersAction): void;
  /** Never fails: the patient is told, and keeps the lists as they were. */
  fetchOrders(): Promise<void>;
}

export const OrdersContext = createContext<OrdersValue>({
  ordersState: noOrders,
  dispatchOrders() {},
  async fetchOrders() {},
});

export function OrdersProvider({children, initialValue}: PropsWithChildren<{initialValue?: OrdersState}>) {
  const {orders} = useStores();
  const session = useSession();
  const [ordersState, dispatchOrders] = useSessionReducer(ordersReducer, noOrders, initialValue);

  const fetchOrders = useCallback(async () => {
    dispatchOrders({type: OrdersActionType.SET_UPDATE_STATUS, payload: {isUpdating: true}});
    try {
      const lists = await loadOrders(orders);
      hideToast();
      dispatchOrders({type: OrdersActionType.SET, payload: lists});
    } catch (error) {
      logFailure('Failed to load orders', error);
      // A refusal that has just signed the patient out.
      if (session.isOver) return;
      dispatchOrders({type: OrdersActionType.SET_UPDATE_STATUS, payload: {isUpdating: false, hasFailed: true}});
      showToast({type: 'warning', text1: t('order:orders.loadingError'), autoHide: false});
    }
  }, [orders, session, dispatchOrders]);

  const value = useMemo(() => ({ordersState, dispatchOrders, fetchOrders}), [ordersState, dispatchOrders, fetchOrders]);
  return <OrdersContext value={value}>{children}</OrdersContext>;
}

export const useOrders = () => useProvided(OrdersContext, 'Orders');
