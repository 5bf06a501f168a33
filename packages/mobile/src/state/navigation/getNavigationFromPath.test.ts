import {getNavigationFromPath} from './getNavigationFromPath';

const order = ['Order', {screen: 'Details', params: {id: '8f2c'}}];

test.each([
  ['/order/8f2c', order],
  ['/order/8f2c/track', order],
  ['/order/8f2c/redeliver?from=email', order],
  ['/one-page-order/8f2c', order],
  ['/order/request', ['Order', {screen: 'Details', params: {id: 'request'}}]],
  ['/deactivate-my-nomination/nominationRemoved=true', ['Main', {screen: 'ProfileMain'}]],
  ['/deactivate-my-nomination', ['Profile', {screen: 'RemoveNomination', params: {feedbackOnly: true}}]],
  ['/repeat-request', ['Medication', {screen: 'SelectRequestItems'}]],
  ['/profile?email-updated', ['Profile', {screen: 'PersonalDetails', params: {emailUpdated: true}}]],
  ['/profile?other', ['Profile', {screen: 'PersonalDetails', params: {emailUpdated: false}}]],
  ['/profile', ['Profile', {screen: 'PersonalDetails', params: {emailUpdated: undefined}}]],
  ['/my-account/auto-delivery', ['Profile', {screen: 'AddressBook'}]],
  ['/my-account/auto-delivery/', undefined],
  ['/', undefined],
])('%s', (path, place) => expect(getNavigationFromPath(path)).toEqual(place));

test.each(['/orders', '/order/', '/order/..', '/order/.', '/order/a/b', '/order/a%2F..', '/order/a\\b', '/order/a#b'])(
  '%s names no order',
  path => expect(getNavigationFromPath(path)).toBeUndefined(),
);
