import type {StaticParamList} from '@react-navigation/native';
import type {SignedOutRoutes} from './PreAuthStack';
import type {SignedInRoutes} from './SignedInStack';

// Every route with its parameters, for `useAppNavigation` and React Navigation's own hooks wherever they are used.
declare global {
  namespace ReactNavigation {
    interface RootParamList extends StaticParamList<SignedInRoutes>, StaticParamList<SignedOutRoutes> {}
  }
}
