import {ScrollView, StyleSheet, View} from 'react-native';
import SvgGiftDelivery from '../assets/illustrations/SvgGiftDelivery';
import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoBanner} from './Banner';
import {Bold} from './Bold';
import {Button} from './Button';
import {CloseButton} from './CloseButton';
import {KelvoText} from './KelvoText';
import {Sheet} from './Sheet';

type FreeDeliveryPromotionModalProps = {
  isOpen: boolean;
  handleClose: () => void;
  handleScheduleDelivery?: () => void;
  deliveriesRemaining: number;
};

const styles = StyleSheet.create({
  sheet: {paddingTop: Sizing.MD, paddingBottom: 0},
  close: {marginRight: Sizing.MD},
  body: {paddingHorizontal: Sizing.MD, paddingBottom: Sizing.MD, gap: Sizing.MD},
  picture: {alignSelf: 'center', width: '25%'},
  count: {borderWidth: 1, borderColor: '#FFC802', backgroundColor: '#FFFCF2'},
  buttons: {padding: Sizing.MD, gap: Sizing.SM},
});

/** Explains the offer of free premium deliveries. */
export function FreeDeliveryPromotionModal({
  isOpen,
  handleClose,
  handleScheduleDelivery,
  deliveriesRemaining,
}: FreeDeliveryPromotionModalProps) {
  // Every other number is told as one.
  const hasTwo = deliveriesRemaining === 2;
  return (
    <Sheet isVisible={isOpen} onClose={handleClose} style={styles.sheet} testID="free-delivery-promotion-modal">
      <CloseButton
        label="close modal"
        onPress={handleClose}
        style={styles.close}
        testID="free-delivery-promotion-modal-close"
      />
      <ScrollView contentContainerStyle={styles.body}>
        <SvgGiftDelivery style={styles.picture} />
        <KelvoText role="heading" variation="H3" color={Colours.NAVY_1000}>
          {t(hasTwo ? 'order:freeDeliveryPromotionModal.subtitle' : 'order:freeDeliveryPromotionModal.subtitleOneLeft')}
        </KelvoText>
        <KelvoText variation="B1">
          {t('order:freeDeliveryPromotionModal.content1')}
          <Bold>{t('order:freeDeliveryPromotionModal.content2').trim()}</Bold>
          {t(hasTwo ? 'order:freeDeliveryPromotionModal.content3' : 'order:freeDeliveryPromotionModal.content3OneLeft')}
        </KelvoText>
        <KelvoText variation="B1">{t('order:freeDeliveryPromotionModal.gift')}</KelvoText>
        <KelvoBanner hideLogo variation="caution" style={styles.count}>
          <KelvoText center variation="T3">
            <Bold>{t('order:freeDeliveryPromotionModal.remaining', {count: deliveriesRemaining})}</Bold>
          </KelvoText>
        </KelvoBanner>
        <KelvoText variation="B2" color={Colours.NAVY_700}>
          <Bold>{t('order:freeDeliveryPromotionModal.content4Bold')}</Bold>
          {t('order:freeDeliveryPromotionModal.content4')}
        </KelvoText>
      </ScrollView>
      <View style={styles.buttons}>
        {handleScheduleDelivery && (
          <Button.Primary
            title={t('order:freeDeliveryPromotionModal.scheduleButton')}
            handlePress={handleScheduleDelivery}
          />
        )}
        <Button.Secondary title={t('order:freeDeliveryPromotionModal.closeButton')} handlePress={handleClose} />
      </View>
    </Sheet>
  );
}
