import {useDeliveryAddresses} from '../../../state/queries/checkoutQueries';
import {CheckoutContainer} from '../CheckoutContainer';
import {firstLoad} from '../firstLoad';

/** The second step: first the address, then how and when. */
export function DeliveryScreen() {
  const addresses = useDeliveryAddresses();
  return <CheckoutContainer {...firstLoad(addresses)} />;
}
