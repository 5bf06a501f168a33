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
