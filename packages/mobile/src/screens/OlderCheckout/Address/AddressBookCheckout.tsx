import {CustomerAddressType} from '@kelvo/model';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Surface} from '../../../components/Surface';
import {t} from '../../../i18n/i18n';
import {getAddressString} from '../../../state/addresses/addressMappers';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {AddressCard, AddressCards} from './AddressCard';
import {orderAddressBook, type SavedAddress} from './savedAddresses';

interface AddressBookCheckoutProps {
  addresses: SavedAddress[];
  onPress(address: SavedAddress): void;
  onUseDifferentAddressPress(): void;
  /** A guest has no address book, so none of their addresses is the default one. */
  isGuest?: boolean;
}

const styles = StyleSheet.create({
  heading: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Sizing.XS},
  name: {flexShrink: 1, flexGrow: 1, fontWeight: 'bold'},
  pill: {
    paddingHorizontal: Sizing.SM,
    paddingVertical: Sizing.XXS,
    borderRadius: 50,
    backgroundColor: Colours.SUCCESS_50,
  },
  selector: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    padding: 12,
    borderWidth: 1,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.XS,
  },
  words: {flex: 1},
});

/** The patient's address book: first one address, all of them on request. */
export function AddressBookCheckout({
  addresses,
  onPress,
  onUseDifferentAddressPress,
  isGuest,
}: AddressBookCheckoutProps) {
  const [isListOpen, setIsListOpen] = useState(false);
  const ordered = orderAddressBook(addresses);
  const showsAll = isListOpen || ordered.length <= 1;
  return (
    <>
      <AddressCards>
        {(showsAll ? ordered : ordered.slice(0, 1)).map((address, index) => (
          <AddressCard
            key={address.id}
            isChosen={address.selected}
            onPress={() => onPress(address)}
            icon="map-marker-check"
            iconColour={Colours.TEAL_800}
            heading={
              <View style={styles.heading}>
                <KelvoText variation="body1" style={styles.name}>
                  {address.nickname || address.addressLine1}
                </KelvoText>
                {address.addressType === CustomerAddressType.Default && !isGuest && (
                  <View style={styles.pill}>
                    <KelvoText variation="label" color={Colours.SUCCESS_1000}>
                      {t('order:checkout.deliveryAddress.addressType.default')}
                    </KelvoText>
                  </View>
                )}
              </View>
            }
            address={getAddressString(address)}
            testID={`${address.addressType}-${index}`}
          />
        ))}
      </AddressCards>
      <Surface
        onPress={showsAll ? onUseDifferentAddressPress : () => setIsListOpen(true)}
        pressedOpacity={0.75}
        style={styles.selector}
        testID="select-different-address"
      >
        <Icon name="map-marker" />
        <KelvoText variation="title2" style={styles.words}>
          {showsAll
            ? t('order:checkout.deliveryAddress.suggestedAddress.useDifferentButton')
            : t('order:checkout.deliveryAddress.suggestedAddress.selectADifferentAddress')}
        </KelvoText>
        <Icon name="chevron-right" />
      </Surface>
    </>
  );
}
