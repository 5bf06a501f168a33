import type {CustomerDeliveryAddress, ExemptionCode, SavedAddressFields} from '@kelvo/model';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {ComingScreen} from '../screens/Coming/ComingScreen';
import {featureStack} from './featureStack';

export const ProfileStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {headerShown: false},
    screens: {
      PersonalDetails: ComingScreen<{emailUpdated?: boolean} | undefined>,
      MedicalInfo: ComingScreen,
      Nomination: ComingScreen,
      AddressBook: ComingScreen,
      EditDefaultDeliveryAddress: ComingScreen<{editContext: 'request' | 'profile'}>,
      EnterManualDefaultAddress: ComingScreen<{editContext: 'request' | 'profile'}>,
      RemoveNomination: ComingScreen<{feedbackOnly?: boolean} | undefined>,
      Exemption: ComingScreen,
      SelectExemption: ComingScreen<{selectedExemption?: ExemptionCode}>,
      ExemptionPhotoEvidence: ComingScreen,
      PaymentMethods: ComingScreen,
      AddNewPaymentMethod: ComingScreen,
      CardDetails: ComingScreen<{id: string}>,
      ContactNumbers: ComingScreen,
      CurrentEmailAddress: ComingScreen,
      EditEmailAddress: ComingScreen,
      ConfirmPassword: ComingScreen<{newEmailAddress: string; biometricsIsEnabled: boolean}>,
      VerifyEmail: ComingScreen<{newEmailAddress: string}>,
      AddNewAddress: ComingScreen<{isReplacingDefault: boolean}>,
      ConfirmAddressDetails: ComingScreen<{
        address?: SavedAddressFields;
        shouldSetAsDefault: boolean;
        isReplacingDefault?: boolean;
      }>,
      AddressDetails: ComingScreen<{address: CustomerDeliveryAddress}>,
      EditAddress: ComingScreen<{address: CustomerDeliveryAddress}>,
      UpdateDefaultAddress: ComingScreen,
    },
  }),
);
