import {App} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

test('the clinic opens for whoever has nominated the pharmacy', async () => {
  const phone = await app.patient('not-nominated');
  await phone.press('kelvo-prescribe-icon');
  await phone.page.getByTestId('kelvo-prescribe').waitFor();
  await phone.look('clinic-renominate');
  await phone.page.getByTestId('kelvo-prescribe').getByTestId('nominate-button').click();

  await phone.see('What is Kelvo Clinic?');
  await phone.look('clinic');
  const last = phone.page.getByRole('button', {name: 'Visit Kelvo Clinic'});
  await last.scrollIntoViewIfNeeded();
  const [clinic] = await Promise.all([phone.context.waitForEvent('page'), last.click()]);
  expect(app.pharmacy.received('GET /auth/redirect-to-pgd')).toHaveLength(1);
  await clinic.close();
  await phone.page.getByRole('button', {name: 'Return to top'}).click();
  await phone.page.waitForFunction(
    () => document.querySelector('[data-testid=kelvo-prescribe-introduction]')?.scrollTop === 0,
  );
});

test('the clinic waits for the pharmacy to verify the patient', async () => {
  const phone = await app.patient('not-verified');
  await phone.press('kelvo-prescribe-icon');
  await phone.page.getByTestId('kelvo-prescribe-unverified').waitFor();
  await phone.look('clinic-unverified');
});
