import type {StaticParamList} from '@react-navigation/native';
import type {SignedOutRoutes} from './PreAuthStack';
import type {SignedInStack} from './SignedInStack';

// Every route with its parameters, for `useAppNavigation` and React Navigation's own hooks wherever they are used.
declare global {
  namespace ReactNavigation {
    interface RootParamList extends StaticParamList<typeof SignedInStack>, StaticParamList<SignedOutRoutes> {}
  }
}
