import {useEffect, useState} from 'react';
import {logFailure} from '../../api/logFailure';
import type {Wallet} from '../../platform/wallet';

/** False until the phone has said that the patient can pay with it. */
export function useIsWalletAvailable(wallet: Pick<Wallet<unknown>, 'isAvailable'> | undefined): boolean {
  const [isAvailable, setIsAvailable] = useState(false);
  useEffect(() => {
    wallet
      ?.isAvailable()
      .then(setIsAvailable)
      .catch(error => logFailure('Could not ask for the wallet', error));
  }, [wallet]);
  return isAvailable;
}
