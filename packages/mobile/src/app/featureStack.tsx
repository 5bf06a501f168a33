import type {NavigatorScreenParams, StaticParamList} from '@react-navigation/native';
import type {ComponentType} from 'react';
import {signedInLayout} from './signedInLayout';

type Table = {config: {screens?: Record<string, unknown>}; getComponent(): ComponentType};

/** What a feature's navigator is opened with: one of its own screens. */
export interface FeatureRoute<Routes extends Table> {
  route: {params: NavigatorScreenParams<StaticParamList<Routes>> | undefined};
}

/** A feature's stack as one screen of the signed-in stack. */
export function featureStack<Routes extends Table>(routes: Routes) {
  const Stack = routes.getComponent() as ComponentType<{screenLayout: typeof signedInLayout}>;
  return (_: FeatureRoute<Routes>) => <Stack screenLayout={signedInLayout} />;
}
