/** Each date is a calendar day: that day's midnight in UTC. */
export type DateWheelProps = {
  value: Date;
  onChange: (date: Date) => void;
  minDate?: Date;
  maxDate?: Date;
  width: number;
  testID?: string;
};
