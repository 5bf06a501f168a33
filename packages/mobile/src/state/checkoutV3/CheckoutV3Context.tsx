import {createContext, type PropsWithChildren, useContext, useMemo} from 'react';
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

export function useCheckoutCtx(): CheckoutV3Value {
  const found = useContext(CheckoutV3Context);
  if (!found) throw new Error('Checkout context not initialised at root');
  return found;
}
