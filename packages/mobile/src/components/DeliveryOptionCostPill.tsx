import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoText} from './KelvoText';

type DeliveryOptionCostPillProps = {
  cost: string;
  /** Stands struck out before the cost. */
  previousCost?: string;
  /** Small on a card, large in a heading. */
  size?: 'sm' | 'lg';
  /** The patient has free deliveries left. */
  freeDeliveryPromotion?: boolean;
  style?: StyleProp<ViewStyle>;
};

const variations = {sm: 'title2', lg: 'header2'} as const;

const styles = StyleSheet.create({
  frame: {padding: 1.5},
  pill: {flexDirection: 'row', overflow: 'hidden', borderRadius: 2, backgroundColor: Colours.NAVY_700},
  promotion: {backgroundColor: '#FFC802'},
  previous: {
    justifyContent: 'center',
    paddingHorizontal: 8,
    backgroundColor: Colours.WHITE,
    borderWidth: 1,
    borderColor: Colours.NAVY_700,
    borderTopLeftRadius: 2,
    borderBottomLeftRadius: 2,
  },
  strike: {
    position: 'absolute',
    height: 2.5,
    borderRadius: 2,
    backgroundColor: '#F20000',
    transform: [{rotate: '-45deg'}],
  },
  sm: {width: '115%', left: '15%', bottom: '35%'},
  lg: {width: '100%', left: '20%', bottom: '45%'},
  cost: {paddingHorizontal: Sizing.XS},
});

export function DeliveryOptionCostPill({
  cost,
  previousCost,
  size = 'sm',
  freeDeliveryPromotion,
  style,
}: DeliveryOptionCostPillProps) {
  const isPromotion = freeDeliveryPromotion && previousCost;
  return (
    <View style={[styles.frame, style]}>
      <View style={[styles.pill, isPromotion && styles.promotion]}>
        {previousCost && (
          <View style={styles.previous}>
            <KelvoText aria-label={`was ${previousCost}`} variation={variations[size]} color={Colours.NAVY_400}>
              {previousCost}
            </KelvoText>
            <View style={[styles.strike, styles[size]]} />
          </View>
        )}
        <KelvoText
          variation={variations[size]}
          color={isPromotion ? Colours.NAVY_900 : Colours.WHITE}
          style={styles.cost}
        >
          {cost}
        </KelvoText>
      </View>
    </View>
  );
}
