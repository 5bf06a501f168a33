import {FeatureFlags} from '@kelvo/feature-flags';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {useUsers} from '../../../state/user/UserContext';

/** Auto Delivery is active: once the GP has approved, the medication goes to the default address by itself. */
export function useSendsByItself(): boolean {
  const {activeFlags} = useFeatureFlags();
  const {customer} = useUsers().userState;
  return Boolean(activeFlags[FeatureFlags.AutoCheckoutToggles] && customer?.autoOrderingStatus);
}
