import type {Customer} from '@kelvo/model';
import type {AllStores} from '../api/StoresContext';
import {loadOrders} from '../state/orders/loadOrders';

/** The patient's own data that the first signed-in screens show. */
export async function loadSignedInData({gp: gpId}: Customer, stores: AllStores) {
  const [lists, gp, repeatMedication] = await Promise.all([
    loadOrders(stores.orders),
    gpId ? stores.gp.get(gpId) : undefined,
    stores.customerRepeats.list(),
  ]);
  return {
    orders: {...lists, isUpdating: false, lastUpdated: new Date().toISOString()},
    profile: {gp},
    medication: {repeatMedication, shouldShowEmptyState: false},
  };
}
