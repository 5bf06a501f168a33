import {useState} from 'react';
import type {DateWheelProps} from './dateWheelProps';

const day = (date?: Date) => date?.toISOString().slice(0, 10);

/** The browser's own date field: like the wheel, it offers no date outside its limits. */
export function DateWheel({value, onChange, minDate, maxDate, width, testID}: DateWheelProps) {
  // It stays in the field: a year is outside the limits until its last digit is typed.
  const [refused, setRefused] = useState<string>();
  return (
    <input
      type="date"
      aria-label="Date"
      {...(typeof document === 'undefined' ? {testID} : {'data-testid': testID})}
      value={refused ?? day(value)}
      min={day(minDate)}
      max={day(maxDate)}
      style={{
        width: width - 32,
        margin: '24px 0',
        padding: 12,
        fontFamily: 'Lato',
        fontSize: 20,
        boxSizing: 'border-box',
      }}
      onChange={({target}) => {
        const isOffered =
          target.value && target.value >= (day(minDate) ?? '') && target.value <= (day(maxDate) ?? '9999');
        setRefused(isOffered ? undefined : target.value);
        if (isOffered) onChange(new Date(target.value));
      }}
    />
  );
}
