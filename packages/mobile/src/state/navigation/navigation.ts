import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import {useMemo} from 'react';

type Routes = ReactNavigation.RootParamList;

/** A route of the app with its parameters, those of a feature's stack by its `screen`. */
export type Place = {
  [Route in keyof Routes]: undefined extends Routes[Route]
    ? [route: Route, params?: Routes[Route]]
    : [route: Route, params: Routes[Route]];
}[keyof Routes];

type Params = {screen?: string; params?: Params} | undefined;

// Said for each stack on the way: React Navigation else opens a second copy of a screen that lies beneath.
const returning = (params: Params): Params =>
  params?.screen ? {...params, params: returning(params.params), ...{pop: true}} : params;

/** Opens the place, or returns to it where it already lies beneath what is shown. */
export const goTo = (...[name, params]: Place): NavigationAction => ({
  type: 'NAVIGATE',
  payload: {name, params: returning(params as Params), pop: true},
});

/** The root, for what no screen does. */
export const appNavigation = createNavigationContainerRef<Routes>();

/**
 * For work that goes on after its screen has gone, such as signing in by a link: opens the place once the screens that
 * it belongs to are there.
 */
export const openOnceThere = (...place: Place) =>
  new Promise<void>(resolve => {
    function open() {
      if (!appNavigation.getRootState()?.routeNames.includes(place[0])) return;
      stop();
      appNavigation.dispatch(goTo(...place));
      resolve();
    }
    const stop = appNavigation.addListener('state', open);
    open();
  });

/** Leaves of the signed-out screens only these. Does nothing among the signed-in ones, which go by themselves. */
function keepOnly(choose: (shown: {name: string}) => {name: string}[]): void {
  const state = appNavigation.isReady() ? appNavigation.getRootState() : undefined;
  if (!state?.routeNames.includes('Login')) return;
  const routes = choose(state.routes[state.index]);
  // The same stack with fewer screens: else the browser's back button would still lead to those that have gone.
  appNavigation.dispatch(CommonActions.reset({...state, index: routes.length - 1, routes}));
}

/**
 * Leaves only the login screen beneath whoever signs in, or comes by a link: nothing of somebody who was registering
 * before, on a phone that two people share.
 */
export const beginAtLogin = () =>
  keepOnly(shown => {
    if (shown.name === 'Login') return [shown];
    return shown.name === 'MagicLinkHandler' ? [{name: 'Login'}, shown] : [{name: 'Login'}];
  });

/** Opens a screen from which back leads to the login screen, not into what is over. */
export const openOverLogin = (name: 'NhsLoginWelcome' | 'WelcomeToKelvo') => keepOnly(() => [{name: 'Login'}, {name}]);

/** What screens and widgets navigate with. */
export interface AppNavigation {
  navigate(...place: Place): void;
  /** Opens the place instead of the screen that is shown: nothing leads back to it. */
  replace(...place: Place): void;
  /** Returns to the place, or opens it instead of the screen that is shown: going back never leads forward. */
  backTo(...place: Place): void;
  canGoBack(): boolean;
  goBack(): void;
  /** Goes back, or to the orders where nothing lies beneath: a prompt or a link has opened the screen. */
  leave(): void;
  /** The patient looks at the screen that asks, also after a while of waiting. */
  isFocused(): boolean;
}

export function useAppNavigation(): AppNavigation {
  const navigation = useNavigation();
  return useMemo(
    () => ({
      navigate: (...place) => navigation.dispatch(goTo(...place)),
      replace: (...[name, params]) => navigation.dispatch(StackActions.replace(name, params)),
      backTo: (...[name, params]) => navigation.dispatch(StackActions.popTo(name, params)),
      canGoBack: () => navigation.canGoBack(),
      goBack: () => navigation.goBack(),
      leave() {
        if (navigation.canGoBack()) navigation.goBack();
        else navigation.dispatch(StackActions.replace('Main', {screen: 'OrdersMain'}));
      },
      isFocused: () => navigation.isFocused(),
    }),
    [navigation],
  );
}
