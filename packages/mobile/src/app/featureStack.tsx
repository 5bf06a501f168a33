import type {NavigatorScreenParams, StaticParamList} from '@react-navigation/native';
import type {ComponentType} from 'react';

type Table = {config: {screens?: Record<string, unknown>}; getComponent(): ComponentType};

/** A feature's stack as one screen of the signed-in stack. */
export function featureStack<Routes extends Table>(routes: Routes) {
  const Stack = routes.getComponent();
  return (_: {route: {params: NavigatorScreenParams<StaticParamList<Routes>> | undefined}}) => <Stack />;
}
