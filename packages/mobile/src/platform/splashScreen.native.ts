import {hide, preventAutoHideAsync, setOptions} from 'expo-splash-screen';
import type {SplashScreen} from './splashScreen';

export const splashScreen: SplashScreen = {
  keep() {
    setOptions({fade: true});
    preventAutoHideAsync();
  },
  hide,
};
