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

test.each(['mouse', 'finger'])(
  'the second half of a double tap by %s does nothing on the screen that the first one opened',
  async by => {
    const phone = await app.phone('/', {hasTouch: true});
    const button = phone.page.getByTestId('login-button');
    const {x, y, width, height} = (await button.boundingBox()) ?? {x: 0, y: 0, width: 0, height: 0};
    const [left, top] = [x + width / 2, y + height / 2];
    // The two taps follow each other at once, however long this machine takes for them.
    const tappedAt = Date.now();
    await phone.page.clock.setFixedTime(tappedAt);
    if (by === 'mouse') await phone.page.mouse.dblclick(left, top, {delay: 50});
    else {
      await phone.page.touchscreen.tap(left, top);
      await phone.page.getByText('Log in to your account').waitFor();
      await phone.page.touchscreen.tap(left, top);
    }
    await phone.see('Log in to your account');
    // What lies there now, "Register", works as soon as it is meant.
    await phone.page.clock.setFixedTime(tappedAt + 400);
    await phone.page.touchscreen.tap(left, top);
    await phone.page.getByText('Log in to your account').waitFor({state: 'hidden'});
  },
);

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
