/**
 * Fixed texts for four priorities, with a union type derived from them.
 */
export const RepeatPriority = {
  Normal: 'NORMAL',
  High: 'HIGH',
  SecondCycle: 'SECONDCYCLE',
  ThirdCycle: 'THIRDCYCLE',
} as const;
export type RepeatPriority = (typeof RepeatPriority)[keyof typeof RepeatPriority];
