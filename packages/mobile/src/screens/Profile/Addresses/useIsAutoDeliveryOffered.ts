import {type CustomerDeliveryAddress, type RealtimeInfo, showAutoCheckoutBannerInProfile} from '@kelvo/model';
import {useEffect, useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {useUsers} from '../../../state/user/UserContext';

/** Whether Auto Delivery reaches the patient's default address and they may use it. */
export function useIsAutoDeliveryOffered(defaultAddress?: CustomerDeliveryAddress): boolean {
  const {addresses} = useStores();
  const {customer} = useUsers().userState;
  const [realtimeInfo, setRealtimeInfo] = useState<RealtimeInfo | null>();
  const postcode = defaultAddress?.addressPostcode;

  useEffect(() => {
    if (!postcode) return;
    let isLatest = true;
    addresses
      .isAddressInSameDayZone(postcode)
      .then(answer => isLatest && setRealtimeInfo(answer))
      .catch(error => logFailure('Could not ask how an address is delivered to', error));
    return () => {
      isLatest = false;
    };
  }, [addresses, postcode]);

  return customer !== undefined && showAutoCheckoutBannerInProfile({realtimeInfo, customer});
}
