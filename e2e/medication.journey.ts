import {FeatureFlags} from '@kelvo/feature-flags';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

const SENT = 'POST /repeat-requests';

async function openMedication(person: string): Promise<Phone> {
  const phone = await app.patient(person);
  await phone.press('medication-icon');
  return phone;
}

async function choose(phone: Phone, ...items: string[]) {
  for (const item of items) await phone.press(`select-repeat-med-item-repeat-${item}`);
  await phone.press('select-request-items-button');
  await phone.see('Request summary');
}

test('a first request is explained, carries a note, and is followed to its details', async () => {
  const phone = await openMedication('regular');
  await phone.see('Awaiting GP approval');
  await phone.look('medication-requests');
  await phone.press('medication-tab');
  await phone.look('medication-items');
  await phone.press('request-medication-button');
  await phone.see('Wait for GP approval');
  await phone.look('how-requests-work');
  await phone.press('dont-show-again');
  await phone.see('Select items to request');
  await phone.look('select-request-items');
  await choose(phone, 'levothyroxine', 'salbutamol');
  await phone.press('add-note-to-gp-button');
  await phone.page.getByTestId('gp-note-input').fill('I travel from Friday. '.repeat(12));
  await phone.see('200/200');
  await phone.look('note-to-gp');
  await phone.page.getByText('Add note', {exact: true}).click();
  await phone.look('request-summary');
  await phone.page.getByTestId('send-request-button').dblclick();
  await phone.see('Our pharmacists are now processing your medication request.');
  await phone.look('request-sent');
  await phone.press('whats-next-button');
  await phone.look('whats-next');
  await phone.press('check-back-later-button');

  expect(app.pharmacy.received(SENT)).toHaveLength(1);
  await phone.press('requests-tab');
  await phone.page.getByText('Processing request').first().click();
  await phone.see('Your medication request is being forwarded to your GP.');
  await phone.look('request-details');
  await phone.page.getByLabel('go back').click();

  // What was asked for can't be asked for again, nor is the explanation repeated.
  await phone.press('request-medication-button');
  await phone.see('Select items to request');
  await phone.page.getByTestId('select-repeat-med-item-repeat-levothyroxine').click({force: true});
  expect(await phone.page.getByTestId('select-request-items-button').isDisabled()).toBe(true);
  await phone.look('all-requested');
});

test('back from a sent request finds nothing left to send', async () => {
  const phone = await openMedication('regular');
  await phone.press('request-medication-button');
  await phone.press('new-request-button');
  await choose(phone, 'levothyroxine');
  await phone.press('send-request-button');
  await phone.see('Request sent');
  await phone.page.goBack();
  await phone.see('Request summary');
  expect(await phone.page.getByTestId('send-request-button').isDisabled()).toBe(true);
  await phone.page.getByLabel('navigate back').filter({visible: true}).click();
  await phone.see('Awaiting GP approval');
});

test('Auto Delivery shows where the medication will go', async () => {
  app.pharmacy.records.flags[FeatureFlags.AutoCheckoutToggles] = true;
  const phone = await openMedication('pays-nothing');
  await phone.press('request-medication-button');
  await phone.press('new-request-button');
  await choose(phone, 'salbutamol');
  await phone.press('request-continue-button');
  await phone.see('8 Canal Street, Manchester, M1 3HE');
  await phone.look('request-delivery-address');
  await phone.press('send-request-button');
  await phone.press('whats-next-button');
  await phone.page.getByText('If you need to change your request').click();
  await phone.see('Making changes to your request');
  await phone.page.waitForTimeout(400);
  await phone.look('changing-a-request');
});

test('a nomination given again brings the medication back', async () => {
  const {repeats, repeatRequests} = app.pharmacy.person('regular');
  Object.assign(app.pharmacy.person('not-nominated'), {repeats, repeatRequests});
  const phone = await openMedication('not-nominated');
  await phone.page.getByTestId('medication-index').getByTestId('nominate-button').click();
  await phone.see('Awaiting GP approval');
  await phone.press('request-medication-button');
  await phone.see('Wait for GP approval');
});

test.each([
  ['gp-refuses', 'Your GP doesn’t accept requests from us on your behalf'],
  ['not-nominated', 'Nominate'],
  ['guest', 'Full access to Kelvo'],
  ['private', 'NHS'],
  ['newcomer', 'There is currently no repeat medication available'],
])('%s sees why there is nothing to request', async (person, reason) => {
  app.pharmacy.records.flags[FeatureFlags.GPUnableToAcceptThirdPartyRequestsBanner] = true;
  Object.assign(app.pharmacy.person(person).customer ?? {}, {notificationModalSeen: true});
  const phone = await openMedication(person);
  await phone.see(new RegExp(reason));
  await phone.look(`medication-${person}`);
});
