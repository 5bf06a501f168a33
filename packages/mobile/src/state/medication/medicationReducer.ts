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
  setSending: 'SET_SENDING',
  setRequested: 'SET_REQUESTED',
  endRequest: 'END_REQUEST',
} as const;
export type MedicationReducerActionType =
  (typeof MedicationReducerActionType)[keyof typeof MedicationReducerActionType];

let moments = 0;
/** Tells earlier from later, whatever the phone's clock does. */
export const nextMoment = (): number => ++moments;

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
  /** A request is on its way to the pharmacy, or the last one got no good answer: it may have arrived all the same. */
  sending?: 'running' | 'failed';
  /** When all repeats were last loaded, as ISO 8601 text. */
  lastUpdated?: string;
  /** The moment that the lists tell of. A load that began before it is out of date. */
  asOf?: number;
}

export const noMedication: MedicationState = {shouldShowEmptyState: false};

export type MedicationAction =
  | {type: 'SET_REPEAT_MEDICATION'; payload: CustomerRepeat[]}
  | {type: 'SET_REPEAT_REQUESTS'; payload: RepeatRequest[]}
  | {type: 'SET_REPEATS'; payload: Repeats & {asOf?: number}}
  | {type: 'SET_SELECTED_REQUESTS'; payload: CustomerRepeat[]}
  | {type: 'SET_GP_NOTE'; payload: string}
  | {type: 'SET_SENDING'; payload: 'running' | 'failed'}
  /** The pharmacy has a request for these items. */
  | {type: 'SET_REQUESTED'; payload: {items: CustomerRepeat[]; asOf: number}}
  /** It was sent, and nothing of it is left to prepare. */
  | {type: 'END_REQUEST'};

const hasId = (items: CustomerRepeat[]) => {
  const ids = new Set(items.map(({id}) => id));
  return ({id}: CustomerRepeat) => ids.has(id);
};

export function medicationReducer(state: MedicationState, action: MedicationAction): MedicationState {
  switch (action.type) {
    case MedicationReducerActionType.setRepeatMedication:
      return {...state, repeatMedication: action.payload};
    case MedicationReducerActionType.setRepeatRequests:
      // They arrive after a request was sent, which is then no longer being prepared.
      return {...state, repeatRequests: action.payload, selectedRequests: undefined, gpNote: undefined};
    case MedicationReducerActionType.setRepeats: {
      const {repeatMedication, repeatRequests, sectionedRepeatMedication, asOf = state.asOf} = action.payload;
      if (state.asOf && asOf && asOf < state.asOf) return state;
      const isRequested = hasId(repeatMedication.filter(({hasOpenRepeatRequest}) => hasOpenRepeatRequest));
      const selectedRequests = state.selectedRequests?.filter(item => !isRequested(item));
      // The request whose answer was lost is with the GP, and its note too.
      const hasArrived = state.sending === 'failed' && selectedRequests?.length === 0;
      return {
        ...state,
        ...(hasArrived && {gpNote: undefined, sending: undefined}),
        asOf,
        selectedRequests,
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
    case MedicationReducerActionType.setSending:
      return {...state, sending: action.payload};
    case MedicationReducerActionType.setRequested: {
      const isRequested = hasId(action.payload.items);
      const mark = (items: CustomerRepeat[]) =>
        items.map(item => (isRequested(item) ? {...item, hasOpenRepeatRequest: true} : item));
      return {
        ...state,
        asOf: action.payload.asOf,
        repeatMedication: state.repeatMedication && mark(state.repeatMedication),
        sectionedRepeatMedication: state.sectionedRepeatMedication?.map(section => ({
          ...section,
          data: mark(section.data),
        })),
      };
    }
    case MedicationReducerActionType.endRequest:
      return {...state, selectedRequests: undefined, gpNote: undefined, sending: undefined};
    default:
      return state;
  }
}
