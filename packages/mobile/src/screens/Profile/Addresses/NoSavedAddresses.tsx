import type {CustomerDeliveryAddress} from '@kelvo/model';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import SvgAddressBookHand from '../../../assets/illustrations/SvgAddressBookHand';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Surface} from '../../../components/Surface';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {shortAddress} from './shortAddress';

const styles = StyleSheet.create({
  content: {gap: Sizing.MD},
  picture: {height: 210, alignItems: 'flex-end', marginRight: -Sizing.MD},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.MD,
    padding: Sizing.MD,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colours.NAVY_200,
    borderRadius: Sizing.XS,
  },
  texts: {flex: 1, gap: Sizing.XS},
  bold: {fontWeight: 'bold'},
});

interface AddRegisteredAddressCardProps {
  registeredAddress: CustomerDeliveryAddress;
  selectAddress(): void;
}

const AddRegisteredAddressCard = ({registeredAddress, selectAddress}: AddRegisteredAddressCardProps) => (
  <Surface onPress={selectAddress} pressedOpacity={0.75} style={styles.card} testID="add-registered-address-card">
    <Icon name="plus" color={Colours.TEAL_800} />
    <View style={styles.texts}>
      <KelvoText variation="title2" style={styles.bold}>
        {t('profile:profile.addresses.emptyState.addRegisteredAddress')}
      </KelvoText>
      <KelvoText variation="body2" color={Colours.NAVY_700}>
        {shortAddress(registeredAddress)}
      </KelvoText>
    </View>
  </Surface>
);

interface NoSavedAddressesProps {
  banner: ReactNode;
  homeAddress?: CustomerDeliveryAddress;
  addHomeAddress(address: CustomerDeliveryAddress): void;
}

export const NoSavedAddresses = ({banner, homeAddress, addHomeAddress}: NoSavedAddressesProps) => (
  <View style={styles.content} testID="no-saved-addresses">
    {banner}
    <View style={styles.picture} testID="no-saved-addresses-svg">
      <SvgAddressBookHand windowWidth={294} />
    </View>
    <KelvoText role="heading" aria-level={2} variation="header2">
      {t('profile:profile.addresses.emptyState.title')}
    </KelvoText>
    <KelvoText variation="body1">{t('profile:profile.addresses.emptyState.subtitle')}</KelvoText>
    {homeAddress && (
      <AddRegisteredAddressCard registeredAddress={homeAddress} selectAddress={() => addHomeAddress(homeAddress)} />
    )}
  </View>
);
