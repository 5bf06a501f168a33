import {FullScreenSpinner} from '../../../components/FullScreenSpinner';
import {DetailsHeader} from './DetailsHeader';

/** The patient needn't wait for an order that doesn't come. */
export const OrderSpinner = ({onBack}: {onBack: () => void}) => (
  <FullScreenSpinner>
    <DetailsHeader onBack={onBack} />
  </FullScreenSpinner>
);
