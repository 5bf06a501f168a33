/*
 * Pins the shape of each kind of response: which keys are present, which status is the default and
 * how paging is counted. The strict comparisons matter, as they also fail on a key that is present
 * but undefined.
 */
import {
  buildPagingMetadata,
  errorResponse,
  isMultiElementResponse,
  isSingleElementResponse,
  meta,
  multiElements,
  ResponseStatus,
  singleElement,
} from './responses';

test('an answer carries one record, a list or an error', () => {
  const paging = buildPagingMetadata(3, 20, 45, 60);

  // A status of 0 is falsy, so the default of 200 replaces it.
  expect(singleElement({id: 1}, 0 as ResponseStatus)).toEqual({status: 200, attributes: {id: 1}});
  // Without paging or extra there must be no `meta` key at all.
  expect(multiElements([])).toStrictEqual({status: 200, elements: []});
  expect(multiElements([1, 2], ResponseStatus.Accepted, paging)).toStrictEqual({
    status: 202,
    elements: [{attributes: 1}, {attributes: 2}],
    meta: {paging},
  });
  expect(multiElements([], undefined, undefined, {unread: 2})).toStrictEqual({
    status: 200,
    elements: [],
    meta: {extra: {unread: 2}},
  });
  // The new meta replaces the old one, so the paging is gone.
  expect(meta(multiElements([], 200, paging), {extra: {}}).meta).toEqual({extra: {}});
  expect(errorResponse('NOT_FOUND')).toEqual({status: 500, error: 'NOT_FOUND'});
});

// 45 elements in pages of 20 need 3 pages, and page 3 starts at index 40. Exactly 40 need 2, and
// none need 0.
test.each([
  [[3, 20, 45, 60], {startingIndex: 40, totalPageCount: 3, totalCount: 45, totalCountExcludingFilter: 60}],
  [[1, 20, 0, 60], {startingIndex: 0, totalPageCount: 0}],
  [[2, 20, 40, 40], {startingIndex: 20, totalPageCount: 2}],
] as const)('paging of %p', ([pageNo, pageSize, total, unfiltered], expected) => {
  expect(buildPagingMetadata(pageNo, pageSize, total, unfiltered)).toMatchObject(expected);
});

// A single record is known by its `attributes` key even when the value is undefined, but a list
// with null elements is no list.
test.each([
  [singleElement(undefined), true, false],
  [multiElements([]), false, true],
  [{elements: null}, false, false],
  [undefined, false, false],
  ['text', false, false],
])('%j: one record %p, a list %p', (response, isSingle, isMulti) => {
  expect(isSingleElementResponse(response)).toBe(isSingle);
  expect(isMultiElementResponse(response)).toBe(isMulti);
});
