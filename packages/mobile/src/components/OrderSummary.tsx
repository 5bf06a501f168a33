import type {CostSummaryLine, CostValue} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoText} from './KelvoText';

const styles = StyleSheet.create({
  lines: {gap: Sizing.SM},
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: Sizing.SM},
  text: {flex: 1},
  discount: {fontWeight: 'bold', color: Colours.TEAL_800},
  total: {
    marginTop: Sizing.MD,
    paddingTop: Sizing.MD,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colours.NAVY_100,
  },
});

type OrderSummaryProps = {summary: CostSummaryLine[]; orderTotal?: CostValue};

/** What an order costs, line by line. */
export function OrderSummary({summary, orderTotal}: OrderSummaryProps) {
  if (summary.length === 0) return null;
  return (
    <View testID="order-summary">
      <View style={styles.lines}>
        {summary.map(({primaryText, secondaryText, cost}, index) => {
          const discount = cost.amountText.includes('-') && styles.discount;
          return (
            // Two lines may read the same, and their order never changes.
            // biome-ignore lint/suspicious/noArrayIndexKey: see above
            <View key={index}>
              <View style={styles.row}>
                <KelvoText variation="body1" color={Colours.NAVY_600} style={[styles.text, discount]}>
                  {primaryText}
                </KelvoText>
                <KelvoText variation="body1" color={Colours.NAVY_600} style={discount}>
                  {cost.amountText}
                </KelvoText>
              </View>
              {secondaryText && (
                <KelvoText variation="body1" color={Colours.NAVY_400}>
                  {secondaryText}
                </KelvoText>
              )}
            </View>
          );
        })}
      </View>
      <View style={[styles.row, styles.total]}>
        <KelvoText variation="header2">{t('order:orderDetails.paymentDetails.total')}</KelvoText>
        <KelvoText variation="header2" testID="order-total-amount">
          {orderTotal?.amountText}
        </KelvoText>
      </View>
    </View>
  );
}
