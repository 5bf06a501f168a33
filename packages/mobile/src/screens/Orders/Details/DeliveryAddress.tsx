import type {OrderDeliveryAttempt} from '@kelvo/model';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Panel} from '../../../components/Panel';
import {t} from '../../../i18n/i18n';
import {formatFullAddress} from '../../../state/addresses/addressMappers';
import {Sizing} from '../../../theme/sizing';

type DeliveryAddressProps = {
  deliveryAttempt: OrderDeliveryAttempt;
  /** A notice under the address. */
  children?: ReactNode;
};

const styles = StyleSheet.create({
  panel: {gap: 12},
  row: {flexDirection: 'row', gap: Sizing.SM},
  text: {flex: 1},
});

export function DeliveryAddress({deliveryAttempt: {addressObject}, children}: DeliveryAddressProps) {
  return (
    <Panel title={t('order:orderDetails.deliveryAddress.title')} style={styles.panel}>
      <View style={styles.row}>
        <Icon name="home" />
        <KelvoText variation="body1" style={styles.text}>
          {addressObject && formatFullAddress(addressObject)}
        </KelvoText>
      </View>
      {children}
    </Panel>
  );
}
