import {
  type NavigationAction,
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import type {PropsWithChildren} from 'react';
import {showToast} from '../../platform/toast';
import {ServerStateProvider} from '../../state/queries/ServerStateProvider';
import {DesignSystemProvider} from '../../theme/DesignSystem';

type Destination = {name: string; params?: {screen?: string}};

// The parts of it that components ask for.
const navigation = {
  isFocused: () => true,
  addListener: () => () => {},
  getParent: () => undefined,
  dispatch({payload}: NavigationAction) {
    const {name, params} = payload as Destination;
    showToast({type: 'success', text1: `Leads to ${[name, params?.screen].filter(Boolean).join(' / ')}`});
  },
} as unknown as NavigationProp<ParamListBase>;

/** What a component finds around it in the app. There is no screen to lead to here, so a toast names it. */
export const Surroundings = ({children}: PropsWithChildren) => (
  <DesignSystemProvider>
    <ServerStateProvider>
      <NavigationContext value={navigation}>{children}</NavigationContext>
    </ServerStateProvider>
  </DesignSystemProvider>
);
