import {StyleSheet, View} from 'react-native';
import {SkeletonLoad} from '../../components/SkeletonLoad';
import {CheckoutV3Step} from '../../state/checkoutV3/checkoutV3Reducer';

const styles = StyleSheet.create({
  block: {height: 400, gap: 12},
  divider: {height: 1, marginVertical: 12, backgroundColor: 'rgba(0, 0, 0, 0.12)'},
});

/** Stands in a step's place while it loads. */
export function CheckoutSkeletonLoad({isLoading, step}: {isLoading: boolean; step: CheckoutV3Step}) {
  if (!isLoading) return null;
  if (step === CheckoutV3Step.ReviewOrder) {
    return (
      <View style={styles.block} testID="cko-skeleton-load">
        <SkeletonLoad height="lg" />
        <View style={styles.divider} />
        <SkeletonLoad width="1/2" />
        <SkeletonLoad width="2/3" />
        <SkeletonLoad height="lg" />
      </View>
    );
  }
  if (step === CheckoutV3Step.Delivery) {
    return (
      <View style={styles.block} testID="cko-skeleton-load">
        <SkeletonLoad height="lg" delay={0} />
        <SkeletonLoad height="lg" delay={0} />
        <SkeletonLoad height="lg" delay={0} />
      </View>
    );
  }
  return null;
}
