import {lazyScreen} from './lazyScreen';

export const LandingScreen = lazyScreen('LandingScreen', () => import('../screens/SignIn/LandingScreen'));
export const LoginScreen = lazyScreen('LoginScreen', () => import('../screens/SignIn/LoginScreen'));

/** While the app starts, so that its first screen shows at once. A link may open the login screen instead. */
export const loadFirstScreen = (name: 'Landing' | 'Login'): Promise<unknown> =>
  Promise.all([LoginScreen.load(), name === 'Landing' && LandingScreen.load()]);
