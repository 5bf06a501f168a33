import {AddNewPaymentMethod} from '../../../components/cards/AddNewPaymentMethod';
import {Page} from '../../../components/Page';
import {usePublicKey} from '../../../state/payment/usePublicKey';

/** Where the patient enters a card for their account. */
export function AddCard() {
  const {isMissing, hasFailed, reload} = usePublicKey();
  return isMissing ? <Page isLoading={!hasFailed} tryAgain={reload} /> : <AddNewPaymentMethod />;
}
