import {DateOfBirthActionTypes} from './onboardingTypes';

export interface DateOfBirthState {
  day: string;
  month: string;
  year: string;
  /** What the three make up. */
  date?: Date;
}

export type DateOfBirthAction =
  {type: 'UPDATE'; payload: {field: keyof DateOfBirthState; value: string; date?: Date}} | {type: 'CLEAR'};

export function dateOfBirthReducer(state: DateOfBirthState, action: DateOfBirthAction): DateOfBirthState {
  if (action.type !== DateOfBirthActionTypes.updateDate) return state;
  const {field, value, date} = action.payload;
  return {...state, [field]: value, date};
}
