import type {CustomerRepeat, RepeatRequest} from '@kelvo/model';

export const MedicationTabBar = {
  requests: 'REQUESTS',
  myItems: 'MY_ITEMS',
} as const;
export type MedicationTabBar = (typeof MedicationTabBar)[keyof typeof MedicationTabBar];

export const RepeatMedsSections = {
  runningLow: 'RUNNING_LOW',
  otherItems: 'OTHER_ITEMS',
} as const;
export type RepeatMedsSections = (typeof RepeatMedsSections)[keyof typeof RepeatMedsSections];

export const MedicationReducerActionType = {
  setRepeatMedication: 'SET_REPEAT_MEDICATION',
  setRepeatRequests: 'SET_REPEAT_REQUESTS',
  setRepeats: 'SET_REPEATS',
  setSelectedRequests: 'SET_SELECTED_REQUESTS',
  setGpNote: 'SET_GP_NOTE',
} as const;
export type MedicationReducerActionType =
  (typeof MedicationReducerActionType)[keyof typeof MedicationReducerActionType];

interface Repeats {
  repeatMedication: CustomerRepeat[];
  /** Those that are not completed. */
  repeatRequests: RepeatRequest[];
  sectionedRepeatMedication: {title: string; data: CustomerRepeat[]}[];
}

/** What is absent wasn't loaded or chosen yet. */
export interface MedicationState extends Partial<Repeats> {
  /** The patient has neither repeat medication nor open requests. */
  shouldShowEmptyState: boolean;
  /** The items of the request that the patient is preparing. */
  selectedRequests?: CustomerRepeat[];
  /** The note of that request. */
  gpNote?: string;
  /** When all repeats were last loaded, as ISO 8601 text. */
  lastUpdated?: string;
}

export const noMedication: MedicationState = {shouldShowEmptyState: false};

export type MedicationAction =
  | {type: 'SET_REPEAT_MEDICATION'; payload: CustomerRepeat[]}
  | {type: 'SET_REPEAT_REQUESTS'; payload: RepeatRequest[]}
  | {type: 'SET_REPEATS'; payload: Repeats}
  | {type: 'SET_SELECTED_REQUESTS'; payload: CustomerRepeat[]}
  | {type: 'SET_GP_NOTE'; payload: string};

export function medicationReducer(state: MedicationState, action: MedicationAction): MedicationState {
  switch (action.type) {
    case MedicationReducerActionType.setRepeatMedication:
      return {...state, repeatMedication: action.payload};
    case MedicationReducerActionType.setRepeatRequests:
      // They arrive after a request was sent, which is then no longer being prepared.
      return {...state, repeatRequests: action.payload, selectedRequests: undefined, gpNote: undefined};
    case MedicationReducerActionType.setRepeats: {
      const {repeatMedication, repeatRequests, sectionedRepeatMedication} = action.payload;
      return {
        ...state,
        repeatMedication,
        repeatRequests,
        sectionedRepeatMedication,
        shouldShowEmptyState: repeatMedication.length === 0 && repeatRequests.length === 0,
        lastUpdated: new Date().toISOString(),
      };
    }
    case MedicationReducerActionType.setSelectedRequests:
      return {...state, selectedRequests: action.payload};
    case MedicationReducerActionType.setGpNote:
      return {...state, gpNote: action.payload};
    default:
      return state;
  }
}
