import {App} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
afterAll(() => app.close());

test('the app opens and reaches the pharmacy', async () => {
  const phone = await app.phone();
  await phone.see('The pharmacy is open');
  await phone.look('start');
});
