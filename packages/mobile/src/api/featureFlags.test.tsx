import {FeatureFlags} from '@kelvo/feature-flags';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {pharmacy} from '../../testing/pharmacy';
import {featureFlagsStandIn} from '../platform/featureFlags';
import {FeatureFlagProvider, useFeatureFlags} from './FeatureFlagContext';
import {featureFlagClient} from './featureFlagClient';

const custom = {appVersion: expect.any(String), platform: expect.stringMatching(/^(android|ios)$/)};

test.each([
  ['nobody', undefined, {key: 'rn-anonymous', anonymous: true, custom}],
  ['an id', 'patient-1', {key: 'patient-1', anonymous: false, custom}],
  [
    'a record',
    {
      id: 'patient-1',
      email: 'ann@example.com',
      givenNames: 'Ann',
      familyNames: 'Lee',
      combinedNames: 'Ann Lee',
      healthcareProviders: [{id: 'NHS'}],
    },
    {
      key: 'patient-1',
      anonymous: false,
      email: 'ann@example.com',
      firstName: 'Ann',
      lastName: 'Lee',
      name: 'Ann Lee',
      custom: {...custom, isCustomerNhsPatientOnlyWithoutNhsLogin: true, isNhsLogin: false},
    },
  ],
])('the flag service knows %s', async (_who, patient, user) => {
  await featureFlagClient.identifyPatient(patient);
  expect(featureFlagsStandIn.user).toEqual({kind: 'user', ...user});
});

test('screens see the flags of the patient, then each change', async () => {
  pharmacy.records.flags = {[FeatureFlags.Messaging]: {title: 'Closed'}, [FeatureFlags.GooglePay]: true};
  await featureFlagClient.configure();
  const wrapper = ({children}: PropsWithChildren) => <FeatureFlagProvider>{children}</FeatureFlagProvider>;
  const {result, unmount} = renderHook(useFeatureFlags, {wrapper});
  expect(result.current.activeFlags).toEqual({});

  await act(() => result.current.identifyPatient('patient-1'));
  // Those that hold more than on or off are always there, at the end.
  expect(Object.entries(result.current.activeFlags)).toEqual([
    ['google-pay', true],
    ['messaging', {title: 'Closed'}],
    ['public-holiday-information', undefined],
    ['patient-order-invoicing', undefined],
  ]);

  const answer = pharmacy.hold('GET /dev/flags', {status: 200, body: {late: true}});
  const late = result.current.identifyPatient('patient-1');
  await act(() => result.current.identifyPatient());
  answer();
  await act(() => late);
  expect(result.current.activeFlags).not.toHaveProperty('late');

  act(() => featureFlagsStandIn.change({[FeatureFlags.GooglePay]: false}));
  await waitFor(() => expect(result.current.activeFlags[FeatureFlags.GooglePay]).toBe(false));

  result.current.trackEvent({eventName: 'completed-nomination'});
  expect(featureFlagsStandIn.events).toEqual([{eventName: 'completed-nomination'}]);
  unmount();
  expect(featureFlagClient.client.isStarted()).toBe(false);
});

test('a value that holds nothing counts as none', async () => {
  featureFlagsStandIn.change({[FeatureFlags.Messaging]: {}, [FeatureFlags.PatientOrderInvoicing]: ['NHS']});
  expect(await featureFlagClient.getFeatureJson(FeatureFlags.Messaging)).toBeUndefined();
  expect(await featureFlagClient.getFeatureJson(FeatureFlags.PatientOrderInvoicing)).toEqual(['NHS']);
  expect(await featureFlagClient.isFeatureEnabled(FeatureFlags.GooglePay)).toBe(false);
});

test('a patient who can’t be identified is named in the log by id alone', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  pharmacy.next('GET /dev/flags', {status: 503});
  await featureFlagClient.identifyPatient({id: 'patient-1', email: 'ann@example.com'});
  expect(log.mock.calls.join()).toMatch(/^Failed to identify patient with LD: patient-1: /);
  expect(log.mock.calls.join()).not.toContain('ann@');
  log.mockRestore();
});
