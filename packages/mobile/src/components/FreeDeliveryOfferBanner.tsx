import {useTranslation} from 'react-i18next';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import SvgGiftDelivery from '../assets/illustrations/SvgGiftDelivery';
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
  const {t} = useTranslation('order');
  const texts = offerTexts(deliveriesRemaining);
  return (
    <Surface onPress={onPress} pressedOpacity={0.8} style={[styles.row, isBeforeOrder && styles.top]}>
      <SvgGiftDelivery style={styles.picture} />
      <View style={styles.texts}>
        <KelvoText variation="body2">
          <Bold>{t('freeDeliveryOfferBanner.title')}</Bold>
        </KelvoText>
        {isBeforeOrder ? (
          <KelvoText variation="body2">
            {t(`${texts}.content1`)}
            <Bold>{t(`${texts}.content2`)}</Bold>
            {t(`${texts}.content3`)}
          </KelvoText>
        ) : (
          <KelvoText variation="body2">
            {t('freeDeliveryOfferBanner.enjoy')}
            <Bold>{t('freeDeliveryOfferBanner.aFreeDeliveryUpgrade')}</Bold>
            {t('freeDeliveryOfferBanner.onUs')}
          </KelvoText>
        )}
      </View>
      <Icon name="information-outline" label="information icon" />
    </Surface>
  );
}

function OnUs() {
  const {t} = useTranslation('order', {keyPrefix: 'freeDeliveryOfferBanner'});
  return (
    <View style={styles.row}>
      <Icon name="gift-outline" />
      <View style={styles.texts}>
        <KelvoText variation="body1">
          <Bold>{t('worry')}</Bold>
        </KelvoText>
        <KelvoText variation="body2">
          {`${t('thisWillUse')} `}
          <Bold>{t('yourFreeDeliveryGift')}</Bold>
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
