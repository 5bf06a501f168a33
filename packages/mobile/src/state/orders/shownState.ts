import {OrderState, validOrderStates} from '@kelvo/model';

type InsideThePharmacy = 'assembly' | 'final_clinical_check';

/**
 * The states that patients are told of. A table over them is complete: TypeScript says when a new one is missing in a
 * `Record<ShownOrderState, …>`.
 */
export type ShownOrderState = Exclude<OrderState, InsideThePharmacy>;

const isShown = (state: OrderState): state is ShownOrderState =>
  validOrderStates.includes(state) && state !== OrderState.Assembly && state !== OrderState.FinalClinicalCheck;

/**
 * Some steps inside the pharmacy change nothing for the patient, for whom the order is dispensed on either side of them.
 * The pharmacy may also know a step that this version of the app doesn't.
 */
export const toShownState = (state: OrderState): ShownOrderState => (isShown(state) ? state : OrderState.Dispensed);
