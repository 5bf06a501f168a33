export {useFeatureFlags} from '../api/FeatureFlagContext';
export {useStores} from '../api/StoresContext';
export {usePostRegistration} from '../screens/PostRegistration/usePostRegistration';
export {useAddressSearch} from '../state/addresses/useAddressSearch';
export {useAsync} from '../state/async/useAsync';
export {useCheckoutCtx} from '../state/checkoutV3/CheckoutV3Context';
export {useError, useFailedRequest} from '../state/error/ErrorContext';
export {useMedication} from '../state/medication/MedicationContext';
export {useFetchRepeats} from '../state/medication/useFetchRepeats';
export {useCheckout} from '../state/olderCheckout/CheckoutContext';
export {useOnboarding} from '../state/onboarding/OnboardingContext';
export {useOrders} from '../state/orders/OrdersContext';
export {useProfile} from '../state/profile/ProfileContext';
export {useLinkedAccounts, usePromotions, useSavedCards} from '../state/queries/accountQueries';
export {
  useDeliveryAddresses,
  useDeliveryOptions,
  useOrderCheckoutItems,
  useOrderCheckoutMetaData,
  useOrderRequestCancellation,
  useOrderSummary,
  useUpdateDeliveryOption,
} from '../state/queries/checkoutQueries';
export {useCustomer} from '../state/queries/useCustomer';
export {usePatientOrder} from '../state/queries/usePatientOrder';
export {useAuth} from '../state/session/AuthContext';
export {useUsers} from '../state/user/UserContext';
export {useDesignSystem} from '../theme/DesignSystem';
export {useDesignTextSizes, useTextScaling} from '../theme/designTextStyles';
