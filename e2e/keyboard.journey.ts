import {FeatureFlags} from '@kelvo/feature-flags';
import {PASSWORD} from '@kelvo/local-pharmacy';
import type {Locator} from 'playwright-core';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

/** A patient who can't see and can't point: the Tab key, what they press, and what their screen reader says. */
function useKeyboard({page}: Phone) {
  /** Goes on by the Tab key until the control has the focus. */
  async function walkTo(control: Locator) {
    await control.filter({visible: true}).first().waitFor();
    for (let steps = 0; steps < 80; steps++) {
      if (await control.and(page.locator(':focus')).count()) return;
      await page.keyboard.press('Tab');
      if (await page.locator('[aria-hidden=true] :focus').count())
        throw new Error('The Tab key reaches what is hidden');
    }
    throw new Error(`The Tab key doesn't reach ${control}`);
  }
  return {
    async press(name: string, role: 'button' | 'tab' | 'radio' | 'checkbox' | 'switch' = 'button') {
      await walkTo(page.getByRole(role, {name}));
      await page.keyboard.press('Space');
    },
    async follow(link: string) {
      await walkTo(page.getByRole('link', {name: link}));
      await page.keyboard.press('Enter');
    },
    async type(field: string, text: string) {
      await walkTo(page.getByLabel(field, {exact: true}).and(page.locator('input')));
      await page.keyboard.press('Control+A');
      await page.keyboard.type(text);
    },
    /** Each new screen and each sheet: its heading has the focus, or the sheet that is named after it. */
    hear: (title: string) =>
      page.waitForFunction(words => {
        const {activeElement} = document;
        const {role, ariaLabel, textContent} = activeElement ?? {};
        return role === 'heading' ? textContent === words : role === 'dialog' && ariaLabel === words;
      }, title),
    /** Each refusal: an alert that was not there before. */
    async hearRefusal(words: string, act: () => Promise<void>) {
      const heard = page.evaluate(
        wanted =>
          new Promise<void>(resolve => {
            const listener = new MutationObserver(changes => {
              const alerts = changes
                .flatMap(({addedNodes}) => [...addedNodes])
                .flatMap(node => (node instanceof Element ? [node, ...node.querySelectorAll('*')] : []))
                .filter(element => element.role === 'alert');
              if (!alerts.some(({textContent}) => textContent?.includes(wanted))) return;
              listener.disconnect();
              resolve();
            });
            listener.observe(document.body, {childList: true, subtree: true});
          }),
        words,
      );
      await act();
      await heard;
    },
  };
}

test('who can neither see nor point signs in, requests medication and pays for an order', async () => {
  app.pharmacy.records.flags[FeatureFlags.CheckoutV3] = true;
  const phone = await app.phone('/', {kept: {seenLandingScreen: 'true', promptedToUseBiometrics: 'regular'}});
  const {press, follow, type, hear, hearRefusal} = useKeyboard(phone);

  await hear('Log in to your account');
  await type('Email address', 'regular');
  await hearRefusal('Email address: Enter a valid email address', () => press('Continue'));
  await type('Email address', 'regular@example.com');
  await press('Continue');
  await type('Password', 'wrong');
  await hearRefusal('Invalid username or password.', () => press('Login to Kelvo'));
  await hearRefusal('Invalid username or password.', () => press('Login to Kelvo'));
  await type('Password', PASSWORD);
  await press('Login to Kelvo');

  await hear('Orders');
  await press('Medication', 'tab');
  await press('Request medication');
  await hear('Request medication');
  await press('New request');
  await hear('Select items to request');
  await press('Levothyroxine', 'checkbox');
  await press('Request 1 item');
  await hear('Request summary');
  await press('Send request');
  await hear('Request sent');
  await press("What's next?");
  await press('Check back later');
  await hear('Medication');

  await press('My account', 'tab');
  await press('Address book');
  await press('Next door');
  await press('Set as default');
  await hear('Set default delivery address');
  await press('Confirm default address');
  await hear('Address book');
  await phone.page.getByRole('alert').getByText('Address set as default').waitFor();
  await press('navigate back');

  await press('Orders', 'tab');
  await press('Ready to order');
  await hear('Review order');
  await press('Items incorrect?');
  await hear('Need help?');
  await press('Close');
  // While it goes down, a second press doesn't bring it back.
  await phone.page.keyboard.press('Space', {delay: 200});
  await phone.page.getByRole('dialog').waitFor({state: 'detached'});
  await press('Continue');
  await hear('Delivery');
  await press('8 Canal Street', 'radio');
  await press('Continue');
  await hear('When would you like your order?');
  await press('Standard delivery', 'radio');
  await press('Continue');
  await hear('Schedule delivery');
  await press('Confirm delivery');
  await hear('Review and pay');
  await press('Visa ending in 0002', 'radio');
  await press('Place order');
  await hear('Confirm security code');
  await type('Security code', '123');
  await hearRefusal('Failed to confirm order. Please try again', () => press('Confirm and Pay'));
  await press('Mastercard ending in 5454', 'radio');
  await press('Place order');
  await type('Security code', '123');
  await press('Confirm and Pay');
  await hear('Is it you who pays?');
  await follow('Yes, pay');
  await hear('Thank you');
  await follow('Back to the pharmacy');
  await hear('Order placed');
});

test('who can neither see nor point registers', async () => {
  app.pharmacy.records.flags[FeatureFlags.PostcodeChecker] = false;
  const phone = await app.phone('/', {kept: {seenLandingScreen: 'true'}});
  const {press, follow, type, hear} = useKeyboard(phone);

  await hear('Log in to your account');
  await follow('Register with Kelvo');
  await press('Join Kelvo Digital Pharmacy');
  await hear('Your email address');
  await type('Email address', 'ada@example.com');
  await press('I confirm', 'switch');
  await press('I have read', 'switch');
  await press('Continue');
  await press('Register using Email');
  await hear('Verify your email');

  await phone.page.goto(app.pharmacy.records.mails[0].link);
  await hear('Create a password');
  await type('Password', 'Correct-horse-9');
  await type('Confirm password', 'Correct-horse-9');
  await press('Continue');
  await hear('Full name');
  await type('First name', 'Ada');
  await type('Last name', 'Lovelace');
  await press('Continue');
  await hear('Date of birth');
  await press('dd/mm/yyyy');
  // Some browsers ask for the month first.
  await type('Date', '05051984');
  await press('Done');
  await phone.see('5 / 5 / 1984');
});
