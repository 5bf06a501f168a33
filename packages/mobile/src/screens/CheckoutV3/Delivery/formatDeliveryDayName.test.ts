import {formatDeliveryDayName} from './formatDeliveryDayName';

test.each([
  ['Wednesday, 5th June', 'Wed 5 June'],
  ['Thursday, 22nd February', 'Thurs 22 February'],
  ['Tuesday, 1st October', 'Tues 1 October'],
  ['Tomorrow', 'Tomorrow'],
  ['Today', 'Today'],
])('"%s" is "%s" on a chip', (name, chip) => expect(formatDeliveryDayName(name)).toBe(chip));
