export {knownFlagValueTypes} from '../api/activeFlags';
export {AsyncCallStatus} from '../state/async/useAsync';
export {
  CheckoutV3ReducerActionType,
  CheckoutV3Step,
  ExitCheckoutScreen,
  NUM_OF_CHECKOUT_STEPS,
} from '../state/checkoutV3/checkoutV3Reducer';
export {ErrorContextActionTypes} from '../state/error/errorReducer';
export {CustomFirebaseEvents} from '../state/feedback/customFirebaseEvents';
export {
  changePasswordModel,
  setGuestPasswordModel,
  setPasswordModel,
  validateChangePassword,
  validateSetPasswordForm,
  validateSetPasswordGuest,
} from '../state/forms/passwordForms';
export {
  registerUserRequestModel,
  validateContactNumber,
  validateDob,
  validateEnterNames,
  validateNhsNumber,
  validateNhsNumberRequired,
  validateRegisterAddress,
  validateRegisterForm,
  validateRegisterNomination,
  validateRegisterUserRequest,
} from '../state/forms/registrationForms';
export {SetPasswordVariation} from '../state/forms/setPasswordVariation';
export {MedicationReducerActionType, MedicationTabBar, RepeatMedsSections} from '../state/medication/medicationReducer';
export {CheckoutActionTypes} from '../state/olderCheckout/checkoutReducer';
export {DeliveryMethodActionTypes} from '../state/olderCheckout/deliveryMethods';
export {
  AddressAndMobActionTypes,
  CarouselSlides,
  DateOfBirthActionTypes,
  DateOfBirthFieldPlaceholders,
  NhsDetailsActionTypes,
  OnboardingActionTypes,
  PrivateToNhsSteps,
  RegistrationStep,
  RegistrationSteps,
} from '../state/onboarding/onboardingTypes';
export {OrderBannerTypes} from '../state/orders/orderBannerTypes';
export {
  OrderDateFilter,
  OrderPrescriber,
  OrderPrescriberFilters,
  OrderStatusFilter,
  OrderTypes,
} from '../state/orders/orderFilters';
export {OrdersActionType} from '../state/orders/ordersReducer';
export {PaymentCards} from '../state/payment/paymentCards';
export {ProfileReducerActionType} from '../state/profile/profileReducer';
export {AutoLogoutReason} from '../state/session/autoLogoutReason';
export {SupportArticles} from '../state/support/supportArticles';
export {UserActionTypes} from '../state/user/userReducer';
export {KelvoBannerTypes} from '../theme/bannerTypes';
export {KelvoTextSizes} from '../theme/designTextStyles';
