import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {HeaderTitle, ProfileHeaderLeft} from '../components/HeaderButtons';
import {t} from '../i18n/i18n';
import {GpUpdatedModal} from '../screens/General/GpUpdatedModal';
import {PromptBiometricsUse} from '../screens/General/PromptBiometricsUse';
import {PromptNotificationModalSeenUse} from '../screens/General/PromptNotificationModalSeenUse';
import {RateOnAppStoreModal} from '../screens/General/RateOnAppStoreModal';
import {ThanksForSharingModal} from '../screens/General/ThanksForSharingModal';
import {WhatCanWeDoBetterModal} from '../screens/General/WhatCanWeDoBetterModal';
import {NhsVerificationInProgress} from '../screens/PostRegistration/NhsVerificationInProgress';
import {ThanksForRegistering} from '../screens/Registration/Guest/ThanksForRegistering';
import {PrivateToNHS} from '../screens/Registration/PrivateToNhs/PrivateToNHS';
import {MagicLinkHandler} from '../screens/SignIn/MagicLinkHandler';
import {NhsLoginInfo} from '../screens/SignIn/NhsLoginInfo';
import {useAppNavigation} from '../state/navigation/navigation';
import {featureStack} from './featureStack';

const sheet = (title: () => string) => () => ({title: title(), headerShown: true, presentation: 'modal' as const});

const GoBack = () => <ProfileHeaderLeft headerSpace handlePress={useAppNavigation().leave} />;

/** What shows once or now and then over the main tabs. */
export const GeneralStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {
      headerShown: false,
      headerTitle: HeaderTitle,
      // A phone else draws its own arrow beside ours.
      headerBackVisible: false,
      headerLeft: () => <GoBack />,
    },
    screens: {
      ThanksForRegistering,
      PrivateToNhs: PrivateToNHS,
      NhsVerificationInProgress: {
        screen: NhsVerificationInProgress,
        options: () => ({title: t('common:verificationStatus.title'), headerShown: true, headerTitleAlign: 'center'}),
      },
      PromptBiometricsUse,
      PromptNotificationModalSeenUse,
      NhsLoginInfo,
      MagicLinkHandler,
      RateOnAppStoreModal: {screen: RateOnAppStoreModal, options: sheet(() => t('general:rateOnAppStore.headerTitle'))},
      WhatCanWeDoBetterModal: {
        screen: WhatCanWeDoBetterModal,
        options: sheet(() => t('general:whatCanWeDoBetter.title')),
      },
      ThanksForSharingModal: {
        screen: ThanksForSharingModal,
        options: sheet(() => t('general:thanksForSharing.headerTitle')),
      },
      GpUpdatedModal: {screen: GpUpdatedModal, options: sheet(() => 'GP change detected')},
    },
  }),
);
