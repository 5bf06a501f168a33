/*
 * Checks how models validate records: fields first, then the rules across fields, with paths,
 * conversions and extra fields followed through to the result. Most tests build a validator from a
 * small model and compare its returned value and errors. Two models, one for signing in and one
 * for contact details, serve several cases. Configurations and cross validators, which build on
 * the same record check, come last.
 */
import {optional, or} from './combinators';
import {isoDate} from './dates';
import {
  configValidator,
  crossValidator,
  model,
  modelValidator,
  modelValidatorAllowExtraFields,
  partialProps,
  properties,
} from './model';
import {integer} from './numbers';
import {mobilePhoneNumber, ukPhoneNumber} from './phone';
import {parse} from './testing';
import {email, text} from './text';
import {is} from './values';

const signIn = model({email: email(), password: text(), marketing: optional()});

test('every field is checked under its own path, and only the fields of the model come back', () => {
  expect(modelValidator(signIn)({value: {}}).errors).toEqual([
    {id: 'EXPECTED_EMAIL', text: 'Enter a valid email address', field: 'email'},
    {id: 'EXPECTED_STRING', text: 'Must be text', field: 'password'},
  ]);

  // `optional()` without a validator turns `marketing` into undefined, and undefined fields are
  // left out of the result.
  const value = {email: ' ann@kelvo.test ', password: 'secret', marketing: true};
  expect(modelValidator(signIn)({value, options: parse})).toEqual({
    value: {email: 'ann@kelvo.test', password: 'secret'},
    errors: [],
  });

  const nested = properties({account: modelValidator(signIn)})({value: {account: {email: 'ann@kelvo.test'}}});
  expect(nested.errors).toMatchObject([{field: 'account.password'}]);
});

test('a field that the model lacks fails, unless extra fields are allowed', () => {
  const fields = {age: integer()};
  // The computed key makes `__proto__` an ordinary own field; written plainly, it would set the
  // prototype.
  const value = {age: 3, admin: true, ['__proto__' as string]: {admin: true}};
  // `constructor` is reported although every object inherits one, because only the model's own
  // keys count. `missing` is undefined and causes no error.
  const unexpected = modelValidator(fields)({value: {age: 3, admin: true, constructor: 1, missing: undefined}});

  expect(unexpected.errors).toEqual([
    {id: 'UNKNOWN_FIELD', text: 'Unexpected field', field: 'admin'},
    {id: 'UNKNOWN_FIELD', text: 'Unexpected field', field: 'constructor'},
  ]);
  for (const validator of [modelValidatorAllowExtraFields(fields), partialProps(fields), properties(fields, true)]) {
    const result = validator({value});
    expect(result).toEqual({value, errors: []});
    // Copying fields by assignment would have let `__proto__` replace the prototype of the result.
    expect(Object.getPrototypeOf(result.value)).toBe(Object.prototype);
  }
  // A validator given in place of a model is used as it is, so its leniency about extra fields
  // stays.
  expect(modelValidator(partialProps(fields))({value})).toEqual({value, errors: []});
});

test.each([[undefined], [null], ['text'], [5], [[]], [new Date()]])('%p is no record', value => {
  const rule = jest.fn();
  expect(modelValidator({}, rule)({value, field: 'address'}).errors).toMatchObject([{field: 'address'}]);
  // Rules may destructure their record, so they must not run on something that is none.
  expect(rule).not.toHaveBeenCalled();
});

describe('rules across fields', () => {
  const contact = model({
    mobile: optional(mobilePhoneNumber()),
    landline: optional(text()),
    since: optional(isoDate()),
  });

  test('they add checks to the fields’ own, after them, and keep what those convert', () => {
    const validate = modelValidator(
      contact,
      ({mobile, landline}) => (mobile || landline ? {} : {mobile: mobilePhoneNumber(), landline: ukPhoneNumber()}),
      ({landline}) => (landline ? {landline: ukPhoneNumber()} : undefined),
    );

    // The failed `since` doesn't stop the rules. With neither number given, the first rule demands
    // both, and its errors follow those of the fields.
    expect(validate({value: {since: 'x'}}).errors.map(({field, text}) => [field, text])).toEqual([
      ['since', 'Expected a date with format YYYY-MM-DD'],
      ['mobile', 'Enter at least one contact phone number'],
      ['landline', 'Enter at least one contact phone number'],
    ]);
    // The contact model takes any text as landline; the second rule converts it, and its value
    // replaces the earlier one.
    expect(validate({value: {landline: '020 7946 0123'}})).toEqual({value: {landline: '+442079460123'}, errors: []});
    expect(validate({value: {mobile: '07700900123'}})).toEqual({value: {mobile: '+447700900123'}, errors: []});
  });

  test('they see the converted record and may judge it whole', () => {
    const seen = jest.fn();
    // `seen` returns nothing and so adds no checks. The other rule returns a validator instead of
    // a set of fields, which then judges the whole record and makes `since` required.
    const validate = modelValidator(contact, seen, () => properties({since: isoDate()}));

    expect(validate({value: {since: '2024-03-05'}, options: parse}).errors).toEqual([]);
    expect(seen).toHaveBeenCalledWith({since: new Date('2024-03-05')});
    expect(validate({value: {}, field: 'contact'}).errors).toMatchObject([{field: 'contact.since'}]);
  });
});

test('a configuration falls back to its defaults', () => {
  const validate = configValidator({a: integer()}, {a: 3, b: 'x'});

  expect(validate({value: null})).toEqual({value: {a: 3, b: 'x'}, errors: []});
  // `b` has a default but no validator, so the given value is dropped and the default fills the
  // gap. `c` is in neither and passes unchanged.
  expect(validate({value: {a: 4, b: 'ignored', c: 5}})).toEqual({value: {a: 4, b: 'x', c: 5}, errors: []});
  // A default stands in for a missing value, not for a wrong one.
  expect(validate({value: {a: 'x'}}).errors).toMatchObject([{text: 'Expected number', field: 'a'}]);

  // The extra validator runs after the fields pass and before defaults are filled in. 5 fails both
  // alternatives, hence two errors.
  const withExtra = configValidator({a: integer()}, {a: 3}, properties({a: or(is(3), is(4))}));
  expect(withExtra({value: {a: 5}}).errors).toHaveLength(2);
});

test('a cross validator checks the fields that its rule names for the record', () => {
  const validate = crossValidator(({kind}) => (kind === 'card' ? {token: text()} : {}));

  expect(validate({value: {kind: 'card'}}).errors).toMatchObject([{field: 'token'}]);
  expect(validate({value: {kind: 'cash'}})).toEqual({value: {kind: 'cash'}, errors: []});
  // The rule isn't called for null, where its destructuring would throw; the one error is that of
  // the record check.
  expect(validate({value: null}).errors).toHaveLength(1);
});
