import {storage, storageStandIn} from '../../platform/storage';
import {asyncStorageGetData, asyncStorageRemoveItem, asyncStorageStoreData} from './asyncStorage';

afterEach(() => {
  jest.restoreAllMocks();
  storageStandIn.clear();
});

test('a record is kept as its JSON text, a text as it is', async () => {
  await asyncStorageStoreData({key: 'record', value: {id: '1'}});
  await asyncStorageStoreData({key: 'empty', value: ''});
  expect(await asyncStorageGetData('record')).toBe('{"id":"1"}');
  expect(await asyncStorageGetData('empty')).toBe('');
  await asyncStorageRemoveItem('record');
  expect(await asyncStorageGetData('record')).toBeUndefined();
});

test('a full or broken storage stops nothing, and no value reaches the log', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  for (const operation of ['get', 'set', 'remove'] as const)
    jest.spyOn(storage, operation).mockRejectedValue(new Error('quota'));
  await asyncStorageStoreData({key: 'lastUserLoginDetails', value: {username: 'ada@example.com'}});
  await asyncStorageRemoveItem('lastUserLoginDetails');
  expect(await asyncStorageGetData('lastUserLoginDetails')).toBeUndefined();
  expect(log.mock.calls.flat()).toEqual([
    'Failed to store lastUserLoginDetails in the async store.: quota',
    'Failed to remove lastUserLoginDetails from the async store.: quota',
    'Failed to get lastUserLoginDetails from the async store.: quota',
  ]);
});
