import {lazyScreen} from './lazyScreen';

export const LandingScreen = lazyScreen('LandingScreen', () => import('../screens/SignIn/LandingScreen'));
export const LoginScreen = lazyScreen('LoginScreen', () => import('../screens/SignIn/LoginScreen'));

const firstScreens = {Landing: LandingScreen, Login: LoginScreen};

/** While the app starts, so that its first screen shows at once. A link that opens another one waits for it there. */
export const loadFirstScreen = (name: keyof typeof firstScreens): Promise<unknown> => firstScreens[name].load();
