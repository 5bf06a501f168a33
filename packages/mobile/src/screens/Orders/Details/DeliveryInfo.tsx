import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Bold} from '../../../components/Bold';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Panel} from '../../../components/Panel';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

type DeliveryInfoProps = {
  info: string[];
  /** A notice at the end. */
  children?: ReactNode;
};

const styles = StyleSheet.create({
  panel: {gap: 12, borderBottomWidth: 0},
  row: {flexDirection: 'row', gap: Sizing.SM},
  text: {flex: 1},
});

/** The pharmacy marks the text that the app words itself. */
const CODE_MARKER = '**Secure Delivery Code**';

/** What the pharmacy wrote for this delivery. */
export function DeliveryInfo({info, children}: DeliveryInfoProps) {
  const codeText = (
    <>
      {t('order:orderDetails.secureDeliveryCodeInfo.receive')}
      <Bold>{t('order:orderDetails.secureDeliveryCodeInfo.secureDeliveryCode')}</Bold>
      {t('order:orderDetails.secureDeliveryCodeInfo.or')}
      <Bold>{t('order:orderDetails.secureDeliveryCodeInfo.photoId')}</Bold>
      {t('order:orderDetails.secureDeliveryCodeInfo.readyToShow')}
    </>
  );
  return (
    <Panel title={t('order:orderDetails.deliveryInfo.title')} style={styles.panel}>
      {info.map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two texts may be the same
        <View key={`${text}-${index}`} style={styles.row}>
          <Icon name="information-outline" color={Colours.INFO_700} label="information icon" />
          <KelvoText variation="body1" style={styles.text}>
            {text.includes(CODE_MARKER) ? codeText : text}
          </KelvoText>
        </View>
      ))}
      {children}
    </Panel>
  );
}
