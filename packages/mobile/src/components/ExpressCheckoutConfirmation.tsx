import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import SvgExpressCheckout from '../assets/illustrations/SvgExpressCheckout';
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
  const {t} = useTranslation('order', {keyPrefix: 'orderDetails.overview.expressCheckout'});
  return (
    <View style={styles.card}>
      <SvgExpressCheckout />
      <View style={styles.texts}>
        <AutoDeliveryTitle />
        <KelvoText variation="body2">
          {t('mainTextOne')}
          <Bold>{t('mainTextTwo')}</Bold>
          {t('mainTextThree')}
          <Bold>{t('mainTextFour')}</Bold>
          {t('mainTextFive')}
        </KelvoText>
      </View>
    </View>
  );
}
