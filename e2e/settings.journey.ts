import {FeatureFlags} from '@kelvo/feature-flags';
import {PASSWORD} from '@kelvo/local-pharmacy';
import {App} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

test('a patient chooses how the pharmacy reaches them, and the list says so', async () => {
  const phone = await app.patient('regular');
  const row = (testId: string) => phone.page.getByTestId(`${testId}-subtitle`).filter({visible: true});
  await phone.press('profile-icon');
  await phone.press('settings-icon');
  await phone.press('notfication-settings-row');
  await phone.press('delivery-status-row');
  await phone.press('com-pref-email-toggle');
  await phone.press('com-pref-push-toggle');
  await phone.look('notification-channels');
  await phone.page.goBack();
  await phone.press('marketing-updates-row');
  await phone.page.getByRole('switch').filter({visible: true}).click();
  await phone.look('community-updates');
  await phone.page.goBack();
  await row('marketing-updates-row').getByText('Subscribed').waitFor();
  expect(await row('delivery-status-row').innerText()).toBe('Unsubscribed');
  await phone.look('notification-settings');
});

test('a first notice about notifications leads to the settings, and from there to the tabs', async () => {
  const phone = await app.phone('/', {kept: {seenLandingScreen: 'true', promptedToUseBiometrics: 'newcomer'}});
  await phone.type('username', 'newcomer@example.com');
  await phone.press('login-screen-continue-button');
  await phone.type('password', PASSWORD);
  await phone.press('login-screen-login-button');
  await phone.see('App exclusive');
  await phone.look('prompt-notifications');
  await phone.page.getByText('Change my preferences').click();
  await phone.see('Community updates');
  await phone.page.getByLabel('navigate back').click();
  await phone.seeOrders();
});

test('feedback is sent once a day', async () => {
  const phone = await app.patient('regular');
  await phone.press('profile-icon');
  await phone.press('share-feedback-row');
  await phone.page.getByText('Not so good').click();
  await phone.type('feedback-text-area', 'I would like to see all my orders at once.');
  await phone.look('feedback');
  await phone.press('submit-feedback-button');
  await phone.page.getByTestId('new-review-body').waitFor();
  await phone.look('feedback-thanks');
  await phone.press('return-to-app-button');
  await phone.press('share-feedback-row');
  await phone.page.getByText('Not so good').click();
  await phone.see('24 hours.');
  await phone.press('return-to-app-button');
  await phone.press('share-feedback-row');
  await phone.page.getByText('Love it!').click();
  await phone.look('rate-the-app');
  await phone.press('rate-kelvo-button');
  await phone.page.getByRole('button', {name: 'Rate it'}).click();
  await phone.press('log-out-row');
  await phone.see('Log in to your account');
});

test('support leads to people and to articles', async () => {
  const phone = await app.patient('regular');
  await phone.press('profile-icon');
  await phone.press('support-icon');
  await phone.look('support');
  await phone.press('live-chat');
  await phone.page.getByRole('button', {name: 'Close', exact: true}).click();
  await Promise.all([phone.context.waitForEvent('page'), phone.press('article-POLOCIES_TERMS')]);
});

test.each([
  ['that suits the pharmacy', false],
  ['without electronic prescriptions', true],
])('a new GP practice %s is shown until the patient has seen it', async (_case, updatedGpNotEpsEnabled) => {
  app.pharmacy.records.flags[FeatureFlags.SelfServeGpUpdate] = true;
  Object.assign(app.pharmacy.person('gp-changed').customer ?? {}, {updatedGpNotEpsEnabled});
  const phone = await app.patient('gp-changed');
  const banner = phone.page.getByText('Your GP Practice has changed').filter({visible: true});
  await banner.click();
  await phone.see('We detected a change');
  await phone.look(updatedGpNotEpsEnabled ? 'gp-changed-no-eps' : 'gp-changed');
  await phone.press('acknowledge-gp-change');
  await phone.seeOrders();
  await banner.waitFor({state: 'hidden'});
});
