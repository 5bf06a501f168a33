import {fireEvent, render, screen} from '@testing-library/react-native';
import {DateOfBirth} from './DateOfBirth';

const type = (part: string, ...texts: string[]) => {
  for (const text of texts) fireEvent.changeText(screen.getByTestId(`dob-${part}`), text);
};

test.each([
  {day: ['7'], month: ['5'], year: ['1990'], reported: ['1990-05-07']},
  {day: ['0', '07'], month: ['05'], year: ['1990'], reported: ['1990-05-07']},
  {day: ['3', '32'], month: ['1', '13'], year: ['1990'], reported: ['1990-01-03']},
  {day: ['31'], month: ['4'], year: ['1990'], reported: ['invalid']},
  {
    day: ['1'],
    month: ['1'],
    year: ['1', '19', '199', '1990', ''],
    reported: ['invalid', 'invalid', 'invalid', '1990-01-01', 'invalid'],
  },
  {day: ['0'], month: ['0', '00'], year: ['1990'], reported: ['invalid']},
])('$day $month $year reports $reported', ({day, month, year, reported}) => {
  const onChange = jest.fn();
  render(<DateOfBirth onChange={onChange} />);
  type('day', ...day);
  type('month', ...month);
  expect(onChange).not.toHaveBeenCalled();
  type('year', ...year);
  const dates = onChange.mock.calls.map(([date]) => (Number.isNaN(date.getTime()) ? 'invalid' : date.toISOString()));
  expect(dates).toEqual(reported.map(date => (date === 'invalid' ? date : `${date}T00:00:00.000Z`)));
});
