import {StyleSheet, View} from 'react-native';
import SvgExpressCheckout from '../assets/illustrations/SvgExpressCheckout';
import {t} from '../i18n/i18n';
import {settings} from '../platform/settings';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Bold} from './Bold';
import {KelvoText} from './KelvoText';
import {openInAppBrowser} from './openInAppBrowser';
import {PressableRow} from './PressableRow';

const styles = StyleSheet.create({
  box: {borderWidth: 1, borderColor: Colours.NAVY_100, borderRadius: Sizing.XS},
  about: {flexDirection: 'row', gap: Sizing.MD, padding: Sizing.MD},
  texts: {flex: 1, gap: Sizing.SM},
  title: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Sizing.SM},
  pill: {paddingHorizontal: 12, paddingVertical: 2, borderRadius: 50, backgroundColor: Colours.WARNING_100},
  link: {padding: Sizing.MD, paddingLeft: Sizing.SM, borderTopWidth: 0.5, borderTopColor: Colours.NAVY_100},
});

/** Tells that Auto Delivery doesn't reach the new default address. `visual` adds its picture. */
export const AutoDeliveryInactiveBanner = ({visual = false}: {visual?: boolean}) => (
  <View style={styles.box}>
    <View style={styles.about}>
      {visual && <SvgExpressCheckout />}
      <View style={styles.texts}>
        <View style={styles.title}>
          <KelvoText variation="title1">{t('order:orderDetails.overview.expressCheckout.title')}</KelvoText>
          <View style={styles.pill}>
            <KelvoText variation="label">{t('order:orderDetails.overview.autoDeliveryInactive.inactive')}</KelvoText>
          </View>
        </View>
        <KelvoText variation="body2">
          <Bold>{t('order:orderDetails.overview.autoDeliveryInactive.mainTextOne')}</Bold>
          {t('order:orderDetails.overview.autoDeliveryInactive.mainTextTwo')}
          <Bold>{t('order:orderDetails.overview.autoDeliveryInactive.mainTextThree')}</Bold>
          {t('order:orderDetails.overview.autoDeliveryInactive.mainTextFour')}
          <Bold>{t('order:orderDetails.overview.autoDeliveryInactive.mainTextFive')}</Bold>
        </KelvoText>
      </View>
    </View>
    <PressableRow
      title={t('order:orderDetails.overview.autoDeliveryInactive.linkContainer')}
      externalLink
      showSeperator={false}
      onPress={() => openInAppBrowser(`${settings.supportSite}/en/articles/6407274-auto-delivery`)}
      style={styles.link}
    />
  </View>
);
