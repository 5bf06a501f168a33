import {StackActions, useNavigation} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {RegisterHeaderLeft, RegisterHeaderTitle} from '../components/HeaderButtons';
import {EnterContactNumber} from '../screens/Registration/ContactNumber/EnterContactNumber';
import {NHSExemptions} from '../screens/Registration/Exemptions/NHSExemptions';
import {GPDetails} from '../screens/Registration/GpPractice/GPDetails';
import {EnterHomeAddress} from '../screens/Registration/HomeAddress/EnterHomeAddress';
import {EnterManualAddressScreen} from '../screens/Registration/HomeAddress/EnterManualAddressScreen';
import {EnterNhsNumber} from '../screens/Registration/NhsNumber/EnterNhsNumber';
import {Nomination} from '../screens/Registration/Nomination/Nomination';
import {useAppNavigation} from '../state/navigation/navigation';
import {getPrivateToNhsRegistrationBackNavigationDestination} from '../state/onboarding/registrationSteps';
import {featureStack} from './featureStack';

/** A private patient switches to the NHS: the registration's screens, for what is still missing. */
export const PrivateToNhsStack = featureStack(
  createNativeStackNavigator({
    screenOptions: ({route}) => ({
      headerTitle: RegisterHeaderTitle,
      headerTitleAlign: 'center',
      headerShadowVisible: false,
      headerBackVisible: false,
      headerLeft: () => <SwitchBack route={route} />,
    }),
    screens: {
      EnterContactNumberPrivate: EnterContactNumber,
      EnterHomeAddressPrivate: EnterHomeAddress,
      EnterManualAddressPrivate: EnterManualAddressScreen,
      GPDetailsPrivate: GPDetails,
      EnterNhsNumberPrivate: EnterNhsNumber,
      NHSExemptionsPrivate: NHSExemptions,
      NominationPrivate: Nomination,
    },
  }),
);

function SwitchBack({route}: {route: {name: string}}) {
  const navigation = useNavigation();
  const {navigate} = useAppNavigation();
  const step = getPrivateToNhsRegistrationBackNavigationDestination(route);
  // The switch may have begun in the middle, where the step before doesn't lie beneath.
  const goBack = () =>
    step ? navigation.dispatch(StackActions.popTo(step)) : navigate('Main', {screen: 'OrdersMain'});
  return <RegisterHeaderLeft handlePress={goBack} />;
}
