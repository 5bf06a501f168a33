import {createContext, type PropsWithChildren, useMemo} from 'react';
import {useProvided} from '../../api/useProvided';
import {useSessionReducer} from '../session/session';
import {type CheckoutV3Action, type CheckoutV3State, checkoutV3Reducer, newCheckout} from './checkoutV3Reducer';

interface CheckoutV3Value {
  checkoutState: CheckoutV3State;
  dispatchCheckout(action: CheckoutV3Action): void;
}

export const CheckoutV3Context = createContext<CheckoutV3Value>({
  checkoutState: newCheckout,
  dispatchCheckout() {},
});

export function CheckoutV3Provider({children, initialValue}: PropsWithChildren<{initialValue?: CheckoutV3State}>) {
  const [checkoutState, dispatchCheckout] = useSessionReducer(checkoutV3Reducer, newCheckout, initialValue);
  const value = useMemo(() => ({checkoutState, dispatchCheckout}), [checkoutState, dispatchCheckout]);
  return <CheckoutV3Context value={value}>{children}</CheckoutV3Context>;
}

export const useCheckoutCtx = () => useProvided(CheckoutV3Context, 'Checkout');
