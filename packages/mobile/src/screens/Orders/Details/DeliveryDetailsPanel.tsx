import type {OrderDeliveryAttempt} from '@kelvo/model';
import {formatCost} from '@kelvo/utilities';
import {type ReactNode, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Panel} from '../../../components/Panel';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  panel: {gap: 12},
  box: {borderWidth: 1, borderColor: Colours.NAVY_100, borderRadius: 4},
  head: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM, padding: 12},
  title: {flex: 1},
  body: {gap: 12, padding: 12, borderTopWidth: 0.5, borderTopColor: Colours.NAVY_100},
  method: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Sizing.SM},
  tag: {
    paddingVertical: Sizing.XXS,
    paddingHorizontal: Sizing.SM,
    borderRadius: 4,
    backgroundColor: Colours.NAVY_50,
  },
});

/** All deliveries of an order, and what each one cost. */
export function DeliveryDetailsPanel({deliveryAttempts}: {deliveryAttempts: OrderDeliveryAttempt[]}) {
  return (
    <Panel title={t('order:orderDetails.deliveryDetails.title')} style={styles.panel}>
      {[...deliveryAttempts]
        .sort((a, b) => a.deliveryAttemptNumber - b.deliveryAttemptNumber)
        .map(attempt => (
          <DeliverySelectPanel key={attempt.deliveryAttemptNumber} deliveryAttempt={attempt} />
        ))}
    </Panel>
  );
}

function DeliverySelectPanel({deliveryAttempt}: {deliveryAttempt: OrderDeliveryAttempt}) {
  const [isOpen, setIsOpen] = useState(false);
  const {deliveryAttemptNumber, methodText, address, cost} = deliveryAttempt;
  return (
    <View style={styles.box}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.head}>
        <Icon name="truck" size={18} />
        <KelvoText variation="title2" style={styles.title}>
          {t('order:orderDetails.deliveryAttempt.prefix', {deliveryAttemptNumber})}
        </KelvoText>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} />
      </Pressable>
      {isOpen && (
        <View style={styles.body}>
          <Fact title={t('order:orderDetails.deliveryOption.title')}>
            <View style={styles.method}>
              <KelvoText variation="body2">{methodText}</KelvoText>
              <View style={styles.tag}>
                <KelvoText variation="label">{t('order:orderDetails.zeroContactDelivery.title')}</KelvoText>
              </View>
            </View>
          </Fact>
          <Fact title={t('order:orderDetails.deliveryAddress.title')}>
            <KelvoText variation="body2">{address}</KelvoText>
          </Fact>
          <Fact title={t('order:orderDetails.deliveryCost.title')}>
            <KelvoText variation="body2">{formatCost(cost ?? 0)}</KelvoText>
          </Fact>
        </View>
      )}
    </View>
  );
}

const Fact = ({title, children}: {title: string; children: ReactNode}) => (
  <View>
    <KelvoText variation="title2">{title}</KelvoText>
    {children}
  </View>
);
