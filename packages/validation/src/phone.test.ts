/*
 * Runs the phone validators over rows that hold an input, the value that comes back and, for a
 * failure, the error text. The returned value matters for failures too, as it shows how far the
 * number was cleaned before it was refused.
 */
import {mobilePhoneNumber, phoneNumber, ukmobile, ukPhoneNumber} from './phone';
import {outcome} from './testing';

const notUkMobile = 'Enter a valid UK mobile number';
const noNumber = 'Enter at least one contact phone number';
const notLandline = 'Enter a valid UK landline number, e.g. 0207 946 0123';
const notPhone = 'Enter a valid phone number';

// Some rows mark the edges. '0' becomes '+44' and is then judged as a UK number, hence the UK
// message. '0207 946 012' leaves nine digits after '+44' and passes as a landline; one digit fewer
// fails. '0 123' has three digits after its zero where four are needed, and it comes back with its
// space because that validator reports the input itself.
describe.each([
  [
    'a UK mobile',
    ukmobile(),
    [
      ['07700 900123', '+447700900123'],
      ['(07700)-900.123', '+447700900123'],
      ['+44 7700 900123', '+447700900123'],
      ['+44 (0)7700 900123', '+447700900123'],
      ['7700900123', '+447700900123'],
      ['44 7700 900123', '447700900123', notUkMobile],
      ['0207 946 0123', '02079460123', notUkMobile],
      ['0770090012', '0770090012', notUkMobile],
      ['077009001234', '077009001234', notUkMobile],
      [undefined, undefined, notUkMobile],
      [7700900123, 7700900123, notUkMobile],
    ],
  ],
  [
    'a mobile from anywhere',
    mobilePhoneNumber(),
    [
      ['07700 900123', '+447700900123'],
      ['+44 7700 900123', '+447700900123'],
      ['0', '+44', notUkMobile],
      ['+33 6 12 34 56 78', '+33 6 12 34 56 78'],
      ['+33  612345678', '+33  612345678', noNumber],
      ['7700900123', '7700900123', noNumber],
      ['', '', noNumber],
      [undefined, undefined, noNumber],
    ],
  ],
  [
    'a landline',
    ukPhoneNumber(),
    [
      ['0207 946 0123', '+442079460123'],
      ['(01632) 960-123', '+441632960123'],
      ['0169 772 123', '+44169772123'],
      ['+44 330 900 1234', '+443309001234'],
      ['07700 900123', '+447700900123', notLandline],
      ['0207 946 012', '+44207946012'],
      ['0207 946 01', '+4420794601', notLandline],
      ['0207 946 01234', '+4420794601234', notLandline],
      ['', '', noNumber],
      [undefined, undefined, noNumber],
    ],
  ],
  [
    'a phone',
    phoneNumber(),
    [
      ['0033 6 12.34-56(78)', '+33612345678'],
      ['+44 20 7946 0123', '+442079460123'],
      ['0207 946 0123', '02079460123'],
      ['0 123', '0 123', notPhone],
      ['207 946', '207 946', notPhone],
      [null, null, notPhone],
    ],
  ],
])('%s', (_name, validator, cases) => {
  test.each(cases)('%p becomes %p', (value, ...expected) => {
    // `expected` gathers the rest of the row, so a row of two entries demands a pass without
    // errors.
    expect(outcome(validator, value)).toEqual(expected);
  });
});
