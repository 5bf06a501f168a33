export type DateWheelProps = {
  value: Date;
  onChange: (date: Date) => void;
  minDate?: Date;
  maxDate?: Date;
  width: number;
  testID?: string;
};
