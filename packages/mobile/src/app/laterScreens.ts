// Texts that neither landing nor login shows.
import '../i18n/signedInTexts';

/**
 * All that lies behind landing and login. The browser fetches it as one file, after the first screen: what two such files
 * share it would fetch before. Each part still runs only when somebody first goes there (babel.config.js sees to both).
 */
export const laterScreens = {
  KelvoToast: () => import('../components/KelvoToast'),
  SomethingWentWrong: () => import('../components/SomethingWentWrong'),
  FailedNetworkRequestModal: () => import('../screens/FailedRequest/FailedNetworkRequestModal'),
  CreateAccountScreen: () => import('../screens/Registration/Account/CreateAccountScreen'),
  SetPassword: () => import('../screens/Registration/Account/SetPassword'),
  VerifyEmail: () => import('../screens/Registration/Account/VerifyEmail'),
  EnterContactNumber: () => import('../screens/Registration/ContactNumber/EnterContactNumber'),
  NHSExemptions: () => import('../screens/Registration/Exemptions/NHSExemptions'),
  GPDetails: () => import('../screens/Registration/GpPractice/GPDetails'),
  EnterHomeAddress: () => import('../screens/Registration/HomeAddress/EnterHomeAddress'),
  EnterManualAddressScreen: () => import('../screens/Registration/HomeAddress/EnterManualAddressScreen'),
  NhsLoginWelcome: () => import('../screens/Registration/NhsLogin/NhsLoginWelcome'),
  EnterNhsNumber: () => import('../screens/Registration/NhsNumber/EnterNhsNumber'),
  Nomination: () => import('../screens/Registration/Nomination/Nomination'),
  EnterDob: () => import('../screens/Registration/PersonalDetails/EnterDob'),
  EnterName: () => import('../screens/Registration/PersonalDetails/EnterName'),
  ConfirmGpLocationScreen: () => import('../screens/Registration/PostcodeChecker/ConfirmGpLocationScreen'),
  ConfirmGpSurgeryScreen: () => import('../screens/Registration/PostcodeChecker/ConfirmGpSurgeryScreen'),
  JoinWaitingListScreen: () => import('../screens/Registration/PostcodeChecker/JoinWaitingListScreen'),
  NoSameDayInformation: () => import('../screens/Registration/PostcodeChecker/NoSameDayInformation'),
  PostCodeChecker: () => import('../screens/Registration/PostcodeChecker/PostCodeChecker'),
  PostCodeCheckerAvailable: () => import('../screens/Registration/PostcodeChecker/PostCodeCheckerAvailable'),
  WaitingListJoinedScreen: () => import('../screens/Registration/PostcodeChecker/WaitingListJoinedScreen'),
  WelcomeCarousel: () => import('../screens/Registration/Welcome/WelcomeCarousel'),
  WelcomeToKelvo: () => import('../screens/Registration/WelcomeToKelvo'),
  CheckEmailResetPassword: () => import('../screens/SignIn/CheckEmailResetPassword'),
  ConfirmForgottenEmail: () => import('../screens/SignIn/ConfirmForgottenEmail'),
  ForceUpdate: () => import('../screens/SignIn/ForceUpdate'),
  LoginAuthStateScreen: () => import('../screens/SignIn/LoginAuthStateScreen'),
  MagicLinkHandler: () => import('../screens/SignIn/MagicLinkHandler'),
  SignedInApp: () => import('./SignedInApp'),
  loadSignedInData: () => import('./loadSignedInData'),
};
