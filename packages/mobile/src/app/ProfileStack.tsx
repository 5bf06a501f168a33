import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {useState} from 'react';
import {CloseButton} from '../components/CloseButton';
import {HeaderTitle, ProfileHeaderLeft, ProfileHeaderRight} from '../components/HeaderButtons';
import {t} from '../i18n/i18n';
import {AddNewAddress} from '../screens/Profile/Addresses/AddNewAddress';
import {AddressBook} from '../screens/Profile/Addresses/AddressBook';
import {AddressDetails} from '../screens/Profile/Addresses/AddressDetails';
import {ConfirmAddressDetails} from '../screens/Profile/Addresses/ConfirmAddressDetails';
import {EditAddress} from '../screens/Profile/Addresses/EditAddress';
import {EditDefaultDeliveryAddress} from '../screens/Profile/Addresses/EditDefaultDeliveryAddress';
import {EnterManualDefaultAddress} from '../screens/Profile/Addresses/EnterManualDefaultAddress';
import {UpdateDefaultAddressModal} from '../screens/Profile/Addresses/UpdateDefaultAddressModal';
import {AddCard} from '../screens/Profile/Cards/AddCard';
import {CardDetails} from '../screens/Profile/Cards/CardDetails';
import {PaymentMethods} from '../screens/Profile/Cards/PaymentMethods';
import {ContactNumbers} from '../screens/Profile/ContactNumbers/ContactNumbers';
import {ConfirmPasswordScreen} from '../screens/Profile/EmailAddress/ConfirmPasswordScreen';
import {CurrentEmailAddress} from '../screens/Profile/EmailAddress/CurrentEmailAddress';
import {EditEmailAddress} from '../screens/Profile/EmailAddress/EditEmailAddress';
import {VerifyEmail} from '../screens/Profile/EmailAddress/VerifyEmail';
import {Exemption} from '../screens/Profile/Exemption/Exemption';
import {ExemptionPhotoEvidence} from '../screens/Profile/Exemption/ExemptionPhotoEvidence';
import {SelectExemption} from '../screens/Profile/Exemption/SelectExemption';
import {MedicalInformation} from '../screens/Profile/MedicalInformation/MedicalInformation';
import {Nomination} from '../screens/Profile/Nomination/Nomination';
import {RemoveNomination} from '../screens/Profile/Nomination/RemoveNomination';
import {PersonalDetails} from '../screens/Profile/PersonalDetails/PersonalDetails';
import {UpdateDetailsModal} from '../screens/Profile/UpdateDetailsModal';
import {useAppNavigation} from '../state/navigation/navigation';
import {Sizing} from '../theme/sizing';
import {featureStack} from './featureStack';

/** Tells how the patient's details are changed. */
function UpdateDetails() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ProfileHeaderRight setUpdateDetailsModalOpen={setIsOpen} />
      <UpdateDetailsModal open={isOpen} setModalOpen={setIsOpen} />
    </>
  );
}

const GoBack = ({headerSpace}: {headerSpace?: boolean}) => (
  <ProfileHeaderLeft handlePress={useAppNavigation().goBack} headerSpace={headerSpace} />
);

function BackToHub() {
  const {navigate} = useAppNavigation();
  return <ProfileHeaderLeft handlePress={() => navigate('Main', {screen: 'ProfileMain'})} />;
}

function CloseRemoval({feedbackOnly}: {feedbackOnly?: boolean}) {
  const {navigate} = useAppNavigation();
  return (
    <CloseButton
      label="navigate back"
      style={{alignSelf: 'center', marginRight: Sizing.MD}}
      onPress={() =>
        feedbackOnly ? navigate('Main', {screen: 'OrdersMain'}) : navigate('Profile', {screen: 'Nomination'})
      }
    />
  );
}

/** A title with the help icon, which most pages of the patient's own details have. */
const withHelp = (title: () => string) => () => ({title: title(), headerRight: () => <UpdateDetails />});
const plain = (title: () => string) => () => ({title: title()});
const left = (title: () => string) => () => ({
  title: title(),
  headerTitleAlign: 'left' as const,
  headerLeft: () => <GoBack headerSpace />,
});

const removeNomination = ({feedbackOnly}: {feedbackOnly?: boolean} = {}): NativeStackNavigationOptions => ({
  title: feedbackOnly
    ? t('profile:profile.nomination.removeNomination.feedbackTitle')
    : t('profile:profile.nomination.removeNomination.title'),
  headerLeft: () => null,
  headerRight: () => <CloseRemoval feedbackOnly={feedbackOnly} />,
});

/** All that opens from the rows of the account's hub. */
export const ProfileStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {
      headerTitle: HeaderTitle,
      headerTitleAlign: 'center',
      // A phone else draws its own arrow wherever there is none of ours.
      headerBackVisible: false,
      headerLeft: () => <GoBack />,
    },
    screens: {
      PersonalDetails: {
        screen: PersonalDetails,
        options: () => ({
          ...withHelp(() => t('profile:profile.personalDetails.title'))(),
          headerLeft: () => <BackToHub />,
        }),
      },
      MedicalInfo: {screen: MedicalInformation, options: withHelp(() => t('profile:profile.medicalInformation.title'))},
      Nomination: {screen: Nomination, options: plain(() => t('profile:profile.nomination.title'))},
      AddressBook: {
        screen: AddressBook,
        options: left(() => t('profile:profile.profileItems.addresses.adressBookTitle')),
      },
      EditDefaultDeliveryAddress: {
        screen: EditDefaultDeliveryAddress,
        options: withHelp(() => t('profile:profile.addresses.editDefaultDeliveryAddress.title')),
      },
      EnterManualDefaultAddress: {
        screen: EnterManualDefaultAddress,
        options: withHelp(() => t('profile:profile.addresses.defaultAddressTitle')),
      },
      RemoveNomination: {
        screen: RemoveNomination,
        options: ({route}) => removeNomination(route.params),
      },
      Exemption: {screen: Exemption, options: plain(() => t('profile:exemptionsStatus.headerTitle'))},
      SelectExemption: {
        screen: SelectExemption,
        options: plain(() => t('profile:exemptionsStatus.selectExemption.headerTitle')),
      },
      ExemptionPhotoEvidence: {
        screen: ExemptionPhotoEvidence,
        options: plain(() => t('profile:exemptionPhotoEvidence.headerTitle')),
      },
      PaymentMethods: {screen: PaymentMethods, options: left(() => t('profile:profile.paymentMethods.title'))},
      AddNewPaymentMethod: {
        screen: AddCard,
        options: plain(() => t('profile:profile.paymentMethods.addNewMethod.title')),
      },
      CardDetails: {
        screen: CardDetails,
        options: left(() => t('profile:profile.paymentMethods.cardDetails.title')),
      },
      ContactNumbers: {screen: ContactNumbers, options: withHelp(() => t('profile:profile.contactNumbers.title'))},
      CurrentEmailAddress: {
        screen: CurrentEmailAddress,
        options: withHelp(() => t('profile:currentEmailAddress.headerTitle')),
      },
      EditEmailAddress: {screen: EditEmailAddress, options: withHelp(() => t('profile:editEmail.headerTitle'))},
      ConfirmPassword: {
        screen: ConfirmPasswordScreen,
        options: withHelp(() => t('profile:editEmail.headerTitle')),
      },
      VerifyEmail: {screen: VerifyEmail, options: {headerShown: false}},
      AddNewAddress: {
        screen: AddNewAddress,
        options: left(() => t('profile:profile.addresses.addNewAddress.headerTitle')),
      },
      ConfirmAddressDetails: {
        screen: ConfirmAddressDetails,
        options: left(() => t('profile:profile.addresses.confirmAddress.headerTitle')),
      },
      AddressDetails: {screen: AddressDetails, options: left(() => 'Address details')},
      EditAddress: {screen: EditAddress, options: left(() => 'Edit address')},
      UpdateDefaultAddress: {screen: UpdateDefaultAddressModal, options: left(() => 'Update default address')},
    },
  }),
);
