import DatePicker from 'react-native-date-picker';
import type {DateWheelProps} from './dateWheelProps';

export const DateWheel = ({value, onChange, minDate, maxDate, width, testID}: DateWheelProps) => (
  <DatePicker
    mode="date"
    // The phone knows how clocks stood long ago, in Britain an hour further ahead around 1970, and the app doesn't.
    timeZoneOffsetInMinutes={0}
    date={value}
    onDateChange={onChange}
    minimumDate={minDate}
    maximumDate={maxDate}
    style={{width}}
    testID={testID}
  />
);
