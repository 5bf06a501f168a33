import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {HeaderTitle, RequestsHeaderLeft, RequestsHeaderRight} from '../components/HeaderButtons';
import {t} from '../i18n/i18n';
import {AddNoteToGp} from '../screens/Medication/RepeatRequest/AddNoteToGp';
import {HowRequestsWork} from '../screens/Medication/RepeatRequest/HowRequestsWork';
import {RequestDeliveryAddress} from '../screens/Medication/RepeatRequest/RequestDeliveryAddress';
import {RequestSent} from '../screens/Medication/RepeatRequest/RequestSent';
import {RequestSummary} from '../screens/Medication/RepeatRequest/RequestSummary';
import {SelectRequestItems} from '../screens/Medication/RepeatRequest/SelectRequestItems';
import {RequestDetails} from '../screens/Medication/RequestDetails';
import {useAppNavigation} from '../state/navigation/navigation';
import {featureStack} from './featureStack';

const GoBack = () => <RequestsHeaderLeft handlePress={useAppNavigation().goBack} />;
const back: NativeStackNavigationOptions = {headerLeft: () => <GoBack />};
const close: NativeStackNavigationOptions = {headerRight: () => <RequestsHeaderRight />};
const newRequest = () => t('medication:selectRequestItems.headerTitle');

/** A request to the GP, from the first explanation to its details. */
export const MedicationStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {
      headerTitle: HeaderTitle,
      headerTitleAlign: 'center',
      // A phone else draws its own arrow wherever there is none of ours.
      headerBackVisible: false,
      headerLeft: () => null,
    },
    screens: {
      RequestDetails: {
        screen: RequestDetails,
        options: () => ({title: t('medication:requestDetails.headerTitle'), ...back}),
      },
      HowRequestsWork: {
        screen: HowRequestsWork,
        options: () => ({title: t('medication:howRequestsWork.headerTitle'), ...close}),
      },
      SelectRequestItems: {screen: SelectRequestItems, options: () => ({title: newRequest(), ...close})},
      RequestSummary: {screen: RequestSummary, options: () => ({title: newRequest(), ...back, ...close})},
      AddNoteToGp: {screen: AddNoteToGp, options: () => ({title: t('medication:addNoteToGp.headerTitle'), ...back})},
      RequestDeliveryAddress: {
        screen: RequestDeliveryAddress,
        options: () => ({title: newRequest(), ...back, ...close}),
      },
      RequestSent: {screen: RequestSent, options: {headerShown: false}},
    },
  }),
);
