import {type ReactNode, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import type {useAddressFinder} from '../state/addresses/useAddressFinder';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Icon} from './Icon';
import {SuggestedAddresses} from './SuggestedAddresses';
import {TextInputAnimated} from './TextInputAnimated';

type AddressFinderProps = ReturnType<typeof useAddressFinder> & {
  label: string;
  subtitle: string;
  /** Stands above the field. */
  children: ReactNode;
};

const styles = StyleSheet.create({
  // Reaches to the page's edges.
  list: {flex: 1, margin: -Sizing.MD},
  heading: {padding: Sizing.MD, gap: Sizing.MD, borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
});

const Magnifier = () => <Icon name="magnify" color={Colours.NAVY_100} />;

/** A search field over what it has found: the body of a page that doesn't scroll by itself. */
export function AddressFinder({label, subtitle, children, searchText = '', ...finder}: AddressFinderProps) {
  const [labelPlace] = useState(() => new Animated.Value(0));
  return (
    <View style={styles.list}>
      <SuggestedAddresses
        addresses={finder.addressSuggestions}
        onPress={finder.handleSuggestionPress}
        loading={finder.isLookingUp}
        heading={
          <View style={styles.heading}>
            {children}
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
          </View>
        }
      />
    </View>
  );
}
