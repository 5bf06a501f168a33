import type {CustomerRepeat} from '@kelvo/model';
import {medicationReducer, noMedication} from './medicationReducer';

const repeat: CustomerRepeat = {id: 'repeat', description: 'Aspirin', createdAt: '2024-03-05T10:00:00Z'};
const request = {requestId: 'request', noOfItems: 1, created: '2024-03-05T10:00:00Z'};

test.each([
  [true, [], []],
  [false, [repeat], []],
  [false, [], [request]],
])('the medication tab is empty: %s', (isEmpty, repeatMedication, repeatRequests) => {
  const payload = {repeatMedication, repeatRequests, sectionedRepeatMedication: []};
  const state = medicationReducer(noMedication, {type: 'SET_REPEATS', payload});
  expect(state).toEqual({...payload, shouldShowEmptyState: isEmpty, lastUpdated: expect.stringMatching(/\.\d{3}Z$/)});
});

test('a request that is being prepared outlasts a reload, but not its sending', () => {
  const prepared = {...noMedication, selectedRequests: [repeat], gpNote: 'Thank you'};
  const payload = {repeatMedication: [repeat], repeatRequests: [], sectionedRepeatMedication: []};
  expect(medicationReducer(prepared, {type: 'SET_REPEATS', payload})).toMatchObject(prepared);
  expect(medicationReducer(prepared, {type: 'SET_REPEAT_REQUESTS', payload: [request]})).toEqual({
    ...noMedication,
    repeatRequests: [request],
  });
});

test('what was requested is never asked for again, whichever load tells of it', () => {
  const other = {...repeat, id: 'other'};
  const lists = {repeatRequests: [], sectionedRepeatMedication: [{title: 'Other items', data: [repeat, other]}]};
  const prepared = {...noMedication, ...lists, repeatMedication: [repeat, other], selectedRequests: [repeat, other]};
  const requested = {...repeat, hasOpenRepeatRequest: true};

  const before = {...lists, repeatMedication: [repeat, other], asOf: 1};
  const sent = medicationReducer(prepared, {type: 'SET_REQUESTED', payload: {items: [repeat], asOf: 2}});
  expect(sent).toMatchObject({
    repeatMedication: [requested, other],
    sectionedRepeatMedication: [{data: [requested, other]}],
  });
  // A load that began before the request was sent doesn't know of it.
  expect(medicationReducer(sent, {type: 'SET_REPEATS', payload: before})).toBe(sent);

  const after = {...lists, repeatMedication: [requested, other], asOf: 3};
  expect(medicationReducer(prepared, {type: 'SET_REPEATS', payload: after}).selectedRequests).toEqual([other]);

  // Its answer was lost, but it has arrived: its note isn't for the next one.
  const unanswered = {...prepared, selectedRequests: [repeat], gpNote: 'Thank you', sending: 'failed' as const};
  expect(medicationReducer(unanswered, {type: 'SET_REPEATS', payload: after}).gpNote).toBeUndefined();
});
