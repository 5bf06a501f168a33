import {OrderState} from '@kelvo/model';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

/** Waits until the cards are these, in whatever order: the seed's orders have changed at nearly the same time. */
const titles = (phone: Phone, expected: string[]) =>
  phone.page.waitForFunction(
    words =>
      Array.from(document.querySelectorAll('[data-testid=order-card-title]'))
        .filter(title => title.checkVisibility())
        .map(title => title.textContent)
        .sort()
        .join() === words,
    expected.sort().join(),
  );

async function pullDown(phone: Phone) {
  const finger = await phone.context.newCDPSession(phone.page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', {type, touchPoints: y ? [{x: 200, y}] : []});
  await touch('touchStart', 300);
  for (const y of [320, 360, 420]) await touch('touchMove', y);
  await touch('touchEnd');
}

test('filters narrow the past orders once they are applied, and stay when the list is loaded again', async () => {
  const phone = await app.patient('regular', {hasTouch: true});
  await phone.press('orders-header-tab-past');
  await titles(phone, ['Delivered', 'Cancelled', 'Refunded']);
  await phone.press('orders-filter-icon');
  await phone.press('order-status-field-CANCELLED');
  await phone.press('date-picker-dropdown');
  await phone.look('order-filters');
  await phone.press('date-field-last-30-days');
  await phone.press('orders-filter-modal-close');
  await phone.page.getByTestId('orders-filter-modal').waitFor({state: 'hidden'});
  await titles(phone, ['Delivered', 'Cancelled', 'Refunded']);

  await phone.press('orders-filter-icon');
  await phone.see('All time');
  await phone.press('order-status-field-CANCELLED');
  await phone.press('orders-filter-apply');
  await titles(phone, ['Cancelled']);

  const delivered = app.pharmacy.person('regular').orders.find(({state}) => state === OrderState.Delivered);
  Object.assign(delivered ?? {}, {state: OrderState.CancelledVisible});
  const answer = app.pharmacy.hold('GET /order-summaries');
  await phone.page.getByTestId('orders-filter-modal').waitFor({state: 'hidden'});
  await pullDown(phone);
  await phone.page.getByTestId('refresh-indicator').waitFor();
  answer();
  await titles(phone, ['Cancelled', 'Cancelled']);
  await phone.page.getByTestId('refresh-indicator').waitFor({state: 'hidden'});

  await phone.press('orders-filter-icon');
  await phone.press('prescriber-picker-dropdown');
  await phone.press('prescriber-field-nhs');
  await phone.press('orders-filter-reset');
  await phone.press('orders-filter-apply');
  await titles(phone, ['Cancelled', 'Cancelled', 'Refunded']);
});

test('each list keeps its own place', async () => {
  const phone = await app.patient('regular');
  const list = (tab: string) => phone.page.getByTestId(`order-list-${tab}`);
  const placeIn = (tab: string) => list(tab).evaluate(element => element.scrollTop);
  await list('current').evaluate(element => Object.assign(element, {scrollTop: 400}));
  await phone.press('orders-header-tab-past');
  await titles(phone, ['Delivered', 'Cancelled', 'Refunded']);
  expect(await placeIn('past')).toBe(0);
  await phone.press('orders-header-tab-current');
  await list('current').waitFor();
  expect(await placeIn('current')).toBe(400);
});

test('a card leads to its order and back, by the header’s arrow and the browser’s button', async () => {
  const phone = await app.patient('regular');
  await phone.press('orders-header-tab-past');
  await phone.page.getByText('View order details').filter({visible: true}).click();
  await phone.see('Order delivered');
  await phone.page.getByLabel('navigate back').first().click();
  await phone.seeOrders();
  await phone.page.getByText('Cancelled on').click();
  await phone.see('Order cancelled');
  await phone.page.goBack();
  await phone.seeOrders();
  await titles(phone, ['Delivered', 'Cancelled', 'Refunded']);
});

test('a missing NHS number keeps the patient from their orders until the pharmacy takes it', async () => {
  const update = 'PATCH /customers/me/updateNhsNumber';
  const phone = await app.patient('no-nhs-number');
  const button = phone.page.getByTestId('nhs-number-required-button');
  await phone.type('nhs-number-entry', '943 476 5918');
  await phone.see('Please enter a valid NHS number');
  await phone.look('nhs-number-required');
  expect(await button.isDisabled()).toBe(true);

  await phone.type('nhs-number-entry', '943 476 5919');
  app.pharmacy.next(update, {status: 503});
  await button.click();
  await phone.page.waitForFunction(() => !document.querySelector('[aria-busy=true]'));
  await button.click();
  await phone.seeOrders();
  expect(app.pharmacy.received(update)).toHaveLength(2);
});
