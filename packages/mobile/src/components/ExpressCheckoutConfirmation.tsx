import {StyleSheet, View} from 'react-native';
import SvgExpressCheckout from '../assets/illustrations/SvgExpressCheckout';
import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {AutoDeliveryTitle} from './AutoDeliveryTitle';
import {Bold} from './Bold';
import {KelvoText} from './KelvoText';

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: Sizing.MD,
    padding: Sizing.MD,
    borderWidth: 1,
    borderColor: Colours.TEAL_800,
    borderRadius: Sizing.XS,
  },
  texts: {flex: 1, gap: Sizing.SM},
});

/** Confirms that the patient has switched Auto Delivery on. */
export function ExpressCheckoutConfirmation() {
  return (
    <View style={styles.card}>
      <SvgExpressCheckout />
      <View style={styles.texts}>
        <AutoDeliveryTitle />
        <KelvoText variation="body2">
          {t('order:orderDetails.overview.expressCheckout.mainTextOne')}
          <Bold>{t('order:orderDetails.overview.expressCheckout.mainTextTwo')}</Bold>
          {t('order:orderDetails.overview.expressCheckout.mainTextThree')}
          <Bold>{t('order:orderDetails.overview.expressCheckout.mainTextFour')}</Bold>
          {t('order:orderDetails.overview.expressCheckout.mainTextFive')}
        </KelvoText>
      </View>
    </View>
  );
}
