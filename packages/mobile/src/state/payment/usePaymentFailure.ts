import {useEffect, useState} from 'react';
import {usePayment} from './PaymentContext';

/** What the patient is told of a payment that has failed. It goes when the next one begins, in whatever way. */
export function usePaymentFailure<Failure>() {
  const {isPaying} = usePayment();
  const [failure, setFailure] = useState<Failure>();
  useEffect(() => {
    if (isPaying) setFailure(undefined);
  }, [isPaying]);
  return [failure, setFailure] as const;
}
