import {NavigationContainer} from '@react-navigation/native';
import {PreAuthStack, type PreAuthStackProps} from './PreAuthStack';

/** The root of all that a patient sees. */
export const AuthNavigator = (props: PreAuthStackProps) => (
  <NavigationContainer>
    <PreAuthStack {...props} />
  </NavigationContainer>
);
