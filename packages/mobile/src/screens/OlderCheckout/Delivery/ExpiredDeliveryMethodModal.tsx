import {ScrollView, StyleSheet, View} from 'react-native';
import SvgExpiredClock from '../../../assets/illustrations/SvgExpiredClock';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {SheetHeader} from '../../../components/SheetHeader';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

interface ExpiredDeliveryMethodModalProps {
  isOpen: boolean;
  handleClose(): void;
  handleConfirm(): void;
  /** "Today, 12:00 - 16:00" */
  nextAvailableDate?: string;
}

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  body: {flexGrow: 1, alignItems: 'center', padding: Sizing.MD, gap: Sizing.MD},
  next: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Sizing.SM,
    padding: Sizing.MD,
    borderRadius: Sizing.XS,
    backgroundColor: Colours.TEAL_50,
  },
  date: {flexShrink: 1},
  buttons: {padding: Sizing.MD, gap: Sizing.SM, borderTopWidth: 1, borderTopColor: Colours.NAVY_50},
});

/** Offers the next time at which the courier can come. */
export const ExpiredDeliveryMethodModal = ({
  isOpen,
  handleClose,
  handleConfirm,
  nextAvailableDate,
}: ExpiredDeliveryMethodModalProps) => (
  <Sheet isTall isVisible={isOpen} onClose={handleClose} style={styles.sheet} testID="expired-delivery-method">
    <SheetHeader title={t('order:checkout.deliveryMethod.expiredTimeslotModal.title')} onClose={handleClose} />
    <ScrollView contentContainerStyle={styles.body}>
      <SvgExpiredClock />
      <KelvoText center variation="body1">
        {t('order:checkout.deliveryMethod.expiredTimeslotModal.subtitleOne')}
      </KelvoText>
      {nextAvailableDate && (
        <>
          <KelvoText center variation="body1">
            {t('order:checkout.deliveryMethod.expiredTimeslotModal.subtitleTwo')}
          </KelvoText>
          <View style={styles.next}>
            <Icon name="clock-time-four-outline" size={26} color={Colours.NAVY_600} />
            <KelvoText variation="title1" color={Colours.NAVY_600} style={styles.date}>
              {nextAvailableDate}
            </KelvoText>
          </View>
        </>
      )}
    </ScrollView>
    <View style={styles.buttons}>
      <Button.Primary
        title={t('order:checkout.deliveryMethod.expiredTimeslotModal.confirmTitle')}
        handlePress={handleConfirm}
      />
      <Button.Secondary
        title={t('order:checkout.deliveryMethod.expiredTimeslotModal.chooseDifferentTimeTitle')}
        handlePress={handleClose}
      />
    </View>
  </Sheet>
);
