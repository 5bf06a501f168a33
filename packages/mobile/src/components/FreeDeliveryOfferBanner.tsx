import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import SvgGiftDelivery from '../assets/illustrations/SvgGiftDelivery';
import {t} from '../i18n/i18n';
import {gradient} from '../theme/gradient';
import {Sizing} from '../theme/sizing';
import {Bold} from './Bold';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';
import {Surface} from './Surface';

type FreeDeliveryOfferBannerProps = {
  deliveriesRemaining: number;
  /** "offer" advertises the free deliveries; "on-us" says that this delivery uses one. */
  variation: 'offer' | 'on-us';
  /** The patient hasn't opened an order yet. */
  isBeforeOrder?: boolean;
  /** Explains the offer. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  box: {borderRadius: Sizing.XS, padding: 12, ...gradient('linear-gradient(to right, #FFDA53, #FFC802)')},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  top: {alignItems: 'flex-start'},
  picture: {width: 46},
  texts: {flex: 1},
});

/** The words of an offer of exactly two deliveries; every other number is told as one. */
const offerTexts = (deliveriesRemaining: number) =>
  deliveriesRemaining === 2 ? 'freeDeliveryOfferBannerTwoLeft' : 'freeDeliveryOfferBannerOneLeft';

function Offer({deliveriesRemaining, isBeforeOrder, onPress}: FreeDeliveryOfferBannerProps) {
  const texts = offerTexts(deliveriesRemaining);
  return (
    <Surface onPress={onPress} pressedOpacity={0.8} style={[styles.row, isBeforeOrder && styles.top]}>
      <SvgGiftDelivery style={styles.picture} />
      <View style={styles.texts}>
        <KelvoText variation="body2">
          <Bold>{t('order:freeDeliveryOfferBanner.title')}</Bold>
        </KelvoText>
        {isBeforeOrder ? (
          <KelvoText variation="body2">
            {t(`order:${texts}.content1`)}
            <Bold>{t(`order:${texts}.content2`)}</Bold>
            {t(`order:${texts}.content3`)}
          </KelvoText>
        ) : (
          <KelvoText variation="body2">
            {t('order:freeDeliveryOfferBanner.enjoy')}
            <Bold>{t('order:freeDeliveryOfferBanner.aFreeDeliveryUpgrade')}</Bold>
            {t('order:freeDeliveryOfferBanner.onUs')}
          </KelvoText>
        )}
      </View>
      <Icon name="information-outline" label="information icon" />
    </Surface>
  );
}

function OnUs() {
  return (
    <View style={styles.row}>
      <Icon name="gift-outline" />
      <View style={styles.texts}>
        <KelvoText variation="body1">
          <Bold>{t('order:freeDeliveryOfferBanner.worry')}</Bold>
        </KelvoText>
        <KelvoText variation="body2">
          {`${t('order:freeDeliveryOfferBanner.thisWillUse')} `}
          <Bold>{t('order:freeDeliveryOfferBanner.yourFreeDeliveryGift')}</Bold>
        </KelvoText>
      </View>
    </View>
  );
}

export const FreeDeliveryOfferBanner = (props: FreeDeliveryOfferBannerProps) => (
  <View style={[styles.box, props.style]} testID="free-delivery-offer-banner">
    {props.variation === 'offer' ? <Offer {...props} /> : <OnUs />}
  </View>
);
