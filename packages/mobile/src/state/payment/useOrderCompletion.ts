import {useQueryClient} from '@tanstack/react-query';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {feedbackModalToBeShown} from '../dates/timeSince';
import {useOrders} from '../orders/OrdersContext';
import {ServerStateQueryKeys} from '../queries/serverState';
import {useUsers} from '../user/UserContext';

/** What changes for the patient besides the screen once an order is placed. */
export function useOrderCompletion() {
  const {customers} = useStores();
  const queries = useQueryClient();
  const {userState, changeCustomer, getCustomerPromotions} = useUsers();
  const {ordersState, fetchOrders} = useOrders();

  /**
   * An order that has changed shows afresh: its details would else open the checkout again. Completes once the lists have
   * been loaded, and never fails.
   */
  function forgetOrder(orderId: string): Promise<void> {
    void queries.resetQueries({queryKey: [ServerStateQueryKeys.PatientOrder, orderId]});
    return fetchOrders();
  }

  async function noteFeedbackAsked() {
    try {
      await changeCustomer(() => customers.updateFeedbackLastSeenTimestamp(), ['feedbackModalLastSeen']);
    } catch (error) {
      logFailure('Could not note that feedback was asked for', error);
    }
  }

  /** Tells whether the patient, who has ordered before, is to be asked for feedback now. */
  function completeOrder(orderId: string, mayAskForFeedback = true): {shouldShowFeedbackModal: boolean} {
    void forgetOrder(orderId);
    getCustomerPromotions().catch(error => logFailure('Could not load the promotions', error));
    const lastSeen = userState.customer?.feedbackModalLastSeen;
    const isFeedbackDue = !lastSeen || feedbackModalToBeShown({date: lastSeen});
    const shouldShowFeedbackModal = mayAskForFeedback && isFeedbackDue && ordersState.pastOrders.length > 0;
    // Who has paid doesn't wait for it.
    if (shouldShowFeedbackModal) void noteFeedbackAsked();
    return {shouldShowFeedbackModal};
  }

  return {completeOrder, forgetOrder};
}
