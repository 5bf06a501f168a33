import {PASSWORD} from '@kelvo/local-pharmacy';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
afterAll(() => app.close());
beforeEach(() => app.pharmacy.reset());

/** Amara has been asked before whether to sign in with her fingerprint, so the tabs open at once. */
const kept = {seenLandingScreen: 'true', promptedToUseBiometrics: 'regular'};

async function signIn(phone: Phone) {
  await phone.type('username', 'regular@example.com');
  await phone.press('login-screen-continue-button');
  await phone.type('password', PASSWORD);
  await phone.press('login-screen-login-button');
  await phone.seeOrders();
}

test('the tabs, and one screen back with the browser’s button', async () => {
  const phone = await app.phone('/', {kept});
  await signIn(phone);
  await phone.look('tabs');
  await phone.press('medication-icon');
  await phone.see('Awaiting GP approval');
  await phone.page.goBack();
  await phone.seeOrders();

  app.pharmacy.tellDevices('push', {
    notification: {title: 'On its way'},
    data: {type: 'order', url: '/order/regular-delivered/track'},
  });
  await phone.see('On its way');
  await phone.look('notification');
  await phone.page.getByRole('button', {name: 'Open'}).click();
  await phone.see('Order delivered');
  expect(phone.page.url()).toContain('regular-delivered');
  await phone.page.goBack();
  await phone.seeOrders();
});

test('half an hour without a touch or a key signs the patient out, also while the app is in the background', async () => {
  const phone = await app.phone('/', {kept});
  await phone.page.clock.install();
  await phone.page.reload();
  await signIn(phone);
  await phone.page.clock.fastForward('20:00');
  await phone.press('profile-icon');
  await phone.page.clock.fastForward('20:00');
  await phone.page.keyboard.press('Tab');
  await phone.page.clock.fastForward('20:00');
  await phone.page.getByTestId('profile').filter({visible: true}).waitFor();
  await phone.page.clock.fastForward('10:00');
  await phone.see('Log in to your account');
});

test('a session that the pharmacy has ended leads back to the login screen', async () => {
  const phone = await app.phone('/', {kept});
  await phone.page.clock.install();
  await phone.page.reload();
  app.pharmacy.sessions.lifetime = 20 * 60;
  await signIn(phone);
  app.pharmacy.sessions.endAll();
  // The app renews its token in good time.
  await phone.page.clock.fastForward('15:00');
  await phone.see('Log in to your account');
});
