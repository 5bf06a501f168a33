import {
  findFreeDeliveries,
  type HealthcareProvider,
  type OrderSummaryRecord,
  PromotionDiscountType,
} from '@kelvo/model';
import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useMemo, useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import type {DropdownItem} from '../../../components/FilterDropdown';
import {isReloadDue} from '../../../state/dates/timeSince';
import {getNavigationFromPath} from '../../../state/navigation/getNavigationFromPath';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useOrders} from '../../../state/orders/OrdersContext';
import {filterPastOrders, OrderTypes} from '../../../state/orders/orderFilters';
import {useUsers} from '../../../state/user/UserContext';
import {UserActionTypes} from '../../../state/user/userReducer';
import {noFilters} from './FilterModal';

/** Those who prescribed what the patient has ordered so far. */
function usePrescribers(pastOrders: OrderSummaryRecord[]): DropdownItem[] {
  const {healthcareProviders} = useStores();
  const [providers, setProviders] = useState<HealthcareProvider[]>([]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: newly loaded orders may come from a new provider
  useEffect(() => {
    healthcareProviders
      .getHealthcareProviders()
      .then(setProviders, error => logFailure('Failed to load the healthcare providers', error));
  }, [healthcareProviders, pastOrders]);

  return useMemo(() => {
    const ids = new Set(pastOrders.map(({healthcareProviderId}) => healthcareProviderId));
    return [...ids].flatMap(id => {
      const provider = providers.find(provider => provider.id === id);
      return provider ? {label: provider.name, value: id, itemKey: `prescriber-field-${id.toLowerCase()}`} : [];
    });
  }, [pastOrders, providers]);
}

/** Keeps the lists fresh, and what belongs to them. */
function useReload(currentTab: OrderTypes) {
  const {userState, getCustomerPromotions, getLinkedAccounts} = useUsers();
  const {ordersState, reloadOrders} = useOrders();
  const isFocused = useIsFocused();
  const hasPromotions = userState.promotions !== undefined;
  const hasLinkedAccounts = userState.linkedAccounts !== undefined;

  const loadPromotions = useEffectEvent(() => {
    getCustomerPromotions().catch(error => logFailure('Failed to load the promotions', error));
  });
  const loadLinkedAccounts = useEffectEvent(() => {
    getLinkedAccounts().catch(error => logFailure('Failed to load the linked accounts', error));
  });
  const reload = useEffectEvent(() => {
    if (!isReloadDue(ordersState.lastUpdated)) return;
    reloadOrders();
    if (ordersState.lastUpdated) loadPromotions();
  });

  useEffect(() => {
    if (!hasPromotions) loadPromotions();
  }, [hasPromotions]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each list tries once more
  useEffect(() => {
    if (!hasLinkedAccounts) loadLinkedAccounts();
  }, [hasLinkedAccounts, currentTab]);

  useEffect(() => {
    if (isFocused) reload();
  }, [isFocused]);
}

/** Opens what waited for the patient to sign in. */
function usePendingPlaces() {
  const {userState, dispatchUsers} = useUsers();
  const {magicLinkPath = '', nhsLoginContext, hasSeenNhsLoginDetailsUpdatedScreen} = userState;
  const {navigate} = useAppNavigation();
  const isFocused = useIsFocused();

  useEffect(() => {
    const place = magicLinkPath.length > 1 ? getNavigationFromPath(magicLinkPath) : undefined;
    if (!place) return;
    // The tabs must stand before anything opens over them.
    const timer = setTimeout(() => {
      navigate(...place);
      dispatchUsers({type: UserActionTypes.UpdateStatus, payload: {magicLinkPath: undefined}});
    });
    return () => clearTimeout(timer);
  }, [magicLinkPath, navigate, dispatchUsers]);

  const hasNews =
    !hasSeenNhsLoginDetailsUpdatedScreen &&
    (nhsLoginContext?.userDataSyncedWithDelegationProvider || nhsLoginContext?.userHasMigratedFromPrimaryCredentials);
  useEffect(() => {
    if (!hasNews || !isFocused) return;
    const timer = setTimeout(() => navigate('General', {screen: 'NhsLoginInfo'}), 500);
    return () => clearTimeout(timer);
  }, [hasNews, isFocused, navigate]);
}

export function useOrdersScreen() {
  const {customer, promotions, customerHasNhsProvider, isPrivate} = useUsers().userState;
  const {pastOrders} = useOrders().ordersState;
  const [currentTab, setCurrentTab] = useState<OrderTypes>(OrderTypes.current);
  const [filters, setFilters] = useState(noFilters);
  const filteredPastOrders = useMemo(() => filterPastOrders(pastOrders, filters), [pastOrders, filters]);

  useReload(currentTab);
  usePendingPlaces();

  return {
    currentTab,
    handleTabPress: setCurrentTab,
    filters,
    applyFilters: setFilters,
    filteredPastOrders,
    hasPastOrders: pastOrders.length > 0,
    prescribers: usePrescribers(pastOrders),
    showRenominatePrompt:
      customer?.nominationConsent === false && customerHasNhsProvider === true && isPrivate === false,
    /** Offered above the orders until it is used up. */
    offerPromotion: promotions?.find(({promotionType}) => promotionType === PromotionDiscountType.FreeNhsPaidDelivery),
    /** Counted on each order that can use it. */
    listPromotion: promotions && findFreeDeliveries(promotions),
  };
}
