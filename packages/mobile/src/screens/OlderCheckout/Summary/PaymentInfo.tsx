import type {ApplePayPaymentData, GooglePayPaymentData, StoredCard} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import SvgApplePayMark from '../../../assets/illustrations/SvgApplePayMark';
import SvgGooglePlayPayment from '../../../assets/illustrations/SvgGooglePlayPayment';
import {KelvoBanner} from '../../../components/Banner';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {PaymentCard} from '../../../components/PaymentCard';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {SummaryCard} from './SummaryCard';

interface PaymentInfoProps {
  /** A new card or a saved one. */
  paymentDetails?: Pick<StoredCard, 'last4' | 'scheme' | 'expiryMonth' | 'expiryYear'>;
  saveCardDetails: boolean;
  applePayDetails?: ApplePayPaymentData;
  googlePayDetails?: GooglePayPaymentData;
  handleChangePaymentDetails(): void;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: Sizing.XS},
  text: {flex: 1},
  applePay: {gap: Sizing.SM, padding: Sizing.MD, backgroundColor: Colours.TEAL_25, borderRadius: Sizing.XS},
  applePayMark: {width: '25%'},
  googlePayMark: {width: '40%'},
});

export const PaymentInfo = ({
  paymentDetails,
  saveCardDetails,
  applePayDetails,
  googlePayDetails,
  handleChangePaymentDetails,
}: PaymentInfoProps) => (
  <SummaryCard
    title={t('order:checkout.orderSummary.paymentDetails.title')}
    change={{
      title: t('order:checkout.orderSummary.paymentDetails.changeTitle'),
      onPress: handleChangePaymentDetails,
      testID: 'change-payment-details',
    }}
  >
    {paymentDetails && (
      <>
        <PaymentCard
          lastFourDigits={paymentDetails.last4 ?? ''}
          scheme={paymentDetails.scheme}
          expiryMonth={String(paymentDetails.expiryMonth)}
          expiryYear={String(paymentDetails.expiryYear)}
          SaveCardHint={saveCardDetails ? <SavedHint /> : undefined}
        />
        <KelvoBanner variation="info">
          <KelvoText variation="title2" color={Colours.INFO_700}>
            {t('order:checkout.orderSummary.paymentDetails.infoBoxTitle')}
          </KelvoText>
        </KelvoBanner>
      </>
    )}
    {applePayDetails && (
      <View style={styles.applePay}>
        <SvgApplePayMark style={styles.applePayMark} />
        <KelvoText variation="label">{t('order:checkout.orderSummary.paymentDetails.applePay')}</KelvoText>
      </View>
    )}
    {googlePayDetails && (
      <KelvoBanner hideLogo variation="info" testID="google-pay-banner">
        <View accessible role="img" aria-label="Google Pay">
          <SvgGooglePlayPayment style={styles.googlePayMark} />
        </View>
      </KelvoBanner>
    )}
  </SummaryCard>
);

const SavedHint = () => (
  <View style={styles.row}>
    <Icon name="check-circle-outline" color={Colours.SUCCESS_700} />
    <KelvoText variation="title2" style={styles.text}>
      {t('order:checkout.orderSummary.paymentDetails.saved')}
    </KelvoText>
  </View>
);
