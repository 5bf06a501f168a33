import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {ComingScreen} from '../screens/Coming/ComingScreen';
import type {MagicLinkRouteParams} from '../screens/SignIn/routes';
import {featureStack} from './featureStack';

/** What shows once or now and then over the main tabs. */
export const GeneralStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {headerShown: false},
    screens: {
      ThanksForRegistering: ComingScreen,
      PrivateToNhs: ComingScreen,
      NhsVerificationInProgress: ComingScreen,
      PromptBiometricsUse: ComingScreen,
      PromptNotificationModalSeenUse: ComingScreen,
      NhsLoginInfo: ComingScreen,
      MagicLinkHandler: ComingScreen<MagicLinkRouteParams>,
      RateOnAppStoreModal: ComingScreen,
      WhatCanWeDoBetterModal: ComingScreen,
      ThanksForSharingModal: ComingScreen<{hasAlreadyReviewed?: boolean} | undefined>,
      GpUpdatedModal: ComingScreen,
    },
  }),
);
