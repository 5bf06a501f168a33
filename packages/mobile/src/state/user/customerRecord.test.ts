import {singleElement} from '@kelvo/model';
import {act, waitFor} from '@testing-library/react-native';
import {openApp} from '../../../testing/AppState';
import {pharmacy} from '../../../testing/pharmacy';

test('when the answers to two changes cross, the record is as the pharmacy holds it', async () => {
  const app = openApp(() => undefined);
  await app.signIn('regular');
  const {changeCustomer, stores} = app.now;
  const change = (mobile: string) => changeCustomer(() => stores.customers.updateCustomerNumbers(mobile), ['mobile']);

  const body = singleElement({mobile: '+447700900111'});
  const answer = pharmacy.hold('PATCH /customers/me/change-contact-details', {status: 200, body});
  const first = change('+447700900111');
  await act(() => change('+447700900222'));
  await act(async () => {
    answer();
    await first;
  });
  expect(app.now.userState.customer?.mobile).toBe('+447700900222');
});

test('whoever has asked for the record gets it, also when a later answer lands first', async () => {
  const app = openApp(() => undefined);
  await app.signIn('regular');
  const asked = pharmacy.received('GET /customers/me/consent').length;
  const answer = pharmacy.hold('GET /customers/me/consent');
  const first = app.now.readCustomer();
  await waitFor(() => expect(pharmacy.received('GET /customers/me/consent')).toHaveLength(asked + 1));

  Object.assign(Object(pharmacy.person('regular').customer), {mobile: '+447700900222'});
  await act(() => app.now.getCurrentStatus());
  answer();
  expect(await first).toMatchObject({mobile: '+447700900222'});
});
