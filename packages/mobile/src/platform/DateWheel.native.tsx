import DatePicker from 'react-native-date-picker';
import type {DateWheelProps} from './dateWheelProps';

export const DateWheel = ({value, onChange, minDate, maxDate, width, testID}: DateWheelProps) => (
  <DatePicker
    mode="date"
    date={value}
    onDateChange={onChange}
    minimumDate={minDate}
    maximumDate={maxDate}
    style={{width}}
    testID={testID}
  />
);
