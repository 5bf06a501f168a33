import {PASSWORD} from '@kelvo/local-pharmacy';
import {type Customer, type ExemptionUpdate, multiElements, singleElement} from '@kelvo/model';
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {press, type} from '../../../testing/hand';
import {openScreen} from '../../../testing/openScreen';
import {pharmacy} from '../../../testing/pharmacy';
import {testChanges} from '../../../testing/recordChanges';
import {SkeletonLoad} from '../../components/SkeletonLoad';
import {imagePickerStandIn} from '../../platform/imagePicker';
import {appNavigation, goTo, type Place} from '../../state/navigation/navigation';

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

const CONSENT = 'PATCH /customers/me/consent';
const REASON = 'POST /customers/me/deactivate-nomination';
const NUMBERS = 'PATCH /customers/me/change-contact-details';
const EXEMPTION = 'PATCH /customers/me/exemption';
const UPLOAD = 'PUT /customers/me/evidence/upload';
const LINK = 'GET /customers/:id/evidence';

const customer = (person = 'regular') => pharmacy.person(person).customer as Customer;
const seeRoute = (name: string) => waitFor(() => expect(appNavigation.getCurrentRoute()?.name).toBe(name));
const sent = (request: string) =>
  pharmacy.received(request).map(({body}) => (body as {attributes: ExemptionUpdate}).attributes);

async function typeMobile(number: string) {
  await press('contact-numbers-item');
  await type('mobile-number-input', number);
  await press('continue-button');
}

async function pickPhoto() {
  await press('add-photo-evidence-button');
  fireEvent.press(await screen.findByText('Choose existing'));
}

async function claimBenefit() {
  await press('exemption-S');
  expect(await screen.findByTestId('confirm-exemption-button')).toBeDisabled();
  await type('benefit-name', 'Chidi Okafor');
  await type('benefit-ni-number', 'QQ123456C');
  await type('dob-day', '7');
  await type('dob-month', '3');
  await type('dob-year', '1950');
  await press('confirm-exemption-button');
}

const PERSONAL: Place = ['Profile', {screen: 'PersonalDetails'}];
const MEDICAL: Place = ['Profile', {screen: 'MedicalInfo'}];
const ACCOUNT: Place = ['Main', {screen: 'ProfileMain'}];
const ORDERS: Place = ['Main', {screen: 'OrdersMain'}];

testChanges({
  'another mobile number': {
    from: PERSONAL,
    make: () => typeMobile('07700 900-999'),
    request: NUMBERS,
    failed: 'Contact number could not be updated.',
    seenAt: PERSONAL,
    see: () => screen.queryByText('+447700900999'),
  },
  'another e-mail address': {
    from: ['Profile', {screen: 'EditEmailAddress'}],
    async make() {
      await type('new-email-address-input', 'amara@example.com');
      await type('confirm-email-address-input', 'amara@example.com');
      await press('continue-edit-email-button');
      await screen.findByText('Confirm your password');
      await type('confirm-email-address-input', PASSWORD);
      await press('confirm-password-button');
    },
    request: 'PATCH /customers/me/update-updated-email-address',
    failed: 'Failed to update email address',
    seenAt: PERSONAL,
    see: () => screen.queryByText('Verify'),
  },
  'an exemption that ends': {
    person: 'pays-nothing',
    from: MEDICAL,
    async make() {
      await press('nhs-exemption-status');
      await press('paid-exemption');
    },
    request: EXEMPTION,
    failed: 'Exemption update failed. Please try again.',
    seenAt: MEDICAL,
    see: () => screen.queryByTestId('add-exemption-details'),
  },
  'an exemption by benefit': {
    from: MEDICAL,
    async make() {
      await press('add-exemption-button');
      await claimBenefit();
    },
    request: EXEMPTION,
    failed: 'Exemption update failed. Please try again.',
    seenAt: MEDICAL,
    see: () => screen.queryByText(/^I get Pension Credit/),
  },
  'the end of a nomination': {
    from: ['Profile', {screen: 'RemoveNomination'}],
    make: () => press('remove-nomination-confirm-button'),
    request: CONSENT,
    failed: 'Something went wrong',
    seenAt: ACCOUNT,
    see: () => screen.queryByTestId('nominate-pharmacy'),
  },
  'a new nomination': {
    person: 'not-nominated',
    from: ACCOUNT,
    make: () => press('nominate-button'),
    request: CONSENT,
    failed: 'Something went wrong',
    seenAt: ACCOUNT,
    see: () => screen.queryByTestId('nomination-row'),
  },
  'an NHS number': {
    person: 'no-nhs-number',
    from: ORDERS,
    async make() {
      await type('nhs-number-entry', '9434765919');
      await press('nhs-number-required-button');
    },
    request: 'PATCH /customers/me/updateNhsNumber',
    seenAt: ORDERS,
    see: () => !screen.queryByTestId('nhs-number-required'),
  },
  'proof of who they are': {
    person: 'not-verified',
    from: ORDERS,
    async make() {
      imagePickerStandIn.photo = {uri: 'data:image/jpeg;base64,AAAA'};
      await press('select-id');
    },
    request: 'PUT /registrations/me/identity/upload',
    seenAt: ORDERS,
    see: () => screen.queryByTestId('verification-details'),
  },
});

const failures = {'is refused': {status: 400}, 'loses its answer': {answerLost: true}};

test.each(Object.entries(failures))('a photo is with the pharmacy when the first try %s', async (_how, incident) => {
  imagePickerStandIn.photo = {uri: 'data:image/png;base64,AAAA'};
  const app = await openScreen('pays-nothing', 'Profile', {screen: 'MedicalInfo'});
  await pickPhoto();
  pharmacy.next(UPLOAD, incident);
  await press('upload-evidence-button');
  await screen.findByText('Evidence upload failed. Please try again.');
  pharmacy.next(LINK, {status: 500});
  await press('upload-evidence-button');
  await screen.findByText('Exemption evidence uploaded');
  await seeRoute('MedicalInfo');
  const {exemptionEvidenceFileId} = customer('pays-nothing');
  expect(app.now.userState.customer).toMatchObject({exemptionEvidenceFileId});
  // What the phone didn't tell of the photo.
  expect(pharmacy.received(UPLOAD)[1].body).toMatch(/filename="image-\d{4}-.*Z"\s+Content-Type: image\/jpeg/);

  fireEvent.press(await screen.findByText('Try again'));
  const button = await screen.findByTestId('exemption-evidence-image');
  expect(screen.queryByTestId('update-evidence-button')).toBeNull();
  fireEvent(button.findByProps({resizeMode: 'contain'}), 'load');
  await screen.findByTestId('update-evidence-button');
});

test('another photo shows in place of the old one, which goes with its exemption', async () => {
  const exemptionEvidenceFileId = 'always-the-same';
  customer('pays-nothing').exemptionEvidenceFileId = exemptionEvidenceFileId;
  imagePickerStandIn.photo = {uri: 'data:image/png;base64,AAAA'};
  await openScreen('pays-nothing', 'Profile', {screen: 'MedicalInfo'});
  const photo = await screen.findByTestId('exemption-evidence-image');
  fireEvent(photo.findByProps({resizeMode: 'contain'}), 'load');
  await press('update-evidence-button');
  fireEvent.press(await screen.findByText('Choose existing'));
  const answer = pharmacy.hold(LINK);
  pharmacy.next(UPLOAD, {status: 200, body: singleElement({exemptionEvidenceFileId})});
  await press('upload-evidence-button');
  await seeRoute('MedicalInfo');
  const preview = screen.getByTestId('exemption-photo-evidence-preview');
  await waitFor(() => expect(preview.findAllByType(SkeletonLoad)).toHaveLength(1));
  expect(screen.queryByTestId('exemption-evidence-image')).toBeNull();
  await act(async () => answer());
  await screen.findByTestId('exemption-evidence-image');

  await press('nhs-exemption-status');
  await press('paid-exemption');
  await press('add-exemption-button');
  await press('exemption-U');
  await press('confirm-exemption-button');
  await screen.findByTestId('add-photo-evidence-button');
});

describe('a change of one contact number takes the other as it is by then:', () => {
  async function typeLandline(number: string) {
    await press('contact-numbers-item');
    await type('landline-number-input', number);
    await press('continue-button');
  }

  test.each([
    ['changed by the patient, though the answer was lost', {answerLost: true}, '+447700900999'],
    ['kept, though the patient wanted another', {status: 400}, '+447700900123'],
  ])('%s', async (_how, incident, mobile) => {
    customer().landline = '+442079460000';
    await openScreen('regular', 'Profile', {screen: 'PersonalDetails'});
    const answer = pharmacy.hold(NUMBERS, incident);
    await typeMobile('07700 900999');
    await typeLandline('07700 900999');
    await screen.findByText('Please enter a valid UK landline number.');
    await type('landline-number-input', '0161 496 0000');
    await press('continue-button');
    await act(async () => answer());
    await screen.findByText('Contact number updated.');
    expect(customer()).toMatchObject({mobile, landline: '+441614960000'});
  });

  test('corrected by the pharmacy’s team', async () => {
    await openScreen('regular', 'Profile', {screen: 'PersonalDetails'});
    await screen.findByText('+447700900123');
    act(() => appNavigation.goBack());
    Object.assign(customer(), {mobile: '+447700900321', landline: '+442079460000'});
    act(() => appNavigation.dispatch(goTo(...PERSONAL)));
    await screen.findByText('+447700900321');
    await typeLandline('0161 496 0000');
    await screen.findByText('Contact number updated.');
    expect(customer()).toMatchObject({mobile: '+447700900321', landline: '+441614960000'});
  });
});

test('who comes back while their exemption is on its way can choose once it is there', async () => {
  await openScreen('pays-nothing', 'Profile', {screen: 'MedicalInfo'});
  const answer = pharmacy.hold(EXEMPTION);
  await press('nhs-exemption-status');
  await press('paid-exemption');
  act(() => appNavigation.goBack());
  await press('nhs-exemption-status');
  const choices = () => within(screen.getByTestId('exemption-list')).queryAllByRole('button').length;
  await screen.findByTestId('exemption-list');
  expect(choices()).toBe(0);
  await act(async () => answer());
  await waitFor(() => expect(choices()).toBeGreaterThan(10));
});

test('a certificate is chosen without naming a claimant', async () => {
  await openScreen('regular', 'Profile', {screen: 'SelectExemption'});
  await press('exemption-S');
  await type('benefit-name', 'Chidi Okafor');
  await press('change-exemption-button');
  await waitFor(() => expect(screen.queryByTestId('benefit-exemption-form')).toBeNull());
  await press('exemption-U');
  await press('confirm-exemption-button');
  await seeRoute('MedicalInfo');
  expect(sent(EXEMPTION)).toEqual([{exemptionCode: 'U'}]);
  await screen.findByTestId('add-photo-evidence-button');
});

test('a GP practice that wasn’t there after signing in is asked for again', async () => {
  const practice = 'GET /general-practices/:id';
  pharmacy.next(practice, {status: 200, body: {attributes: null}});
  for (let tries = 0; tries < 2; tries++) pharmacy.next(practice, {status: 500});
  await openScreen('regular', 'Profile', {screen: 'MedicalInfo'});
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByTestId('call-gp-button');
});

describe('why a nomination is removed', () => {
  test('is told by a patient who can’t keep it any more, nor see it as active', async () => {
    await openScreen('regular', 'Profile', {screen: 'Nomination'});
    await press('remove-nomination-button');
    await press('removal-reason-0');
    const reason = pharmacy.hold(REASON);
    await press('remove-nomination-confirm-button');
    expect(screen.getByTestId('keep-nomination-button')).toBeDisabled();
    await waitFor(() => expect(pharmacy.received(REASON)).toHaveLength(1));
    act(() => appNavigation.goBack());
    await press('nominate-button');
    await screen.findByTestId('nomination-status');
    await act(async () => reason());
  });

  test('isn’t needed for the removal, nor asked twice', async () => {
    const app = await openScreen('regular', 'Profile', {screen: 'RemoveNomination'});
    await press('removal-reason-2');
    await type('removal-reason-feedback', 'Too far away');
    await press('removal-reason-0');
    pharmacy.next(REASON, {status: 500});
    await press('remove-nomination-confirm-button');
    await screen.findByText('Your nomination has been removed');
    await seeRoute('ProfileMain');
    expect(sent(REASON)).toEqual([{reasonId: 'moving'}]);
    expect(app.now.userState.customer?.nominationConsent).toBe(false);
  });

  test('can be told afterwards, which changes nothing else', async () => {
    await openScreen('regular', 'Profile', {screen: 'RemoveNomination', params: {feedbackOnly: true}});
    await press('removal-reason-2');
    await type('removal-reason-feedback', 'Too far away');
    await press('remove-nomination-confirm-button');
    await seeRoute('ProfileMain');
    expect(sent(REASON)).toEqual([{reasonId: 'other', feedback: 'Too far away'}]);
    expect(pharmacy.received(CONSENT)).toEqual([]);
  });

  test('is asked for once when there is nothing to choose from', async () => {
    const list = 'GET /customers/me/deactivate-nomination';
    pharmacy.next(list, {status: 200, body: multiElements([])});
    await openScreen('regular', 'Profile', {screen: 'RemoveNomination'});
    await press('remove-nomination-confirm-button');
    await seeRoute('ProfileMain');
    expect(pharmacy.received(list)).toHaveLength(1);
  });
});
