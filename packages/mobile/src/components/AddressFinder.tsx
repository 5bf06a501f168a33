import {type ReactNode, useState} from 'react';
import {Animated} from 'react-native';
import type {useAddressFinder} from '../state/addresses/useAddressFinder';
import {Colours} from '../theme/colours';
import {Icon} from './Icon';
import {SuggestedAddresses} from './SuggestedAddresses';
import {TextInputAnimated} from './TextInputAnimated';

type AddressFinderProps = ReturnType<typeof useAddressFinder> & {
  label: string;
  subtitle: string;
  /** Stands above the field. */
  children: ReactNode;
};

const Magnifier = () => <Icon name="magnify" color={Colours.NAVY_100} />;

/** A search field over what it has found: the body of a page that doesn't scroll by itself. */
export function AddressFinder({label, subtitle, children, searchText = '', ...finder}: AddressFinderProps) {
  const [labelPlace] = useState(() => new Animated.Value(0));
  return (
    <SuggestedAddresses
      addresses={finder.addressSuggestions}
      onPress={finder.handleSuggestionPress}
      loading={finder.isLookingUp}
      heading={children}
    >
      <TextInputAnimated
        value={searchText}
        onChangeText={finder.handleSearch}
        animatedIsFocused={labelPlace}
        Icon={Magnifier}
        label={label}
        subtitle={subtitle}
        returnKeyType="search"
        testID="enter-delivery-address-input"
      />
    </SuggestedAddresses>
  );
}
