import type {CheckoutV3Step} from '../../state/checkoutV3/checkoutV3Reducer';

/** Stands in a step's place while it loads. */
export const CheckoutSkeletonLoad = (_: {isLoading: boolean; step: CheckoutV3Step}) => null;
