import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

const customer = (person = 'regular') => app.pharmacy.person(person).customer;

async function openAccount(person = 'regular'): Promise<Phone> {
  const phone = await app.patient(person);
  await phone.press('profile-icon');
  return phone;
}

test('contact numbers are refused, by the app and by the pharmacy, and then accepted', async () => {
  const phone = await openAccount();
  await phone.press('personal-details-row');
  await phone.press('contact-numbers-item');
  await phone.look('contact-numbers');
  await phone.type('mobile-number-input', '020 7946 0000');
  await phone.press('continue-button');
  await phone.see('Please enter a valid UK mobile number.');
  await phone.look('contact-number-wrong');

  const before = customer()?.mobile ?? '';
  app.pharmacy.next('PATCH /customers/me/change-contact-details', {status: 500});
  await phone.type('mobile-number-input', '(07700) 900-999');
  await phone.press('continue-button');
  await phone.see('Contact number could not be updated.');
  await phone.see(before);

  await phone.press('contact-numbers-item');
  await phone.type('mobile-number-input', '(07700) 900-999');
  await phone.press('continue-button');
  await phone.see('Contact number updated.');
  await phone.see('+447700900999');
  expect(customer()?.mobile).toBe('+447700900999');
});

test('an exemption by benefit names its claimant', async () => {
  const phone = await openAccount();
  await phone.press('medical-information-row');
  await phone.see('Call my GP');
  await phone.look('medical-information');
  await phone.press('add-exemption-button');
  await phone.look('select-exemption');
  await phone.press('exemption-K');
  await phone.type('benefit-name', 'Chidi Okafor');
  await phone.type('dob-day', '7');
  await phone.type('dob-month', '3');
  await phone.type('dob-year', '1985');
  await phone.type('benefit-ni-number', 'QQ 12 34 56 C');
  await phone.look('confirm-benefit');
  await phone.page.getByTestId('confirm-exemption-button').dblclick();
  await phone.see('Exemption successfully added.');
  await phone.see("I get income-based Jobseeker's Allowance");
  expect(app.pharmacy.received('PATCH /customers/me/exemption')).toHaveLength(1);
  expect(customer()?.exemptionCode).toBe('K');
});

test('a certificate is shown by its photo', async () => {
  const phone = await openAccount('pays-nothing');
  await phone.press('medical-information-row');
  await phone.press('add-photo-evidence-button');
  await phone.look('pick-evidence');
  const photo = {name: 'certificate.png', mimeType: 'image/png', buffer: await phone.page.screenshot()};
  const pick = async () => {
    const chooser = phone.page.waitForEvent('filechooser');
    await phone.page.getByText('Choose existing').click();
    await (await chooser).setFiles(photo);
  };
  await pick();
  await phone.look('evidence-picked');
  await phone.press('change-evidence-button');
  await pick();
  await phone.press('upload-evidence-button');
  await phone.see('Exemption evidence uploaded');
  await phone.see('Update exemption evidence');
  await phone.look('evidence-stored');
  await phone.press('exemption-evidence-image');
  await phone.look('evidence');
  await phone.page.getByLabel('close modal').click();
  // Nothing leads back to the photo that was sent.
  await phone.page.goBack();
  await phone.page.getByTestId('medical-information-row').filter({visible: true}).waitFor();
});

test('a nomination is removed, and given again', async () => {
  const phone = await openAccount();
  await phone.press('nomination-row');
  await phone.see('Nomination removal');
  await phone.look('nomination');
  await phone.press('remove-nomination-button');
  await phone.press('removal-reason-2');
  await phone.type('removal-reason-feedback', 'Nothing, I am only trying this out.');
  await phone.look('remove-nomination');
  await phone.press('remove-nomination-confirm-button');
  await phone.see('Your nomination has been removed');
  await phone.look('hub-not-nominated');
  expect(customer()?.nominationConsent).toBe(false);

  await phone.page.getByTestId('profile').getByTestId('nominate-button').click();
  await phone.see('Your nomination has been activated');
  await phone.press('nomination-row');
  await phone.see(`Activated on ${new Intl.DateTimeFormat('en-GB', {dateStyle: 'long'}).format()}`);
  expect(customer()?.nominationConsent).toBe(true);
});
