import {SecurityEventType} from '@kelvo/model';
import {useCallback} from 'react';
import {FlatList} from 'react-native';
import type {SecurityEvent} from '../../api/authStore';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {FullScreenSpinner} from '../../components/FullScreenSpinner';
import {Icon} from '../../components/Icon';
import {Page} from '../../components/Page';
import {PressableRow} from '../../components/PressableRow';
import {t} from '../../i18n/i18n';
import {AsyncCallStatus, useAsync} from '../../state/async/useAsync';
import {Sizing} from '../../theme/sizing';
import {formatEventTime} from './formatEventTime';

const SHOWN = 30;

function useActivityLog() {
  const {auth} = useStores();
  const load = useCallback(async () => {
    try {
      return (await auth.getAuthEvents()).slice(0, SHOWN);
    } catch (error) {
      logFailure('Failed to get Security Events', error);
      throw error;
    }
  }, [auth]);
  const {status, value: authEvents, execute: reload} = useAsync(load);
  return {
    authEvents,
    isLoading: status === AsyncCallStatus.idle || status === AsyncCallStatus.pending,
    // An empty list would say that nobody has signed in.
    tryAgain: status === AsyncCallStatus.error && reload,
  };
}

const Event = ({event, index}: {event: SecurityEvent; index: number}) => (
  <PressableRow
    title={t(`more:settings.activityLog.activityType.${event.type}`)}
    subtitle={formatEventTime(event.at)}
    Icon={<Icon name={event.type === SecurityEventType.Login ? 'logout-variant' : 'lock-check'} />}
    testID={`auth-event-${index}`}
  />
);

/** Lets the patient find what was not them. */
export function ActivityLog() {
  const {authEvents, isLoading, tryAgain} = useActivityLog();
  if (isLoading) return <FullScreenSpinner testID="loading-spinner" />;
  return (
    <Page tryAgain={tryAgain} scrolls={false} bodyStyle={{padding: 0}} testID="activity-log">
      <FlatList
        data={authEvents}
        keyExtractor={({id}, index) => `${id}-${index}`}
        renderItem={({item, index}) => <Event event={item} index={index} />}
        contentContainerStyle={{padding: Sizing.MD}}
        testID="auth-event-list"
      />
    </Page>
  );
}
