import type {Customer} from '@kelvo/model';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Surroundings} from '../app/gallery/Surroundings';
import {UserProvider} from '../state/user/UserContext';
import {getStepsRemaining} from './getStepsRemaining';
import {KelvoToast} from './KelvoToast';
import {RegisterForNHS} from './RegisterForNHS';

const address = {addressLine1: '1 High Street', addressPostTown: 'London', addressPostcode: 'SW1A 1AA'};
const all = {
  ...address,
  mobile: '07700 900123',
  gp: 1,
  exemptionUpdated: '2024-03-01T09:00:00Z',
  nominationConsent: true,
};

test.each<[string, Partial<Customer> | undefined, string[]]>([
  ['nobody', undefined, []],
  ['an address without its postcode', {...address, addressPostcode: ''}, []],
  ['a landline alone', {mobile: null, landline: '020 7946 0000'}, ['MOBILE']],
  ['a nomination that was refused', {...all, nominationConsent: false}, ['ADDRESS', 'MOBILE', 'GP', 'EXEMPTION']],
  ['everything', all, ['ADDRESS', 'MOBILE', 'GP', 'EXEMPTION', 'NOMINATION']],
])('%s completes the steps that it should', (_who, customer, done) => {
  const {stepsCompleted, stepsRemaining} = getStepsRemaining(customer);
  expect([...stepsCompleted].filter(([, isDone]) => isDone).map(([step]) => step)).toEqual(done);
  expect(stepsRemaining).toBe(5 - done.length);
});

const toNhs = 'Leads to General / PrivateToNhs';

test.each<[string, Partial<Customer>, boolean, string | null, string, string]>([
  ['with one step done', address, false, null, 'Register for NHS services', toNhs],
  ['with two', {...address, gp: 1}, false, 'You have 3 steps left to complete!', 'Complete registration', toNhs],
  ['with all', all, false, 'You have 0 steps left to complete!', 'Complete registration', toNhs],
  ['who is a guest', all, true, null, 'Register with Kelvo', 'Leads to Guest / GuestSetPassword'],
])('a patient %s is led on', (_who, given, isGuest, steps, button, place) => {
  const customer = {id: 'patient-1', email: 'ann@example.com', ...given};
  render(
    <UserProvider initialValue={{authorized: true, customer}}>
      <RegisterForNHS isGuest={isGuest} />
      <KelvoToast />
    </UserProvider>,
    {wrapper: Surroundings},
  );
  expect(screen.queryByText(/^You have/)?.props.children ?? null).toBe(steps);
  fireEvent.press(screen.getByRole('button', {name: button}));
  expect(screen.getByText(place)).toBeOnTheScreen();
});
