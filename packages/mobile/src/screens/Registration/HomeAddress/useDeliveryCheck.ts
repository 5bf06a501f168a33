import {useRef, useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import type {ServiceableAddress} from '../../../api/orderStore';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {showToast} from '../../../platform/toast';
import {mapServiceableAddress} from '../../../state/addresses/addressMappers';
import {useAppNavigation} from '../../../state/navigation/navigation';

/** Asks how the pharmacy can deliver to an address, for the sheet in which the patient confirms it. */
export function useDeliveryCheck() {
  const {orders} = useStores();
  const {isFocused} = useAppNavigation();
  const [address, setAddress] = useState<ServiceableAddress>();
  const [isServiceable, setIsServiceable] = useState<boolean>();
  const [isVisible, setIsVisible] = useState(false);
  const lastCheck = useRef(0);

  async function check(address: ServiceableAddress) {
    const check = ++lastCheck.current;
    const isLatest = () => check === lastCheck.current;
    setAddress(address);
    setIsVisible(true);
    try {
      const answer = await orders.isAddressServiceable(mapServiceableAddress(address));
      if (!isLatest()) return;
      setIsServiceable(answer.isServiceable);
      // A sheet would rise over whatever screen they have gone to.
      if (!isFocused()) setIsVisible(false);
    } catch (error) {
      logFailure('Could not check how an address is delivered to', error);
      if (!isLatest()) return;
      setIsServiceable(undefined);
      setIsVisible(false);
      // The pharmacy may have refused a mistyped postcode: else a press would seem to do nothing.
      if (isFocused()) showToast({type: 'warning', text1: t('general:somethingWentWrong.title')});
    }
  }

  const close = () => setIsVisible(false);

  return {
    check,
    /** Forgets the last address's answer: the sheet then waits for the next one's. */
    forget: () => setIsServiceable(undefined),
    close,
    /** What the sheet shows, once there is something to show. */
    sheet: address && isServiceable !== undefined && {address, isServiceable, isVisible, handleClose: close},
  };
}
