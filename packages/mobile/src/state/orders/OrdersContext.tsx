import {createContext, type PropsWithChildren, useCallback, useMemo, useState} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {useProvided} from '../../api/useProvided';
import {t} from '../../i18n/i18n';
import {hideToast, showToast} from '../../platform/toast';
import {NewestAnswer} from '../async/newestAnswer';
import {useSessionReducer} from '../session/session';
import {loadOrders} from './loadOrders';
import {
  noOrders,
  type OrderLists,
  type OrdersAction,
  OrdersActionType,
  type OrdersState,
  ordersReducer,
} from './ordersReducer';

interface OrdersValue {
  ordersState: OrdersState;
  dispatchOrders(action: OrdersAction): void;
  /** Never fails: the patient is told, and keeps the lists as they were. */
  reloadOrders(): Promise<void>;
  /** The same once an order has changed: lists that were asked for before would bring it back as it was. */
  fetchOrders(): Promise<void>;
}

export const OrdersContext = createContext<OrdersValue>({
  ordersState: noOrders,
  dispatchOrders() {},
  async reloadOrders() {},
  async fetchOrders() {},
});

export function OrdersProvider({children, initialValue}: PropsWithChildren<{initialValue?: OrdersState}>) {
  const {orders} = useStores();
  const [ordersState, dispatchOrders] = useSessionReducer(ordersReducer, noOrders, initialValue);
  const [newest] = useState(() => new NewestAnswer<OrderLists>());

  const reloadOrders = useCallback(async () => {
    dispatchOrders({type: OrdersActionType.SET_UPDATE_STATUS, payload: {isUpdating: true}});
    try {
      const lists = await newest.load(() => loadOrders(orders));
      if (!lists) return;
      hideToast();
      dispatchOrders({type: OrdersActionType.SET, payload: lists});
    } catch (error) {
      logFailure('Failed to load orders', error);
      dispatchOrders({type: OrdersActionType.SET_UPDATE_STATUS, payload: {isUpdating: false, hasFailed: true}});
      showToast({type: 'warning', text1: t('order:orders.loadingError'), autoHide: false});
    }
  }, [orders, newest, dispatchOrders]);

  const fetchOrders = useCallback(() => {
    newest.noteChange();
    return reloadOrders();
  }, [newest, reloadOrders]);

  const value = useMemo(
    () => ({ordersState, dispatchOrders, reloadOrders, fetchOrders}),
    [ordersState, dispatchOrders, reloadOrders, fetchOrders],
  );
  return <OrdersContext value={value}>{children}</OrdersContext>;
}

export const useOrders = () => useProvided(OrdersContext, 'Orders');
