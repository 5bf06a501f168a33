import type {OrderCheckoutState} from '@kelvo/model';
import {DeliveryMethodActionTypes, type DeliveryMethodOption} from '../../../state/olderCheckout/deliveryMethods';
import {
  formatDeliveryOptionsRealtimePostalSplit,
  isRealtimeOrder,
  mapPostalDeliveryMethodOptions,
} from '../../../state/olderCheckout/deliveryOptions';

interface DeliveryMethodGroup {
  name?: string;
  options: DeliveryMethodOption[];
}

export interface DeliveryMethodsState {
  /** By courier. */
  fastestDeliveryMethods?: DeliveryMethodGroup;
  /** By post, where a courier comes too. */
  flexibleDeliveryMethods?: DeliveryMethodGroup;
  /** Where only the post comes. */
  postalDeliveryMethods?: DeliveryMethodOption[];
  currentlySelected?: DeliveryMethodOption;
}

export type DeliveryMethodAction =
  | {type: 'SET_DELIVERY_METHODS'; payload: DeliveryMethodsState}
  | {type: 'SET_SELECTED_METHOD'; payload: DeliveryMethodOption};

export function deliveryMethodReducer(state: DeliveryMethodsState, action: DeliveryMethodAction): DeliveryMethodsState {
  switch (action.type) {
    case DeliveryMethodActionTypes.setDeliveryMethods:
      return {...state, ...action.payload};
    case DeliveryMethodActionTypes.setSelectedMethod: {
      const {id, subtitle} = action.payload;
      if (state.postalDeliveryMethods) {
        const postalDeliveryMethods = state.postalDeliveryMethods.map(row => ({...row, selected: row.id === id}));
        return {...state, postalDeliveryMethods, currentlySelected: action.payload};
      }
      // The courier's two rows share an id.
      const select = (group?: DeliveryMethodGroup) => ({
        ...group,
        options: group?.options.map(row => ({...row, selected: row.id === id && row.subtitle === subtitle})) ?? [],
      });
      return {
        ...state,
        fastestDeliveryMethods: select(state.fastestDeliveryMethods),
        flexibleDeliveryMethods: select(state.flexibleDeliveryMethods),
        currentlySelected: action.payload,
      };
    }
    default:
      return state;
  }
}

const isSelected = ({selected}: DeliveryMethodOption) => selected;

/** What the record offers, with what it holds as the choice. It takes the place of all that was offered before. */
export function groupDeliveryMethods(record?: OrderCheckoutState): DeliveryMethodsState {
  const {selectedDeliveryOptionId, categorisedDeliveryDays} = record?.data ?? {};
  const deliveryOptions = record?.data.deliveryOptions ?? [];
  const postalOptions = deliveryOptions
    .filter(option => !isRealtimeOrder(option))
    .map(option => mapPostalDeliveryMethodOptions(option, selectedDeliveryOptionId));
  const groups = formatDeliveryOptionsRealtimePostalSplit({
    sameDayOrderCheckoutDeliveryDay: categorisedDeliveryDays?.sameDayDeliveryOption,
    preferredDayOrderCheckoutDeliveryDays: categorisedDeliveryDays?.preferredDayDeliveryOptions,
    postalOptions,
    allDeliveryOptions: deliveryOptions,
    preSelectedDeliveryOption: selectedDeliveryOptionId,
  });
  if (!groups) {
    return {
      fastestDeliveryMethods: undefined,
      flexibleDeliveryMethods: undefined,
      postalDeliveryMethods: postalOptions,
      currentlySelected: postalOptions.find(isSelected),
    };
  }
  const byCost = [...postalOptions].sort((a, b) => (a.costAmount ?? 0) - (b.costAmount ?? 0));
  return {
    fastestDeliveryMethods: {name: groups.fastestDeliveryMethodName, options: groups.fastestDeliveryOptions},
    flexibleDeliveryMethods: {name: groups.flexibleDeliveryMethodName, options: byCost},
    postalDeliveryMethods: undefined,
    currentlySelected: [...groups.fastestDeliveryOptions, ...byCost].find(isSelected),
  };
}
