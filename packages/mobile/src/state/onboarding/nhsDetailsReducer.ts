import type {GeneralPractice} from '@kelvo/model';
import {NhsDetailsActionTypes} from './onboardingTypes';

/** The step at which a patient chooses their GP practice. */
export interface NhsDetailsState {
  gpQuery: string;
  /** Those found so far. */
  gpResults: GeneralPractice[];
  selectedGp?: GeneralPractice;
  nearGps: GeneralPractice[];
  showConfirmModal: boolean;
  /** The search shows instead of the nearest practices. */
  showFindGp: boolean;
  /** The nearest practices are on their way. */
  isLoading: boolean;
  showNoResultsError: boolean;
}

export const noGpChosen: NhsDetailsState = {
  gpQuery: '',
  gpResults: [],
  nearGps: [],
  showConfirmModal: false,
  showFindGp: false,
  isLoading: true,
  showNoResultsError: false,
};

export type NhsDetailsAction =
  | {type: 'SET_GP_QUERY'; payload: {gpQuery: string}}
  | {type: 'SET_GP_RESULTS'; payload: {gpResults: GeneralPractice[]}}
  | {type: 'SET_SELECTED_GP'; payload: {selectedGp: GeneralPractice}}
  | {type: 'SET_NEAR_GPS'; payload: {nearGps: GeneralPractice[]}}
  | {type: 'CLOSE_CONFIRM_MODAL' | 'TOGGLE_FIND_GP'};

export function nhsDetailsReducer(state: NhsDetailsState, action: NhsDetailsAction): NhsDetailsState {
  switch (action.type) {
    case NhsDetailsActionTypes.SetGpQuery:
      return {...state, gpQuery: action.payload.gpQuery};
    case NhsDetailsActionTypes.SetGpResults: {
      const {gpResults} = action.payload;
      return {...state, gpResults, showNoResultsError: gpResults.length === 0};
    }
    case NhsDetailsActionTypes.SetSelectedGp:
      return {...state, selectedGp: action.payload.selectedGp, showConfirmModal: true};
    case NhsDetailsActionTypes.SetNearGps:
      return {...state, nearGps: action.payload.nearGps, isLoading: false};
    case NhsDetailsActionTypes.CloseConfirmModal:
      return {...state, showConfirmModal: false};
    case NhsDetailsActionTypes.ToggleFindGp:
      return {...state, showFindGp: !state.showFindGp};
    default:
      return state;
  }
}
