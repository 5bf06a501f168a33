import type {CustomerDeliveryAddress} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Surface} from '../../../components/Surface';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {shortAddress} from './shortAddress';

interface AddressCardProps {
  address: CustomerDeliveryAddress;
  isDefault: boolean;
  /** Its place in the list, from 0. */
  index: number;
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: Sizing.SM,
    padding: Sizing.MD,
    borderWidth: 1,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.XS,
    backgroundColor: Colours.WHITE,
  },
  default: {borderColor: Colours.SUCCESS_900},
  pill: {
    marginVertical: -Sizing.XXS,
    paddingVertical: Sizing.XXS,
    paddingHorizontal: Sizing.SM,
    borderRadius: Sizing.XS,
    backgroundColor: Colours.SUCCESS_50,
  },
  texts: {flex: 1, gap: Sizing.XS},
  titleLine: {flexDirection: 'row', alignItems: 'flex-start', gap: Sizing.SM},
  title: {flex: 1, fontWeight: 'bold'},
  bold: {fontWeight: 'bold'},
});

/** An address of the address book; it opens its details. */
export function AddressCard({address, isDefault, index}: AddressCardProps) {
  const {navigate} = useAppNavigation();
  return (
    <Surface
      onPress={() => navigate('Profile', {screen: 'AddressDetails', params: {address}})}
      pressedOpacity={0.75}
      style={[styles.card, isDefault && styles.default]}
      testID={isDefault ? 'default-saved-address' : `saved-address-${index}`}
    >
      <Icon name="map-marker-check" color={Colours.NAVY_100} />
      <View style={styles.texts}>
        <View style={styles.titleLine}>
          <KelvoText variation="body2" style={styles.title}>
            {address.nickname || address.addressLine1}
          </KelvoText>
          {isDefault && (
            <View style={styles.pill} testID="default-pill">
              <KelvoText variation="label" color={Colours.SUCCESS_1000} style={styles.bold}>
                {t('profile:profile.addresses.default')}
              </KelvoText>
            </View>
          )}
        </View>
        <KelvoText variation="label">{shortAddress(address)}</KelvoText>
      </View>
    </Surface>
  );
}
