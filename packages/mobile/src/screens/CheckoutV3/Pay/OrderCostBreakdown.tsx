/*
 * Lists what an order costs: the items in one row, then the other summary lines, then the total.
 * It works from its props alone and adds nothing up, since the costs arrive as finished text.
 */
import {type CheckoutMetaData, type CostSummaryLine, OrderCheckoutCategory} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {itemsOfProvider} from '../itemsOfProvider';

interface OrderCostBreakdownProps {
  summary: CostSummaryLine[];
  totalCost: string;
  itemCost: string;
  /** As text. */
  numberOfItems: string;
  /**
   * May be missing, and is then passed to itemsOfProvider as undefined.
   */
  healthcareProvider?: CheckoutMetaData['healthcareProvider'];
}

const styles = StyleSheet.create({
  lines: {gap: Sizing.SM},
  line: {flexDirection: 'row', justifyContent: 'space-between', gap: Sizing.MD},
  text: {flex: 1},
});

/**
 * Lines of the Item category are left out because the first row already stands for the items, and
 * keeping them would show that cost twice. Of three lines with one Item among them, two are drawn
 * between the item row and the total.
 */
export const OrderCostBreakdown = ({
  summary,
  totalCost,
  itemCost,
  numberOfItems,
  healthcareProvider,
}: OrderCostBreakdownProps) => (
  <View style={styles.lines}>
    <View style={styles.line}>
      <KelvoText variation="B1" style={styles.text}>
        {itemsOfProvider(numberOfItems, healthcareProvider)}
      </KelvoText>
      <KelvoText variation="B1">{itemCost}</KelvoText>
    </View>
    {summary
      .filter(({category}) => category !== OrderCheckoutCategory.Item)
      .map(({primaryText, secondaryText, cost}, index) => {
        // The amount only picks the colour; what is drawn is amountText. An amount of -5 puts both
        // texts and the cost in the success colour, while 0 or more leaves the colour to
        // KelvoText.
        const colour = cost.amount < 0 ? Colours.SUCCESS_900 : undefined;
        return (
          // Two lines may read the same, and their order never changes.
          // biome-ignore lint/suspicious/noArrayIndexKey: see above
          <View key={index}>
            <View style={styles.line}>
              <KelvoText
                variation="B1"
                color={colour}
                style={styles.text}
                testID={`${primaryText}-summary-primary-text`}
              >
                {primaryText}
              </KelvoText>
              <KelvoText variation="B1" color={colour}>
                {cost.amountText}
              </KelvoText>
            </View>
            {secondaryText && (
              <KelvoText variation="B1" color={colour}>
                {secondaryText}
              </KelvoText>
            )}
          </View>
        );
      })}
    <View style={styles.line}>
      <KelvoText variation="T2" style={styles.text}>
        {t('checkout:pay.costSummary.total')}
      </KelvoText>
      <KelvoText variation="T2" testID="breakdown-total-cost">
        {totalCost}
      </KelvoText>
    </View>
  </View>
);
