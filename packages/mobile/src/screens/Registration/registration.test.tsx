import {FeatureFlags} from '@kelvo/feature-flags';
import {PASSWORD} from '@kelvo/local-pharmacy';
import type {RegistrationDetails} from '@kelvo/model';
import {act, fireEvent, render, screen, waitFor, waitForElementToBeRemoved} from '@testing-library/react-native';
import {press, turnOn, type} from '../../../testing/hand';
import {hurryTenSeconds} from '../../../testing/hurry';
import {pharmacy} from '../../../testing/pharmacy';
import {App} from '../../app/App';
import {storage, storageStandIn} from '../../platform/storage';

beforeEach(() => storage.set('seenLandingScreen', 'true'));
afterEach(() => storageStandIn.clear());

const KEEP = 'PATCH /registrations/me';
const contact = {mobile: '+447700900123'};
const home = {addressLine1: '1 High Street', addressPostTown: 'LONDON', addressPostcode: 'N1 1AA'};
const practice = {gp: 1};
const exemption = {exemptionUpdated: '2024-03-05T10:00:00Z'};

/** Somebody who has given these answers, besides their name and date of birth, comes back to go on. */
async function resume(answers: Partial<RegistrationDetails> = {}) {
  // What fails here on purpose is logged.
  jest.spyOn(console, 'error').mockImplementation();
  Object.assign(pharmacy.person('half-registered').registration ?? {}, answers);
  render(<App />);
  await type('username', 'half-registered@example.com');
  await press('login-screen-continue-button');
  await type('password', PASSWORD);
  await press('login-screen-login-button');
}

const lastKept = () => pharmacy.received(KEEP).at(-1)?.body;

test('a landline alone is kept after a warning, and once the pharmacy is back', async () => {
  await resume();
  await type('landline-number', '020 7946 0123');
  await press('enter-contact-number-continue-button');
  await screen.findByText('Mobile number missing');
  expect(pharmacy.received(KEEP)).toEqual([]);

  pharmacy.next(KEEP, {offline: true});
  await press('no-mobile-modal-continue-button');
  await press('retry-button');
  await screen.findByTestId('enter-home-address');
  expect(lastKept()).toMatchObject({attributes: {mobile: '', landline: '+442079460123', givenNames: 'Dev'}});
});

test('an answer that is pressed while the sheet tries an older one again is sent after it', async () => {
  await resume();
  await type('mobile-number', '07700 900123');
  pharmacy.next(KEEP, {status: 500});
  await press('enter-contact-number-continue-button');
  const answer = pharmacy.hold(KEEP);
  await press('retry-button');
  await waitFor(() => expect(pharmacy.received(KEEP)).toHaveLength(2));
  await press('close-button');
  await type('mobile-number', '07700 900456');
  await press('enter-contact-number-continue-button');
  await waitFor(() => expect(screen.getByTestId('enter-contact-number-continue-button')).toBeDisabled());
  await act(async () => answer());
  await screen.findByTestId('enter-home-address');
  await waitFor(() => expect(pharmacy.person('half-registered').registration?.mobile).toBe('+447700900456'));
});

describe('the consent to marketing', () => {
  const SAVE_CONSENT = 'PATCH /customers/me/dataconsent';

  async function openStep(isHeld: boolean) {
    pharmacy.records.flags[FeatureFlags.NominationJourney] = true;
    pharmacy.person('half-registered').dataConsent.marketing_emails = isHeld;
    await resume();
    return screen.findByTestId('marketing-slider');
  }

  test.each([
    ['a no stays a no', {isHeld: false, said: false, incident: {status: 500}, shown: false}],
    ['a withdrawal has to be made again', {isHeld: true, said: false, incident: {status: 500}, shown: true}],
    ['a yes has to be given again', {isHeld: false, said: true, incident: {status: 500}, shown: false}],
    [
      'a yes whose answer alone got lost is one',
      {isHeld: false, said: true, incident: {answerLost: true}, shown: true},
    ],
  ])(
    'shows as the pharmacy holds it when it could not be saved: %s',
    async (_case, {isHeld, said, incident, shown}) => {
      const slider = await openStep(isHeld);
      await waitFor(() => expect(slider.props.value).toBe(isHeld));
      if (said !== isHeld) await turnOn('marketing-slider', said);
      pharmacy.next(SAVE_CONSENT, incident);
      // A landline alone keeps them at the step.
      await type('landline-number', '020 7946 0123');
      await press('enter-contact-number-continue-button');
      await waitFor(() => expect(console.error).toHaveBeenCalledWith(expect.stringMatching('update data consent')));
      await waitFor(() => expect(slider.props.value).toBe(shown));
      await press('no-mobile-modal-continue-button');
      await waitFor(() => expect(pharmacy.received(SAVE_CONSENT)).toHaveLength(2));
      expect(pharmacy.person('half-registered').dataConsent.marketing_emails).toBe(shown);
    },
  );

  test('stays as the patient has set it when it is read late', async () => {
    const answer = pharmacy.hold('GET /customers/me/dataconsent');
    await openStep(true);
    await turnOn('marketing-slider');
    await turnOn('marketing-slider', false);
    await act(async () => answer());
    await type('mobile-number', '07700 900123');
    await press('enter-contact-number-continue-button');
    await screen.findByTestId('enter-home-address');
    expect(pharmacy.person('half-registered').dataConsent.marketing_emails).toBe(false);
  });
});

test('who goes back while an answer is on its way stays there, and two presses send it once', async () => {
  await resume();
  await type('mobile-number', '07700 900123');
  const answer = pharmacy.hold(KEEP);
  await press('enter-contact-number-continue-button');
  const button = screen.getByTestId('enter-contact-number-continue-button');
  fireEvent.press(button);
  await waitFor(() => expect(button).toBeDisabled());
  fireEvent.press(screen.getByLabelText('go back'));
  await screen.findByTestId('enter-dob');
  await act(async () => answer());
  await waitFor(() => expect(pharmacy.person('half-registered').registration?.mobile).toBe('+447700900123'));
  expect(pharmacy.received(KEEP)).toHaveLength(1);
  expect(screen.queryByTestId('enter-home-address')).toBeNull();
});

test.each([
  ['slow', {offline: false}],
  ['never answered', {offline: true}],
])('a step that is sent after another that is %s brings the answer to that one too', async (_, incident) => {
  await resume({...contact, ...home});
  await screen.findByTestId('near-gps');
  for (const step of ['enter-home-address', 'enter-contact-number']) {
    fireEvent.press(screen.getByLabelText('go back'));
    await screen.findByTestId(step);
  }
  const answer = pharmacy.hold(KEEP, incident);
  await hurryTenSeconds(async () => {
    await type('mobile-number', '07700 900456');
    await press('enter-contact-number-continue-button');
    await waitFor(() => expect(pharmacy.received(KEEP)).toHaveLength(1));
    fireEvent.press(screen.getByLabelText('go back'));
    await press('dob-continue-button');
    if (!incident.offline) await act(async () => answer());
    await screen.findByDisplayValue('+447700900456');
  });
  answer();
  expect(lastKept()).toMatchObject({attributes: {mobile: '+447700900456'}});
  expect(pharmacy.received(KEEP)).toHaveLength(2);
});

describe('a home address', () => {
  const flat = {...home, addressLine2: 'Flat 3', addressLatitude: 51.5, addressLongitude: -0.1};

  test('takes the place of the whole one before', async () => {
    await resume({...contact, ...flat});
    await screen.findByTestId('near-gps');
    fireEvent.press(screen.getByLabelText('go back'));
    await type('search-address-field', 'Mare Street');
    await press('suggested-address-0');
    await screen.findByTestId('same-day-info');
    await press('select-address-modal-confirm-button');
    await screen.findByText(/results found near E8 4RP/);
    expect(pharmacy.person('half-registered').registration).toMatchObject({
      addressLine1: '14 Mare Street',
      addressLine2: null,
      addressLatitude: null,
    });
  });

  test('can be picked again when its deliveries could not be checked', async () => {
    await resume(contact);
    await type('search-address-field', 'Rosebery');
    const fail = pharmacy.hold('POST /orders/is-address-serviceable', {status: 500});
    await press('suggested-address-0');
    await screen.findByRole('progressbar');
    fail();
    await screen.findByText('Something went wrong');
    await press('suggested-address-1');
    await screen.findByTestId('confirm-home-address-modal');
    await press('select-address-modal-confirm-button');
    await screen.findByTestId('near-gps');
    expect(lastKept()).toMatchObject({attributes: {addressLine1: '2 Rosebery Avenue'}});
  });

  test('that is still being looked up asks nothing of who has gone to type it', async () => {
    const behind = {includeHiddenElements: true};
    await resume(contact);
    await type('search-address-field', 'Rosebery');
    const answer = pharmacy.hold('POST /orders/is-address-serviceable');
    await press('suggested-address-0');
    await press('enter-address-manually');
    await screen.findByTestId('manual-address-line1');
    answer();
    await screen.findByTestId('suggested-address-0', behind);
    expect(screen.queryByTestId('confirm-home-address-modal', behind)).toBeNull();
  });

  test('can be typed, and tells nothing of the last one when its check fails', async () => {
    await resume(contact);
    await press('enter-address-manually');
    await type('manual-address-line1', '1 Rosebery Avenue');
    await type('manual-address-postTown', 'London');
    expect(screen.getByTestId('confirm-manual-address-button')).toBeDisabled();
    await type('manual-address-postCode', ' ec1r 4rn');
    await press('confirm-manual-address-button');
    await screen.findByTestId('same-day-info');
    await press('confirm-address-modal-change-button');

    pharmacy.next('POST /orders/is-address-serviceable', {offline: true});
    await type('manual-address-postCode', 'TR18 2LT');
    await press('confirm-manual-address-button');
    await waitForElementToBeRemoved(() => screen.queryByTestId('confirm-home-address-modal'));
    await press('confirm-manual-address-button');
    await screen.findByTestId('out-of-radius-warning');
    await press('select-address-modal-confirm-button');
    await screen.findByTestId('near-gps');
  });
});

describe('a GP practice', () => {
  const SEARCH = 'GET /general-practices/paginated';

  test('is searched for when the nearest ones are not known, ten at a time', async () => {
    pharmacy.next('GET /general-practices/nearest', {status: 500});
    await resume({...contact, ...home});
    await screen.findByText('Find your GP');
    await type('find-gp-search-field', 'nobody');
    await screen.findByText(/we found 0 results/);
    await type('find-gp-search-field', 'park');
    await screen.findByText('14 search results found');
    fireEvent(screen.getByTestId('near-gps'), 'endReached');
    await waitFor(() => expect(pharmacy.received(SEARCH).map(({query}) => query.page)).toEqual(['1', '1', '2']));
    await press('select-gp-9');
    await press('confirm-gp-modal-confirm-button');
    await screen.findByTestId('nhs-number-entry');
    expect(lastKept()).toMatchObject({attributes: {gp: 19, gpOdsCode: 'E80019'}});
  });

  test('is found by the later of two searches that cross, with pages of its own', async () => {
    const sizes = {layoutMeasurement: {height: 400}, contentSize: {height: 900}};
    const asked = () => pharmacy.received(SEARCH).map(({query}) => `${query.q} ${query.page}`);
    /** The end is near, as it is for each list of ten. */
    function seeList() {
      const list = screen.getByTestId('near-gps');
      fireEvent(list, 'layout', {nativeEvent: {layout: sizes.layoutMeasurement}});
      fireEvent(list, 'contentSizeChange', 358, sizes.contentSize.height);
    }

    pharmacy.next('GET /general-practices/nearest', {status: 500});
    await resume({...contact, ...home});
    await type('find-gp-search-field', 'park');
    await screen.findByText('14 search results found');
    const answer = pharmacy.hold(SEARCH);
    await type('find-gp-search-field', 'surgery');
    await waitFor(() => expect(asked()).toEqual(['park 1', 'surgery 1']));
    seeList();
    answer();
    await screen.findByText('17 search results found');

    pharmacy.next(SEARCH, {status: 500});
    seeList();
    await waitFor(() => {
      fireEvent.scroll(screen.getByTestId('near-gps'), {nativeEvent: {...sizes, contentOffset: {y: 100}}});
      expect(asked()).toEqual(['park 1', 'surgery 1', 'surgery 2', 'surgery 2']);
    });
  });

  test('without electronic prescriptions cannot be chosen', async () => {
    await resume({...contact, ...home});
    fireEvent.press(await screen.findByText('OLD PAPER SURGERY'));
    expect(screen.getByTestId('gp-no-eps')).toBeOnTheScreen();
    expect(screen.queryByTestId('confirm-gp-modal')).toBeNull();
  });
});

test('an exemption can be taken back, and the patient is registered once although the answer got lost', async () => {
  pharmacy.records.flags[FeatureFlags.HRTPrePaymentCertificationExemption] = false;
  await resume({...contact, ...home, ...practice});
  await press('nhs-number-skip');
  await press('have-exemption');
  expect(screen.queryByTestId('exemption-list-letter-W')).toBeNull();
  await press('exemption-list-letter-E');
  pharmacy.next('PATCH /registrations/me/exemption', {offline: true});
  await press('confirm-exemption-modal-confirm-button');
  await press('retry-button');
  await screen.findByTestId('nomination');

  fireEvent.press(screen.getByLabelText('go back'));
  await screen.findByTestId('exemptions-list');
  fireEvent.press(screen.getByLabelText('go back'));
  const paying = await screen.findByTestId('pay-for-prescriptions');
  fireEvent.press(paying);
  fireEvent.press(paying);

  await turnOn('nomination-slider');
  await turnOn('marketing-slider');
  // Once more for the exemption that got lost on its way, but not for the second press.
  expect(pharmacy.received('PATCH /registrations/me/exemption')).toHaveLength(3);
  pharmacy.next('POST /customers/me', {answerLost: true});
  await press('nomination-submit');
  await screen.findByText('Welcome to the Kelvo app');
  expect(pharmacy.received('POST /customers/me')).toHaveLength(1);
  const {customer, dataConsent} = pharmacy.person('half-registered');
  expect(customer).toMatchObject({givenNames: 'Dev', gp: 1, nominationConsent: true});
  expect(customer?.exemptionCode).toBeUndefined();
  expect(dataConsent.marketing_emails).toBe(true);
});

test('an exemption that is taken back while the NHS number is on its way doesn’t return with it', async () => {
  await resume({...contact, ...home, ...practice, exemptionCode: 'E'});
  const {registration} = pharmacy.person('half-registered');
  pharmacy.next(KEEP, {delay: 1000});
  await type('nhs-number-entry', '943 476 5919');
  await press('nhs-number-continue');
  await press('nhs-number-skip');
  await press('pay-for-prescriptions');
  await screen.findByTestId('nomination');
  await waitFor(() => expect(registration).toHaveProperty('nhsNumber'));
  expect(registration?.exemptionCode).toBeNull();
});

test('a registration that the pharmacy refuses can be sent again', async () => {
  await resume({...contact, ...home, ...practice, ...exemption});
  await turnOn('nomination-slider');
  pharmacy.next('POST /customers/me', {status: 500});
  await press('nomination-submit');
  await waitFor(() => expect(pharmacy.received('POST /customers/me')).toHaveLength(1));
  await press('nomination-submit');
  await screen.findByText('Welcome to the Kelvo app');
});
