import type {ReactElement} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import SvgAmexCard from '../assets/illustrations/SvgAmexCard';
import SvgMaestroCard from '../assets/illustrations/SvgMaestroCard';
import SvgMastercard from '../assets/illustrations/SvgMastercard';
import SvgVisaCard from '../assets/illustrations/SvgVisaCard';
import {PaymentCards} from '../state/payment/paymentCards';
import {Sizing} from '../theme/sizing';

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: Sizing.XS},
  mark: {height: 18},
  markBeforeText: {height: 18, marginRight: Sizing.SM},
});

/** The mark that stands before a card's number. */
export const mappedIcons: Record<PaymentCards, ReactElement> = {
  [PaymentCards.visa]: <SvgVisaCard style={styles.markBeforeText} />,
  [PaymentCards.mastercard]: <SvgMastercard style={styles.markBeforeText} />,
  [PaymentCards.amex]: <SvgAmexCard style={styles.markBeforeText} />,
  [PaymentCards.maestro]: <SvgMaestroCard style={styles.markBeforeText} />,
};

export const AcceptedPaymentCards = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <View
    accessible
    role="img"
    aria-label="Visa, Mastercard, American Express, Maestro"
    style={[styles.row, style]}
    testID="accepted-payment-cards"
  >
    <SvgVisaCard style={styles.mark} />
    <SvgMastercard style={styles.mark} />
    <SvgAmexCard style={styles.mark} />
    <SvgMaestroCard style={styles.mark} />
  </View>
);
