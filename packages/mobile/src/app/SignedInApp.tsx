import {useState} from 'react';
import {CheckoutV3Provider} from '../state/checkoutV3/CheckoutV3Context';
import {MedicationProvider} from '../state/medication/MedicationContext';
import {OrdersProvider} from '../state/orders/OrdersContext';
import {PaymentProvider} from '../state/payment/PaymentContext';
import {ProfileProvider} from '../state/profile/ProfileContext';
import {createSignedInStack} from './SignedInStack';
import type {SignedInStart} from './signedInStart';

/** The signed-in screens and what they share. Made afresh at each sign-in. */
export function SignedInApp({start}: {start: SignedInStart}) {
  const {orders, medication, profile, initialGeneralStackRoute} = start;
  const [Stack] = useState(() => createSignedInStack(initialGeneralStackRoute).getComponent());
  return (
    <OrdersProvider initialValue={orders}>
      <MedicationProvider initialValue={medication}>
        <ProfileProvider initialValue={profile}>
          <CheckoutV3Provider>
            <PaymentProvider>
              <Stack initialRouteName={initialGeneralStackRoute ? 'General' : 'Main'} />
            </PaymentProvider>
          </CheckoutV3Provider>
        </ProfileProvider>
      </MedicationProvider>
    </OrdersProvider>
  );
}
