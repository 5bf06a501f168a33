import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useStores} from '../../api/StoresContext';
import {AsyncCallStatus, useAsync} from '../../state/async/useAsync';
import {useHasUnsentChanges} from './preferenceChanges';

/** Read again whenever the patient returns from where they change them. */
export function useCommunicationPreferences() {
  const {customers, notificationConfig} = useStores();
  const preferences = useAsync(
    useCallback(() => notificationConfig.getNotificationConfigWithUserPreferences(), [notificationConfig]),
    false,
  );
  const dataPreferences = useAsync(
    useCallback(() => customers.getDataConsent(), [customers]),
    false,
  );

  const {execute: loadPreferences} = preferences;
  const {execute: loadDataPreferences} = dataPreferences;
  const load = useCallback(() => {
    loadPreferences();
    loadDataPreferences();
  }, [loadPreferences, loadDataPreferences]);
  const hasUnsentChanges = useHasUnsentChanges();
  useFocusEffect(
    useCallback(() => {
      if (!hasUnsentChanges) load();
    }, [hasUnsentChanges, load]),
  );

  const isLoading = [preferences, dataPreferences].some(
    ({status}) => status === AsyncCallStatus.idle || status === AsyncCallStatus.pending,
  );
  return {
    // In their order, whether as a list or by category.
    preferences: Object.values(preferences.value ?? {}),
    dataPreferences: dataPreferences.value,
    isBusy: hasUnsentChanges || isLoading,
    tryAgain: preferences.status === AsyncCallStatus.error && load,
  };
}
