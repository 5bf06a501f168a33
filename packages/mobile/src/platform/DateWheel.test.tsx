import {render, screen} from '@testing-library/react-native';
import {DateTime} from 'luxon';
import DatePicker from 'react-native-date-picker';
import {DateWheel} from './DateWheel.native';

jest.mock('react-native-date-picker', () => 'DatePicker');

/** A British phone's own wheel: unless told otherwise, it goes by the clocks of that time. */
function phoneWheel() {
  const {date, onDateChange, timeZoneOffsetInMinutes} = screen.UNSAFE_getByType(DatePicker).props;
  const zone = timeZoneOffsetInMinutes === 0 ? 'utc' : 'Europe/London';
  return {
    day: DateTime.fromJSDate(date, {zone}).toISODate(),
    turnTo: (day: string) => onDateChange(DateTime.fromISO(day, {zone}).toJSDate()),
  };
}

test.each(['1970-01-16', '1943-06-01', '1990-07-05', '1990-12-05'])('%s on the wheel is that day', day => {
  const onChange = jest.fn();
  render(<DateWheel value={new Date(day)} onChange={onChange} width={300} />);
  expect(phoneWheel().day).toBe(day);
  phoneWheel().turnTo(day);
  expect(onChange).toHaveBeenCalledWith(new Date(day));
});
