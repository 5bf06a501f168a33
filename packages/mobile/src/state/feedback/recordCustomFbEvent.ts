import {logFailure} from '../../api/logFailure';
import {type AnalyticsParameters, analytics} from '../../platform/analytics';

/** Nobody waits for the analytics service, and nothing depends on it. */
export function recordCustomFbEvent({name, params}: {name: string; params?: AnalyticsParameters}): void {
  analytics.record(name, params).catch(error => logFailure('Could not record an event', error));
}
