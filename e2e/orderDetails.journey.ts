import {FeatureFlags} from '@kelvo/feature-flags';
import {PASSWORD} from '@kelvo/local-pharmacy';
import {OrderState} from '@kelvo/model';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
afterAll(() => app.close());
beforeEach(() => app.reset());

/** Signs in from a notification about the order. */
async function openOrder(person: string, order: string): Promise<Phone> {
  const phone = await app.phone(`/?notification=/order/${order}`, {
    kept: {seenLandingScreen: 'true', promptedToUseBiometrics: person},
  });
  await phone.type('username', `${person}@example.com`);
  await phone.press('login-screen-continue-button');
  await phone.type('password', PASSWORD);
  await phone.press('login-screen-login-button');
  return phone;
}

async function notify(phone: Phone, order: string) {
  app.pharmacy.tellDevices('push', {
    notification: {title: 'Your order'},
    data: {type: 'order', url: `/order/${order}`},
  });
  await phone.page.getByRole('button', {name: 'Open'}).click();
}

test('an order on its way by courier, then by post, and from card to card by either way back', async () => {
  const phone = await openOrder('every-delivery', 'courier-with-map');
  await phone.see(/Arriving today by/);
  await phone.page.getByTestId('track-order-map').waitFor();
  await phone.look('order-by-courier');

  const answer = app.pharmacy.hold('GET /orders/:id/checkout');
  await notify(phone, 'post');
  await phone.page.getByRole('progressbar').waitFor();
  await phone.look('order-loading');
  expect(await phone.page.getByTestId('track-order-map').filter({visible: true}).count()).toBe(0);
  answer();
  await phone.see('Your parcel is on its way');
  await phone.look('order-by-post');
  const [tracking] = await Promise.all([phone.context.waitForEvent('page'), phone.press('track-parcel-button')]);
  await tracking.close();

  for (const goBack of [() => phone.press('back-button'), () => phone.page.goBack()]) {
    await goBack();
    await phone.seeOrders();
    await phone.page.getByRole('button', {name: /^Order placed/}).click();
    await phone.see('Delivery timeslot');
  }
});

test('a ready order opens the checkout that is switched on', async () => {
  const {flags} = app.pharmacy.records;
  const phone = await openOrder('regular', 'regular-ready_to_order');
  await phone.see('Review order');
  await phone.page.goBack();
  await phone.press('leave-checkout');
  await phone.seeOrders();

  flags[FeatureFlags.CheckoutV3] = false;
  app.pharmacy.tellDevices('flags', flags);
  await notify(phone, 'regular-ready_to_order');
  await phone.see('2 free deliveries remaining');
  await phone.look('order-ready');
  await phone.press('free-delivery-banner');
  await phone.look('order-ready-free-deliveries');
  await phone.press('free-delivery-promotion-modal-close');
  await phone.press('order-footer-schedule-button');
  await phone.see('Review items');
});

describe('a cancellation', () => {
  const COMMIT = 'POST /orders/:id/checkout/commit';
  const ORDER = 'regular-ready_to_order';
  const order = () => app.pharmacy.person('regular').orders.find(({id}) => id === ORDER);
  const sent = () => app.pharmacy.received(COMMIT).length;

  async function askToCancel() {
    app.pharmacy.records.flags[FeatureFlags.CheckoutV3] = false;
    const phone = await openOrder('regular', ORDER);
    await phone.press('need-help-button');
    await phone.press('start-cancellation-request-button');
    await phone.press('cancellation-dropdown');
    await phone.look('cancellation-reasons');
    await phone.press('cancellation-reason-2');
    await phone.type('reason-note', 'We have moved');
    await phone.look('cancellation-note');
    return phone;
  }

  test('is sent once, however often the patient taps', async () => {
    const phone = await askToCancel();
    await phone.page.getByTestId('send-cancellation-request-button').dblclick();
    await phone.seeOrders();
    expect(sent()).toBe(1);
    expect(order()?.state).toBe(OrderState.CancellationRequested);
  });

  test('of an order that has changed meanwhile succeeds at the second try', async () => {
    const phone = await askToCancel();
    Object.assign(order() ?? {}, {version: 7});
    await phone.press('send-cancellation-request-button');
    await phone.press('send-cancellation-request-button');
    await phone.seeOrders();
    expect(sent()).toBe(2);
    expect(order()?.state).toBe(OrderState.CancellationRequested);
  });

  test('whose answer is lost counts when the patient tries again', async () => {
    app.pharmacy.next(COMMIT, {answerLost: true, status: 502});
    const phone = await askToCancel();
    await phone.press('send-cancellation-request-button');
    await phone.press('send-cancellation-request-button');
    await phone.seeOrders();
    expect(sent()).toBe(2);
  });
});

test('an invoice is downloaded, and one that fails is told', async () => {
  app.pharmacy.records.flags[FeatureFlags.PatientOrderInvoicing] = [];
  const phone = await openOrder('regular', 'regular-on-its-way');
  await phone.press('view-invoices-button');
  await phone.see('Re-delivery invoice 1');
  await phone.look('invoices');
  const [download] = await Promise.all([
    phone.page.waitForEvent('download'),
    phone.page.getByText('Download').first().click(),
  ]);
  expect(download.suggestedFilename()).toBe('invoice-regular-on-its-way-1.pdf');
  app.pharmacy.next('GET /orders/invoice/:id/:attempt', {status: 500});
  await phone.page.getByText('Download').last().click();
  await phone.see('Error processing invoice');
  await phone.press('close-invoices');
  await phone.see('Order on its way');
});
