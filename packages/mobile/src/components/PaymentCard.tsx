import {getFriendlyCardScheme} from '@kelvo/model';
import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {t} from '../i18n/i18n';
import {getCardScheme} from '../state/payment/paymentCards';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {mappedIcons} from './AcceptedPaymentCards';
import {KelvoText} from './KelvoText';

type PaymentCardProps = {
  lastFourDigits: string;
  /** As the payment processor names it. */
  scheme?: string;
  expiryMonth: string;
  expiryYear: string;
  SaveCardHint?: ReactElement;
};

const styles = StyleSheet.create({
  box: {gap: Sizing.SM, padding: Sizing.MD, backgroundColor: Colours.TEAL_25, borderRadius: Sizing.XS},
  row: {flexDirection: 'row', gap: Sizing.SM},
  texts: {flex: 1, gap: Sizing.XXS},
});

/** A bank card, by its last digits. */
export function PaymentCard({lastFourDigits, scheme, expiryMonth, expiryYear, SaveCardHint}: PaymentCardProps) {
  const knownScheme = getCardScheme(scheme);
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        {knownScheme !== undefined && mappedIcons[knownScheme]}
        <View style={styles.texts}>
          {scheme && <KelvoText variation="title2">{getFriendlyCardScheme(scheme)}</KelvoText>}
          <KelvoText variation="body2" color={Colours.NAVY_600}>{`•••• •••• •••• ${lastFourDigits}`}</KelvoText>
          <KelvoText variation="label" color={Colours.NAVY_600}>
            {`${t('order:checkout.paymentDetails.savedCards.expiry')}: ${expiryMonth.padStart(2, '0')}/${expiryYear.slice(2)}`}
          </KelvoText>
        </View>
      </View>
      {SaveCardHint}
    </View>
  );
}
