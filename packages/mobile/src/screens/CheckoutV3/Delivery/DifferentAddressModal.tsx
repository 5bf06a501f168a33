import type {Address, AddressSuggestion} from '@kelvo/model';
import {useEffect, useRef, useState} from 'react';
import {FlatList, Pressable, StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {KelvoTextInput} from '../../../components/KelvoTextInput';
import {Sheet} from '../../../components/Sheet';
import {t} from '../../../i18n/i18n';
import {useAddressSearch} from '../../../state/addresses/useAddressSearch';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {ManualAddressInput} from './ManualAddressInput';

const SHORTEST_SEARCH = 4;

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  header: {flexDirection: 'row', alignItems: 'center', gap: Sizing.MD, padding: Sizing.MD},
  title: {flex: 1},
  prompt: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: Sizing.SM},
  list: {flex: 1},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    minHeight: 56,
    paddingVertical: Sizing.SM,
    paddingHorizontal: Sizing.MD,
    borderBottomWidth: 1,
    borderBottomColor: Colours.NAVY_50,
  },
  pressed: {opacity: 0.8},
  words: {flex: 1},
});

interface DifferentAddressModalProps {
  isOpen: boolean;
  closeModal: () => void;
}

/** Finds an address that isn't among the patient's own, or has it typed in. */
export const DifferentAddressModal = ({isOpen, closeModal}: DifferentAddressModalProps) => (
  <Sheet isFullScreen isVisible={isOpen} onClose={closeModal} style={styles.sheet} testID="delivery-address-modal">
    {/* Each opening starts with an empty search. */}
    <FindDifferentAddress closeModal={closeModal} />
  </Sheet>
);

function FindDifferentAddress({closeModal}: {closeModal: () => void}) {
  const {addressSuggestions, fetchAddressSuggestions, fetchAddressDetails} = useAddressSearch(SHORTEST_SEARCH);
  const [searchParam, setSearchParam] = useState('');
  const [isManualSearch, setIsManualSearch] = useState(false);
  const [selectedAddress, setSelectedAddress] = useState<Address>();
  const lastPick = useRef<AddressSuggestion>(undefined);

  function search(text: string) {
    setSearchParam(text);
    fetchAddressSuggestions(text);
  }

  /** Without an answer the patient types the address in. */
  async function pick(suggestion: AddressSuggestion) {
    lastPick.current = suggestion;
    const found = await fetchAddressDetails(suggestion.udprn, suggestion.umprn);
    if (lastPick.current === suggestion) openForm(found);
  }

  function openForm(address?: Address) {
    lastPick.current = undefined;
    setSelectedAddress(address);
    setIsManualSearch(true);
  }

  const cancel = (
    <Pressable role="button" hitSlop={12} onPress={closeModal} testID="delivery-address-modal-cancel">
      <KelvoText variation="B2" color={Colours.TEAL_800}>
        {t('checkout:delivery.addresses.cancel')}
      </KelvoText>
    </Pressable>
  );

  if (isManualSearch) {
    return (
      <>
        <View style={styles.header}>
          <KelvoText role="heading" variation="T2" style={styles.title}>
            {t('checkout:delivery.useADifferentAddress')}
          </KelvoText>
          {cancel}
        </View>
        <ManualAddressInput
          selectedAddressSuggestion={selectedAddress}
          searchAgain={() => {
            search('');
            setIsManualSearch(false);
          }}
          closeModal={closeModal}
        />
      </>
    );
  }
  return (
    <>
      <View style={styles.header}>
        <KelvoTextInput
          placeholder={t('checkout:delivery.addresses.deliveryAddress')}
          value={searchParam}
          onChangeText={search}
          autoCorrect={false}
          iconName="magnify"
          iconPosition="left"
          containerStyle={styles.title}
          testID="delivery-address-modal-text-input"
        />
        {cancel}
      </View>
      {searchParam.length >= SHORTEST_SEARCH && addressSuggestions ? (
        <AddressSuggestionList suggestions={addressSuggestions} onPick={pick} onEnterManually={() => openForm()} />
      ) : (
        <View style={styles.prompt}>
          <Icon name="magnify" size={40} color={Colours.NAVY_400} />
          <KelvoText variation="B1">{t('checkout:delivery.addresses.startTyping')}</KelvoText>
        </View>
      )}
    </>
  );
}

interface AddressSuggestionListProps {
  suggestions: AddressSuggestion[];
  onPick: (suggestion: AddressSuggestion) => void;
  onEnterManually: () => void;
}

function AddressSuggestionList({suggestions, onPick, onEnterManually}: AddressSuggestionListProps) {
  const list = useRef<FlatList>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each search's list begins at its top.
  useEffect(() => list.current?.scrollToOffset({offset: 0, animated: false}), [suggestions]);
  return (
    <FlatList
      ref={list}
      data={suggestions}
      keyExtractor={({udprn, umprn}, index) => `${udprn}-${umprn}-${index}`}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      ListHeaderComponent={<EnterManualAddressButton onPress={onEnterManually} />}
      renderItem={({item}) => <DeliveryAddressSuggestion addressSuggestion={item} onPress={() => onPick(item)} />}
      style={styles.list}
    />
  );
}

function EnterManualAddressButton({onPress}: {onPress: () => void}) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
      testID="enter-manual-address-button"
    >
      <Icon name="square-edit-outline" color={Colours.TEAL_800} />
      <KelvoText variation="ostrel-btn" color={Colours.TEAL_800}>
        {t('checkout:delivery.addresses.enterAddressManually')}
      </KelvoText>
    </Pressable>
  );
}

interface DeliveryAddressSuggestionProps {
  addressSuggestion: AddressSuggestion;
  onPress: () => void;
}

function DeliveryAddressSuggestion({addressSuggestion, onPress}: DeliveryAddressSuggestionProps) {
  const [line1, ...rest] = addressSuggestion.suggestion.split(', ');
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
      testID="delivery-address-suggestion"
    >
      <Icon name="map-marker" color={Colours.NAVY_700} />
      <View style={styles.words}>
        <KelvoText variation="T2">{line1}</KelvoText>
        <KelvoText variation="B2" color={Colours.NAVY_400}>
          {rest.join(', ')}
        </KelvoText>
      </View>
    </Pressable>
  );
}
