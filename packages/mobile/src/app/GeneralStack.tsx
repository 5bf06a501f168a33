import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {HeaderTitle, ProfileHeaderLeft} from '../components/HeaderButtons';
import {t} from '../i18n/i18n';
import {ComingScreen} from '../screens/Coming/ComingScreen';
import {PromptBiometricsUse} from '../screens/General/PromptBiometricsUse';
import {PromptNotificationModalSeenUse} from '../screens/General/PromptNotificationModalSeenUse';
import {NhsVerificationInProgress} from '../screens/PostRegistration/NhsVerificationInProgress';
import {ThanksForRegistering} from '../screens/Registration/Guest/ThanksForRegistering';
import {PrivateToNHS} from '../screens/Registration/PrivateToNhs/PrivateToNHS';
import {MagicLinkHandler} from '../screens/SignIn/MagicLinkHandler';
import {NhsLoginInfo} from '../screens/SignIn/NhsLoginInfo';
import {featureStack} from './featureStack';

const sheet = (title: () => string) => () => ({title: title(), headerShown: true, presentation: 'modal' as const});

/** What shows once or now and then over the main tabs. */
export const GeneralStack = featureStack(
  createNativeStackNavigator({
    screenOptions: ({navigation}) => ({
      headerShown: false,
      headerTitle: HeaderTitle,
      headerLeft: () => <ProfileHeaderLeft handlePress={navigation.goBack} />,
    }),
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
      RateOnAppStoreModal: {screen: ComingScreen, options: sheet(() => t('general:rateOnAppStore.headerTitle'))},
      WhatCanWeDoBetterModal: {screen: ComingScreen, options: sheet(() => t('general:whatCanWeDoBetter.title'))},
      ThanksForSharingModal: {
        screen: ComingScreen<{hasAlreadyReviewed?: boolean} | undefined>,
        options: sheet(() => t('general:thanksForSharing.headerTitle')),
      },
      GpUpdatedModal: {screen: ComingScreen, options: sheet(() => 'GP change detected')},
    },
  }),
);
