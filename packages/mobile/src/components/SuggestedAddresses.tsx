import type {AddressSuggestion} from '@kelvo/model';
import type {ReactElement} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {FullScreenSpinner} from './FullScreenSpinner';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';
import {Surface} from './Surface';

type SuggestedAddressesProps = {
  addresses: AddressSuggestion[];
  onPress: (suggestion: AddressSuggestion) => void;
  /** The one that was pressed is being looked up. */
  loading?: boolean;
  /** The street stands in bold over the rest. */
  isStreetApart?: boolean;
  /** Scrolls with the addresses, which else have no room above an open keyboard. */
  heading?: ReactElement;
};

const styles = StyleSheet.create({
  list: {flexGrow: 1},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    paddingVertical: 12,
    paddingHorizontal: Sizing.MD,
  },
  ruled: {borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  topAligned: {alignItems: 'flex-start'},
  text: {flex: 1},
  street: {fontWeight: 'bold'},
});

function TwoLines({suggestion}: Pick<AddressSuggestion, 'suggestion'>) {
  const [street, ...rest] = suggestion.split(',');
  return (
    <View style={styles.text}>
      <KelvoText variation="body1" style={styles.street}>
        {street}
      </KelvoText>
      {rest.length > 0 && <KelvoText variation="body2">{rest.join(',').slice(1)}</KelvoText>}
    </View>
  );
}

/** What the address search has found. Scrolls within the space that it is given. */
export function SuggestedAddresses({addresses, onPress, loading, isStreetApart, heading}: SuggestedAddressesProps) {
  return (
    <FlatList
      data={loading ? [] : addresses}
      ListHeaderComponent={heading}
      ListEmptyComponent={loading ? FullScreenSpinner : undefined}
      contentContainerStyle={styles.list}
      keyExtractor={({udprn, umprn}, index) => `${udprn}-${umprn}-${index}`}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      renderItem={({item, index}) => (
        <Surface
          onPress={() => onPress(item)}
          pressedOpacity={0.75}
          style={[styles.row, isStreetApart && styles.topAligned, index < addresses.length - 1 && styles.ruled]}
          testID={`suggested-address-${index}`}
        >
          <Icon name="home" />
          {isStreetApart ? (
            <TwoLines suggestion={item.suggestion} />
          ) : (
            <KelvoText variation="body1" style={styles.text}>
              {item.suggestion}
            </KelvoText>
          )}
        </Surface>
      )}
    />
  );
}
