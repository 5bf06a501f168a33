import type {OrderCheckoutAddress} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {formatFullAddress} from '../../../state/addresses/addressMappers';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {SummaryCard} from './SummaryCard';

interface DeliveryAddressProps {
  address?: OrderCheckoutAddress;
  handleChangeAddress(): void;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  address: {flex: 1},
});

export const DeliveryAddress = ({address, handleChangeAddress}: DeliveryAddressProps) => (
  <SummaryCard
    title={t('order:checkout.orderSummary.deliveryAddress.title')}
    change={{
      title: t('order:checkout.orderSummary.deliveryAddress.changeTitle'),
      onPress: handleChangeAddress,
      testID: 'change-delivery-address',
    }}
  >
    <View style={styles.row}>
      <Icon name="map-marker" size={28} color={Colours.NAVY_100} />
      {address && (
        <KelvoText variation="body2" style={styles.address}>
          {formatFullAddress(address)}
        </KelvoText>
      )}
    </View>
  </SummaryCard>
);
