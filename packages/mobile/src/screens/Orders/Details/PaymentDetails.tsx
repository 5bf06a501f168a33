import {getFriendlyCardScheme, isOrderPaidFor, type OrderCheckoutData, PaymentWalletType} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import SvgApplePayMark from '../../../assets/illustrations/SvgApplePayMark';
import SvgGooglePlayPayment from '../../../assets/illustrations/SvgGooglePlayPayment';
import {mappedIcons} from '../../../components/AcceptedPaymentCards';
import {KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {OrderSummary} from '../../../components/OrderSummary';
import {Panel} from '../../../components/Panel';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {getCardScheme} from '../../../state/payment/paymentCards';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

type PaymentDetailsProps = {orderCheckoutData: OrderCheckoutData; isInvoicingEnabled?: boolean};

const styles = StyleSheet.create({
  panel: {gap: Sizing.MD},
  paidWith: {backgroundColor: Colours.BACKGROUND.LIGHT_BLUE},
  row: {flexDirection: 'row', alignItems: 'center'},
  number: {marginTop: Sizing.SM},
  applePay: {width: '25%', marginBottom: Sizing.SM},
  googlePay: {width: '40%'},
  invoices: {
    paddingTop: Sizing.MD,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colours.NAVY_100,
  },
  button: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
});

const InvoicesIcon = () => <Icon name="text-box-multiple-outline" size={20} color={Colours.WHITE} />;

/** How an order was paid for, and what it cost. */
export function PaymentDetails({orderCheckoutData, isInvoicingEnabled = false}: PaymentDetailsProps) {
  const {navigate} = useAppNavigation();
  const {id, state, paidWith, summary, totalCost} = orderCheckoutData;
  return (
    <Panel title={t('order:orderDetails.paymentDetails.title')} style={styles.panel}>
      {paidWith?.lastFourDigits && (
        <KelvoBanner hideLogo variation="info" style={styles.paidWith}>
          <PaidWith {...paidWith} />
        </KelvoBanner>
      )}
      {summary && <OrderSummary summary={summary} orderTotal={totalCost} />}
      {isInvoicingEnabled && isOrderPaidFor(state) && (
        <View style={styles.invoices}>
          <Button.Primary
            title={t('order:orderDetails.paymentDetails.invoicingButton')}
            Icon={InvoicesIcon}
            containerStyle={styles.button}
            handlePress={() => navigate('Order', {screen: 'Invoicing', params: {id}})}
            testID="view-invoices-button"
          />
        </View>
      )}
    </Panel>
  );
}

function PaidWith({cardScheme, lastFourDigits, walletType}: NonNullable<OrderCheckoutData['paidWith']>) {
  if (walletType === PaymentWalletType.ApplePay) {
    return (
      <>
        <SvgApplePayMark style={styles.applePay} />
        <KelvoText variation="label">{t('order:orderDetails.paymentDetails.applePay')}</KelvoText>
      </>
    );
  }
  if (walletType === PaymentWalletType.GooglePay) {
    return (
      <View accessible role="img" aria-label="Google Pay">
        <SvgGooglePlayPayment style={styles.googlePay} />
      </View>
    );
  }
  if (!cardScheme) return null;
  const scheme = getCardScheme(cardScheme);
  return (
    <>
      <View style={styles.row}>
        {scheme !== undefined && mappedIcons[scheme]}
        <KelvoText variation="title2">{getFriendlyCardScheme(cardScheme)}</KelvoText>
      </View>
      <KelvoText variation="title1" style={styles.number}>{`•••• •••• •••• ${lastFourDigits}`}</KelvoText>
    </>
  );
}
