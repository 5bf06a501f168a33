import {App} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
afterAll(() => app.close());

test('the first start shows the landing screen, the next one the login screen', async () => {
  const phone = await app.phone();
  await phone.see('The pharmacy that');
  await phone.look('landing');
  await phone.page.goto('http://localhost:8081/');
  await phone.see('Log in to your account');
});

test('the second half of a double tap does nothing on the screen that the first one opened', async () => {
  const phone = await app.phone('/', {hasTouch: true});
  const tap = await phone.finger('login-button');
  await tap(0);
  await phone.see('Log in to your account');
  await tap(150);
  await tap(150);
  await phone.see('Log in to your account');
  // What lies there now, "Register", works as soon as it is meant.
  await tap(350);
  await phone.page.getByText('Log in to your account').waitFor({state: 'hidden'});
});

test('nor does that of a double click', async () => {
  const phone = await app.phone();
  await phone.page.getByTestId('login-button').dblclick({delay: 50});
  await phone.see('Log in to your account');
});

test('screens whose file could not be fetched at first open as soon as it can', async () => {
  const phone = await app.phone('/', {kept: {seenLandingScreen: 'true'}});
  await phone.page.route('**/laterScreens-*.js', route => route.abort());
  await phone.page.reload();
  await phone.see('Log in to your account');
  await phone.page.getByText('Forgot your password?').click();
  await phone.page.getByRole('progressbar').waitFor();
  await phone.page.unroute('**/laterScreens-*.js');
  await phone.page.getByTestId('submit-reset-password').waitFor();
});
