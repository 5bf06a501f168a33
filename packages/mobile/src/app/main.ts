import {registerRootComponent} from 'expo';
import {registerFonts} from '../theme/registerFonts';
import {App} from './App';

registerFonts();

// For people who build screens. No build carries it, neither a phone's nor the browser's.
if (__DEV__ && process.env.EXPO_OS === 'web' && location.pathname === '/gallery') {
  import('./gallery/Gallery').then(({Gallery}) => registerRootComponent(Gallery));
} else {
  registerRootComponent(App);
}
