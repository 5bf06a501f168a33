import type {OrderSummaryRecord} from '@kelvo/model';

export const OrdersActionType = {
  SET: 'SET',
  SET_UPDATE_STATUS: 'SET_UPDATE_STATUS',
} as const;
export type OrdersActionType = (typeof OrdersActionType)[keyof typeof OrdersActionType];

export interface OrderLists {
  /** The newest first. */
  currentOrders: OrderSummaryRecord[];
  /** The latest change first. */
  pastOrders: OrderSummaryRecord[];
}

export interface OrdersState extends OrderLists {
  isUpdating: boolean;
  /** The last load failed; the lists are as they were. */
  hasFailed?: boolean;
  /** When the lists were last loaded, as ISO 8601 text. */
  lastUpdated?: string;
}

export const noOrders: OrdersState = {currentOrders: [], pastOrders: [], isUpdating: false};

export type OrdersAction =
  | {type: 'SET'; payload: OrderLists}
  | {type: 'SET_UPDATE_STATUS'; payload: Pick<OrdersState, 'isUpdating' | 'hasFailed'>};

export function ordersReducer(state: OrdersState, action: OrdersAction): OrdersState {
  switch (action.type) {
    case OrdersActionType.SET: {
      const {currentOrders, pastOrders} = action.payload;
      return {currentOrders, pastOrders, isUpdating: false, lastUpdated: new Date().toISOString()};
    }
    case OrdersActionType.SET_UPDATE_STATUS:
      return {...state, hasFailed: false, ...action.payload};
    default:
      return state;
  }
}
