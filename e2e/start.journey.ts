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
