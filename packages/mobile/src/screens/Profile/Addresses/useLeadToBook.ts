import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useAppNavigation} from '../../../state/navigation/navigation';

/** Leads to the address book once what the screen is about has gone, but nobody who looks at another screen. */
export function useLeadToBook(hasGone: boolean) {
  const {navigate} = useAppNavigation();
  useFocusEffect(
    useCallback(() => {
      if (hasGone) navigate('Profile', {screen: 'AddressBook'});
    }, [hasGone, navigate]),
  );
}
