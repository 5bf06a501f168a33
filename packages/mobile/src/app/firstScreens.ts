import type {ComponentProps, ComponentType} from 'react';
import type {LoginScreen} from '../screens/SignIn/LoginScreen';
import {lazyScreen} from './lazyScreen';

const modules = {
  Landing: () => import('../screens/SignIn/LandingScreen'),
  Login: () => import('../screens/SignIn/LoginScreen'),
};

/** The screens on which the app can open. */
export const firstScreens: {Landing: ComponentType; Login: ComponentType<ComponentProps<typeof LoginScreen>>} = {
  Landing: lazyScreen('LandingScreen', modules.Landing),
  Login: lazyScreen('LoginScreen', modules.Login),
};

/** Lets the app open on the screen at once, without a spinner before it. */
export async function loadFirstScreen(name: keyof typeof firstScreens): Promise<void> {
  if (name === 'Landing') firstScreens.Landing = (await modules.Landing()).LandingScreen;
  else firstScreens.Login = (await modules.Login()).LoginScreen;
}
