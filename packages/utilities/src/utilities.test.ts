/*
 * Pins down the text, address and record helpers of the package by calling them with literal input
 * and comparing the exact result. The cases share no state and can run in any order. Several use
 * awkward input, such as lower case, doubled slashes or a null field, because that is where the
 * helpers differ from a naive version.
 */
import {
  anyDefined,
  enumValues,
  extractOutcode,
  formatPrescriberRegistrationDetails,
  generateOrderInvoiceNumber,
  generateSecureCode,
  getAutomationUserIds,
  getCheckoutDotComApiUserId,
  joinUrl,
  parsePrescriberRegistrationNumber,
  postcodeToUrlFormat,
  urlParams,
} from '.';

// Five characters or more lose their last three: "m11ae" without "1ae" is "M1", and "AB123"
// becomes "AB". Shorter text counts as an outcode already.
test.each([
  ['sw1a 1aa', 'SW1A'],
  ['m11ae', 'M1'],
  ['M1', 'M1'],
  ['sw1a', 'SW1A'],
  ['AB123', 'AB'],
])('outcode of %p is %p', (postcode, expected) => {
  expect(extractOutcode(postcode)).toBe(expected);
});

test('texts for links, invoices and prescribers', () => {
  expect(postcodeToUrlFormat('SW1A 1 AA')).toBe('SW1A+1 AA');
  expect(generateOrderInvoiceNumber({orderNumber: 1234, deliveryAttemptNumber: 2})).toBe('INV-1234-2');
  expect(formatPrescriberRegistrationDetails('gmc', '1234567')).toBe('gmc__1234567');
  expect(parsePrescriberRegistrationNumber('gmc__1234567__x')).toEqual(['gmc', '1234567']);
  // Without the separator the number is undefined, which `prescriberRegistrationNumber` relies on
  // to reject the text.
  expect(parsePrescriberRegistrationNumber('gmc')).toEqual(['gmc', undefined]);
});

test('addresses', () => {
  expect(joinUrl('https://kelvo.test/v1/', ['orders', '/12'], {filter: {state: 'packed'}})).toBe(
    'https://kelvo.test/v1/orders/12?filter%5Bstate%5D=packed',
  );
  expect(joinUrl(new URL('https://kelvo.test?a=1'), ['orders'])).toBe('https://kelvo.test/orders?a=1');
  // A parameter the address already has is replaced in place, so `b` stays ahead of `a`. Zero and
  // false are written; null and undefined are left out.
  expect(urlParams('https://kelvo.test/?b=1', {a: 0, b: false, c: null, d: undefined, e: 'x y'})).toBe(
    'https://kelvo.test/?b=false&a=0&e=x+y',
  );
});

test('records', () => {
  expect(enumValues({Two: 'b', One: 'a'})).toEqual(['b', 'a']);
  // Null counts as defined here, undefined doesn't.
  expect([{}, {a: undefined}, {a: null}].map(anyDefined)).toEqual([false, false, true]);
});

test('a secure code has the length and the characters asked for', () => {
  expect(generateSecureCode()).toMatch(/^\d{4}$/);
  expect(generateSecureCode(200, 'abc')).toMatch(/^(?=.*a)(?=.*b)(?=.*c)[abc]{200}$/);
});

test('service accounts keep their identifiers', () => {
  expect(getCheckoutDotComApiUserId()).toBe(getCheckoutDotComApiUserId());
  // The 5 opening the third group marks a name-based UUID: the same name gives the same
  // identifier.
  expect(getCheckoutDotComApiUserId()).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-5[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect(new Set(getAutomationUserIds()).size).toBe(8);
});
