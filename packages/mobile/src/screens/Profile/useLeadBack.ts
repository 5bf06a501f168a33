import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useAppNavigation} from '../../state/navigation/navigation';

/** Leads back to the list once what the screen is about has gone, but nobody who looks at another screen. */
export function useLeadBack(screen: 'AddressBook' | 'PaymentMethods', hasGone: boolean) {
  const {navigate} = useAppNavigation();
  useFocusEffect(
    useCallback(() => {
      if (hasGone) navigate('Profile', {screen});
    }, [hasGone, screen, navigate]),
  );
}
