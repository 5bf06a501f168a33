import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {press, type} from '../../../testing/hand';
import {openScreen} from '../../../testing/openScreen';
import {pharmacy} from '../../../testing/pharmacy';
import {analyticsStandIn} from '../../platform/analytics';
import {linksStandIn} from '../../platform/links';
import {phoneScreen} from '../../platform/phoneScreen';
import {storage} from '../../platform/storage';
import {storeReviewStandIn} from '../../platform/storeReview';

const SEND = 'POST /patient-feedback/client-feedback';

beforeEach(() => {
  jest.spyOn(console, 'error').mockReset().mockImplementation();
  analyticsStandIn.events = [];
  linksStandIn.opened = [];
  Object.assign(storeReviewStandIn, {isAvailable: true, isAskedFor: true});
  phoneScreen.clear();
});

test('feedback that fails stays in its field, is logged nowhere, and arrives at the next try', async () => {
  await openScreen('regular', 'General', {screen: 'WhatCanWeDoBetterModal'});
  const MISSING = /Please provide a few sentences/;
  await press('submit-feedback-button');
  await screen.findByText(MISSING);
  await type('feedback-text-area', 'My insulin came late');
  expect(screen.queryByText(MISSING)).toBeNull();

  pharmacy.next(SEND, {status: 500});
  await press('submit-feedback-button');
  await screen.findByText('Failed to submit feedback. Please try again.');
  expect(await storage.get('lastSubmittedAppFeedback')).toBeUndefined();
  expect(JSON.stringify(jest.mocked(console.error).mock.calls)).not.toContain('insulin');

  await press('submit-feedback-button');
  await screen.findByTestId('new-review-body');
  expect(pharmacy.received(SEND)[1].body).toEqual({attributes: {feedback: 'My insulin came late'}});
  expect(await storage.get('lastSubmittedAppFeedback')).toMatch(/^\d{4}-\d\d-\d\dT[\d:.]+Z$/);
  await press('return-to-app-button');
  await waitFor(() => expect(screen.queryByTestId('new-review-body')).toBeNull());
});

test.each([
  ['asks for stars', {}, 1, 0, false],
  ['was not asked', {isAskedFor: false}, 0, 0, true],
  ['is missing', {isAvailable: false}, 0, 1, true],
])('a store that %s', async (_case, store, events, opened, stays) => {
  Object.assign(storeReviewStandIn, store);
  await openScreen('regular', 'General', {screen: 'RateOnAppStoreModal'});
  await press('rate-kelvo-button');
  await waitFor(() => expect(linksStandIn.opened).toHaveLength(opened));
  if (!stays) await waitFor(() => expect(screen.queryByTestId('rate-kelvo-button')).toBeNull());
  expect(analyticsStandIn.events.filter(({event}) => event === 'in_app_review_modal_opened')).toHaveLength(events);
  expect(Boolean(screen.queryByTestId('rate-kelvo-button'))).toBe(stays);
});

test.each([
  ['matched', {}, false],
  ['without electronic prescriptions', {updatedGpNotEpsEnabled: true}, true],
])('a new GP practice, %s, is acknowledged once the pharmacy says so', async (_case, customer, offersContact) => {
  Object.assign(pharmacy.person('gp-changed').customer ?? {}, customer);
  const place = {screen: 'GpUpdatedModal'} as const;
  const app = await openScreen('gp-changed', 'General', place);
  await screen.findByText(/^Clerkenwell Medical Practice, /);
  expect(Boolean(screen.queryByText('Phone Patient Care'))).toBe(offersContact);
  pharmacy.next('PATCH /customers/me/set-gp-change-modal-seen', {status: 500});
  fireEvent.press(screen.getByTestId('acknowledge-gp-change'));
  await waitFor(() => expect(screen.queryByTestId('acknowledge-gp-change')).toBeNull());
  expect(app.now.userState.customer?.gpUpdatedMessagingSeen).toBe(false);
});

test('the notice of a new GP practice names the one that the record has by now', async () => {
  const app = await openScreen('gp-changed', 'General', {screen: 'GpUpdatedModal'});
  await screen.findByText(/^Clerkenwell Medical Practice, /);
  Object.assign(pharmacy.person('gp-changed').customer ?? {}, {gp: 2});
  await act(() => app.now.getCurrentStatus());
  await screen.findByText(/^Hackney Road Surgery, /);
});
