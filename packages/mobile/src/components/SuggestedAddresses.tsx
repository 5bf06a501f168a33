import type {AddressSuggestion} from '@kelvo/model';
import {type ReactNode, useRef} from 'react';
import {FlatList, Keyboard, StyleSheet, View} from 'react-native';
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
  /** Stands over the search field. Both scroll along. */
  heading?: ReactNode;
  /** The search field. */
  children?: ReactNode;
};

const styles = StyleSheet.create({
  // Reaches to the page's edges.
  list: {flex: 1, margin: -Sizing.MD},
  content: {flexGrow: 1},
  heading: {padding: Sizing.MD, gap: Sizing.MD, borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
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

/** An address search and what it has found: the body of a page that doesn't scroll by itself. */
export function SuggestedAddresses({
  addresses,
  onPress,
  loading,
  isStreetApart,
  heading,
  children,
}: SuggestedAddressesProps) {
  const list = useRef<FlatList>(null);
  const fieldTop = useRef(0);

  /** Above the keyboard of a small phone is room for the field and what it finds, not for the heading too. */
  function showFound() {
    if (Keyboard.isVisible()) list.current?.scrollToOffset({offset: fieldTop.current - Sizing.SM});
  }

  return (
    <FlatList
      ref={list}
      onContentSizeChange={showFound}
      data={loading ? [] : addresses}
      ListHeaderComponent={
        <View style={styles.heading}>
          {heading}
          <View
            onLayout={({nativeEvent}) => {
              fieldTop.current = nativeEvent.layout.y;
            }}
          >
            {children}
          </View>
        </View>
      }
      ListEmptyComponent={loading ? FullScreenSpinner : undefined}
      style={styles.list}
      contentContainerStyle={styles.content}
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
