import {multiElements} from '@kelvo/model';
import {pharmacy} from '../../testing/pharmacy';
import {openStores} from '../../testing/stores';
import {ApiClient, getApiUrl, getMany, getManyWithMeta, path} from './apiClient';

const base = 'https://api.example/v1/';

test.each([
  [['auth', 'authorize'], undefined, 'auth/authorize'],
  [['a/b', 'ann@lee.uk'], undefined, 'a%2Fb/ann%40lee.uk'],
  [['x'], {}, 'x?'],
  [
    ['x'],
    {sort: '-created_at', filter: {near: true}, ids: [1, 2], none: null, gone: undefined, text: "it's (1) é"},
    'x?sort=-created_at&filter%5Bnear%5D=true&ids%5B0%5D=1&ids%5B1%5D=2&none=&text=it%27s%20%281%29%20%C3%A9',
  ],
])('the address of %j with the query %j', (segments, query, expected) => {
  expect(getApiUrl(base, segments, query)).toBe(base + expected);
});

test('a value in a path is one segment and leads nowhere else', () => {
  expect(path`/card/${'ann+1@lee.uk'}/${'a/../b?c#d%2F'}`).toBe('/card/ann%2B1@lee.uk/a%2F..%2Fb%3Fc%23d%252F');
  for (const id of ['.', '..']) expect(() => path`/orders/${id}`).toThrow();
});

test('lists are opened, and what is no list is refused', () => {
  const paging = {
    pageNo: 1,
    pageSize: 10,
    totalCount: 0,
    startingIndex: 0,
    totalPageCount: 0,
    totalCountExcludingFilter: 0,
  };
  expect(getMany(multiElements([]))).toEqual([]);
  expect(getManyWithMeta(multiElements([1], undefined, paging))).toEqual({elements: [1], meta: {paging}});
  for (const answer of [undefined, '', {attributes: {}}])
    expect(() => getMany(answer)).toThrow('Expected response with elements');
  for (const answer of [undefined, multiElements([]), multiElements([], undefined, undefined, {})])
    expect(() => getManyWithMeta(answer)).toThrow('Expected response with elements and paging metadata');
});

test.each(['ios', 'rna'] as const)('each request says that it comes from the %s app', async app => {
  await new ApiClient(app).get({url: '/general-practices/1'});
  expect(pharmacy.calls[0].headers).toMatchObject({app, accept: 'application/json'});
});

test('a failure carries the status and what the pharmacy says about it; a deletion answers with its status', async () => {
  const {api} = openStores().auth;
  pharmacy.next('GET /', {status: 409, body: {error: 'TIMESLOT_EXPIRED', errorDetail: 'Too late'}});
  await expect(api.get({url: '/'})).rejects.toMatchObject({
    response: {status: 409, data: {error: 'TIMESLOT_EXPIRED', errorDetail: 'Too late'}},
  });
  pharmacy.next('DELETE /', {status: 204});
  expect(await api.delete({url: '/'})).toMatchObject({status: 204});
});

test('a web page in place of an answer is a failure; an empty answer and a plain word are not', async () => {
  const {auth} = openStores();
  const page = '<!DOCTYPE html><html><body>Back soon</body></html>';
  pharmacy.next('PATCH /', {status: 200, body: `\n${page}`});
  await expect(auth.api.patch({url: '/', attributes: {}})).rejects.toMatchObject({
    code: 'ERR_NETWORK',
    message: expect.not.stringContaining('Back soon'),
  });

  for (const body of ['', 'OK']) {
    pharmacy.next('PATCH /', {status: 200, body});
    expect(await auth.api.patch({url: '/', attributes: {}})).toBe(body);
  }
  // It leads on to the pharmacy's web app.
  pharmacy.next('GET /auth/authorize', {status: 200, body: page});
  await auth.beginCustomerAuth('ann@lee.uk');
});

test('a request without a file sends its body as it is', async () => {
  const body = {attributes: {email: 'a@b.uk', agreedTermsAndConditions: true}};
  await openStores().auth.api.request({method: 'POST', url: '/auth/users', body, files: []});
  expect(pharmacy.calls[0].body).toEqual(body);
});
