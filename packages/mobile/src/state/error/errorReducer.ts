export const ErrorContextActionTypes = {
  setFailedRequestFunction: 'SET_FAILED_REQUEST_FUNCTION',
  toggleFailedRequestModal: 'TOGGLE_FAILED_REQUEST_MODAL',
} as const;
export type ErrorContextActionTypes = (typeof ErrorContextActionTypes)[keyof typeof ErrorContextActionTypes];

/** Repeats the request that failed, and fails when it fails again. */
export type FailedRequestFunction = () => Promise<unknown>;

export interface ErrorState {
  failedRequestFunc?: FailedRequestFunction;
  failedRequestModalIsOpen: boolean;
}

export type ErrorAction =
  | {type: 'SET_FAILED_REQUEST_FUNCTION'; payload: {failedRequestFunc: FailedRequestFunction}}
  | {type: 'TOGGLE_FAILED_REQUEST_MODAL'};

export const noFailedRequest: ErrorState = {failedRequestModalIsOpen: false};

export function errorReducer(state: ErrorState, action: ErrorAction): ErrorState {
  switch (action.type) {
    case ErrorContextActionTypes.setFailedRequestFunction:
      return {...state, failedRequestFunc: action.payload.failedRequestFunc, failedRequestModalIsOpen: true};
    case ErrorContextActionTypes.toggleFailedRequestModal:
      return {...state, failedRequestModalIsOpen: !state.failedRequestModalIsOpen};
    default:
      return state;
  }
}
