import {FeatureFlags} from '@kelvo/feature-flags';
import {PASSWORD} from '@kelvo/local-pharmacy';
import {App, Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

const NEW_ADDRESS = 'amara.okafor@example.com';

test('a new e-mail address counts once the link that went there is followed', async () => {
  app.pharmacy.records.flags[FeatureFlags.SelfServeUpdateEmail] = true;
  const phone = await app.patient('regular');
  await phone.press('profile-icon');
  await phone.press('personal-details-row');
  await phone.press('email-address');
  await phone.press('change-email-button');
  await phone.type('new-email-address-input', NEW_ADDRESS);
  await phone.type('confirm-email-address-input', NEW_ADDRESS);
  await phone.look('edit-email-address');
  await phone.press('continue-edit-email-button');
  await phone.see('Confirm your password');
  await phone.type('confirm-email-address-input', 'Medicine-2026');
  await phone.press('confirm-password-button');
  await phone.see('Password does not match your Kelvo account.');
  await phone.look('confirm-password');
  await phone.type('confirm-email-address-input', PASSWORD);
  await phone.press('confirm-password-button');
  await phone.see('Verify your email');
  await phone.look('verify-new-email');
  await phone.press('resend-email-button');
  await phone.see('We sent another email to');
  await phone.look('verify-new-email-again');
  await phone.press('close-resend-modal');

  // The e-mails open beside the app, and their link opens the app there.
  const [mails] = await Promise.all([phone.context.waitForEvent('page'), phone.press('open-mailbox')]);
  await mails.getByRole('link').first().click();
  const confirmed = new Phone(mails, phone.context);
  await confirmed.see('Personal details');
  await confirmed.see(NEW_ADDRESS);
  await confirmed.look('email-confirmed');
  expect(app.pharmacy.person('regular')).toMatchObject({email: NEW_ADDRESS, customer: {email: NEW_ADDRESS}});
});

test('a link that is opened on the patient’s phone shows the new address at once', async () => {
  const phone = await app.patient('regular');
  const {customer} = app.pharmacy.person('regular');
  Object.assign(customer ?? {}, {updatedEmailAddress: NEW_ADDRESS});
  await phone.press('profile-icon');
  await phone.press('personal-details-row');
  await phone.page.getByText('Verify', {exact: true}).click();
  await phone.press('resend-email-button');
  await phone.press('close-resend-modal');
  const {link} = app.pharmacy.records.mails[0];
  app.pharmacy.tellDevices('link', {url: link.replace(/^.*callback/, 'kelvo://callback')});
  await phone.see('Personal details');
  await phone.see(NEW_ADDRESS);
  expect(await phone.page.getByText('Verify', {exact: true}).filter({visible: true}).count()).toBe(0);
});

test('a new password replaces the old one, and the log names the change', async () => {
  const phone = await app.patient('regular');
  await phone.press('profile-icon');
  await phone.press('settings-icon');
  await phone.press('security-settings-row');
  await phone.press('change-password-button');
  await phone.type('current-password', 'Medicine-2026');
  await phone.type('new-password', 'Correct-horse-9');
  await phone.press('confirm-password-change');
  await phone.see("This password doesn't match this account");
  await phone.look('change-password');
  await phone.type('current-password', PASSWORD);
  await phone.press('confirm-password-change');
  await phone.see('Password changed successfully');
  await phone.press('view-activity-button');
  await phone.see('Change password');
  await phone.look('activity-log');
  await phone.page.goBack();
  await phone.page.goBack();
  await phone.page.goBack();
  await phone.press('log-out-row');
  await phone.type('password', 'Correct-horse-9');
  await phone.press('login-screen-login-button');
  await phone.seeOrders();
});
