import {StyleSheet, View} from 'react-native';
import SvgExpressCheckout from '../assets/illustrations/SvgExpressCheckout';
import {t} from '../i18n/i18n';
import {useAppNavigation} from '../state/navigation/navigation';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Bold} from './Bold';
import {Button} from './Button';
import {KelvoText} from './KelvoText';

const styles = StyleSheet.create({
  box: {
    padding: Sizing.MD,
    backgroundColor: Colours.BLUE_10,
    borderWidth: Sizing.XXXS,
    borderColor: Colours.NAVY_50,
    borderRadius: Sizing.XS,
  },
  titleRow: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, marginTop: 18},
  title: {fontSize: Sizing.LG, fontWeight: '700'},
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 3,
    backgroundColor: Colours.TEAL_800,
    borderRadius: Sizing.XS,
  },
  body: {marginVertical: 12},
  footer: {borderTopWidth: Sizing.XXXS, borderTopColor: Colours.NAVY_50, paddingTop: Sizing.MD},
});

/** Invites the patient to have orders sent to their default address by themselves. */
export function ExpressCheckoutSuggestionBanner() {
  const {navigate} = useAppNavigation();
  return (
    <View style={styles.box}>
      <SvgExpressCheckout />
      <View style={styles.titleRow}>
        <KelvoText variation="body1" style={styles.title}>
          {t('order:orderDetails.overview.expressCheckout.title')}
        </KelvoText>
        <View style={styles.badge}>
          <KelvoText variation="button" color={Colours.WHITE}>
            {t('order:orderDetails.overview.expressCheckout.new')}
          </KelvoText>
        </View>
      </View>
      <KelvoText variation="body1" style={styles.body}>
        {t('order:orderDetails.overview.expressCheckout.suggestionBanner.bodyTextOne')}
        <Bold>{t('order:orderDetails.overview.expressCheckout.suggestionBanner.conditionTextOne')}</Bold>
        {t('order:orderDetails.overview.expressCheckout.suggestionBanner.bodyTextTwo')}
        <Bold>{t('order:orderDetails.overview.expressCheckout.suggestionBanner.conditionTextTwo')}</Bold>
        {t('order:orderDetails.overview.expressCheckout.suggestionBanner.bodyTextThree')}
      </KelvoText>
      <View style={styles.footer}>
        <Button.Primary
          title={t('order:orderDetails.overview.expressCheckout.suggestionBanner.buttonText')}
          onPress={() => navigate('Profile', {screen: 'AddressBook'})}
        />
      </View>
    </View>
  );
}
