import {App} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
afterAll(() => app.close());

/** What each row opens. */
const rows = {
  'support-icon': 'Talk to our team',
  'settings-icon': 'Security and data',
  'personal-details-row': 'Joined Kelvo',
  'payment-row': 'Add new method',
  'addresses-row': 'Add new address',
  'medical-information-row': 'Call my GP',
  'nomination-row': 'Nomination removal',
};

test('each row of the account leads on, and both ways back lead to it; then the patient logs out', async () => {
  const phone = await app.patient('regular');
  await phone.press('profile-icon');
  for (const [row, text] of Object.entries(rows)) {
    await phone.press(row);
    await phone.see(text);
    await phone.page.getByLabel('navigate back').filter({visible: true}).click();
    await phone.press(row);
    await phone.see(text);
    await phone.page.goBack();
  }
  await phone.press('log-out-row');
  await phone.see('Log in to your account');
  await phone.page.goBack();
  await phone.see('Log in to your account');
});
