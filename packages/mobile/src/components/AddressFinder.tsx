import {useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import type {useAddressFinder} from '../state/addresses/useAddressFinder';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Icon} from './Icon';
import {SuggestedAddresses} from './SuggestedAddresses';
import {TextInputAnimated} from './TextInputAnimated';

type AddressFinderProps = ReturnType<typeof useAddressFinder> & {label: string; subtitle: string};

const styles = StyleSheet.create({
  results: {flex: 1, marginHorizontal: -Sizing.MD, borderTopWidth: 0.5, borderTopColor: Colours.NAVY_100},
});

const Magnifier = () => <Icon name="magnify" color={Colours.NAVY_100} />;

/** A search field over what it has found, for a page that doesn't scroll by itself. */
export function AddressFinder({label, subtitle, searchText = '', addressSuggestions, ...finder}: AddressFinderProps) {
  const [labelPlace] = useState(() => new Animated.Value(0));
  return (
    <>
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
      <View style={styles.results}>
        {addressSuggestions.length > 0 && (
          <SuggestedAddresses
            addresses={addressSuggestions}
            onPress={finder.handleSuggestionPress}
            loading={finder.isLookingUp}
          />
        )}
      </View>
    </>
  );
}
