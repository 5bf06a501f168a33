import {StyleSheet, View} from 'react-native';
import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoText} from './KelvoText';

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Sizing.SM},
  title: {fontSize: 20, lineHeight: 28},
  pill: {
    paddingHorizontal: Sizing.SM,
    paddingVertical: Sizing.XXS,
    backgroundColor: Colours.TEAL_800,
    borderRadius: Sizing.XS,
  },
});

/** The name of Auto Delivery, marked as new. */
export function AutoDeliveryTitle() {
  return (
    <View style={styles.row}>
      <KelvoText variation="title2" style={styles.title}>
        {t('order:checkout.orderSummary.confirmPostal.expressCheckout.title')}
      </KelvoText>
      <View style={styles.pill}>
        <KelvoText variation="title2" color={Colours.WHITE}>
          {t('order:checkout.orderSummary.confirmPostal.expressCheckout.new')}
        </KelvoText>
      </View>
    </View>
  );
}
