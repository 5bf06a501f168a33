/** In the order in which a person registers. */
export const RegistrationSteps = {
  CREATE_ACCOUNT: 'createAccount',
  VERIFY_EMAIL: 'verifyEmail',
  CREATE_PASSWORD: 'createPassword',
  FULL_NAME: 'fullName',
  DOB: 'dateOfBirth',
  CONTACT_NUMBER: 'contactNumber',
  HOME_ADDRESS: 'homeAddress',
  GP: 'GP',
  NHS_NUMBER: 'nhsNumber',
  EXEMPTIONS: 'exemptions',
  NOMINATION: 'nomination',
} as const;
export type RegistrationSteps = (typeof RegistrationSteps)[keyof typeof RegistrationSteps];

export const RegistrationStep = {
  FORWARD: 'stepForward',
  BACK: 'stepBackwards',
} as const;
export type RegistrationStep = (typeof RegistrationStep)[keyof typeof RegistrationStep];

/** What a private patient still has to give to become an NHS patient, in the order in which it is listed. */
export const PrivateToNhsSteps = {
  Mobile: 'MOBILE',
  Address: 'ADDRESS',
  Gp: 'GP',
  Exemption: 'EXEMPTION',
  Nomination: 'NOMINATION',
} as const;
export type PrivateToNhsSteps = (typeof PrivateToNhsSteps)[keyof typeof PrivateToNhsSteps];

export const CarouselSlides = {
  SLIDE_1: 'Slide1',
  SLIDE_2: 'Slide2',
  SLIDE_3: 'Slide3',
} as const;
export type CarouselSlides = (typeof CarouselSlides)[keyof typeof CarouselSlides];

export const DateOfBirthFieldPlaceholders = {
  DAY: 'DD',
  MONTH: 'MM',
  YEAR: 'YYYY',
} as const;
export type DateOfBirthFieldPlaceholders =
  (typeof DateOfBirthFieldPlaceholders)[keyof typeof DateOfBirthFieldPlaceholders];

export const OnboardingActionTypes = {
  update: 'UPDATE',
} as const;
export type OnboardingActionTypes = (typeof OnboardingActionTypes)[keyof typeof OnboardingActionTypes];

export const DateOfBirthActionTypes = {
  updateDate: 'UPDATE',
  clearDate: 'CLEAR',
} as const;
export type DateOfBirthActionTypes = (typeof DateOfBirthActionTypes)[keyof typeof DateOfBirthActionTypes];

export const AddressAndMobActionTypes = {
  SetAddressSuggestions: 'SET_ADDRESS_SUGGESTIONS',
  SetAddressAutocompleteDetails: 'SET_ADDRESS_AUTOCOMPLETE_DETAILS',
  OnManualEntry: 'ON_MANUAL_ENTRY',
} as const;
export type AddressAndMobActionTypes = (typeof AddressAndMobActionTypes)[keyof typeof AddressAndMobActionTypes];

export const NhsDetailsActionTypes = {
  SetGpResults: 'SET_GP_RESULTS',
  SetSelectedGp: 'SET_SELECTED_GP',
  SetGpQuery: 'SET_GP_QUERY',
  SetNearGps: 'SET_NEAR_GPS',
  CloseConfirmModal: 'CLOSE_CONFIRM_MODAL',
  ToggleFindGp: 'TOGGLE_FIND_GP',
} as const;
export type NhsDetailsActionTypes = (typeof NhsDetailsActionTypes)[keyof typeof NhsDetailsActionTypes];
