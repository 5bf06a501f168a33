import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {keepToastsBelow} from '../../platform/toast';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3Step} from '../../state/checkoutV3/checkoutV3Reducer';
import {useAppNavigation} from '../../state/navigation/navigation';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {CHECKOUT_BAR} from './CheckoutHeaderBar';

interface CheckoutContainerHeaderProps {
  title: string;
  helpButtonText: string;
  onHelpButtonPress(): void;
}

/** The step's title under the checkout's own header. */
export function CheckoutContainerHeader({title, helpButtonText, onHelpButtonPress}: CheckoutContainerHeaderProps) {
  const {activeStep} = useCheckoutCtx().checkoutState;
  const {goBack} = useAppNavigation();
  const [height, setHeight] = useState(0);
  useFocusEffect(useCallback(() => keepToastsBelow(CHECKOUT_BAR + height), [height]));
  return (
    <View style={styles.header} onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}>
      {activeStep > CheckoutV3Step.ReviewOrder && (
        <Pressable role="button" aria-label="go back" hitSlop={Sizing.MD} onPress={goBack} testID="cko-back">
          <Icon name="arrow-left" />
        </Pressable>
      )}
      <KelvoText role="heading" variation="T1" style={styles.title} testID="checkout-container-header">
        {title}
      </KelvoText>
      <Pressable role="button" hitSlop={Sizing.SM} onPress={onHelpButtonPress} style={styles.help} testID="cko-help">
        <Icon name="help-circle" size={18} color={Colours.TEAL_800} />
        <KelvoText variation="B2" color={Colours.TEAL_800}>
          {helpButtonText}
        </KelvoText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    paddingHorizontal: Sizing.MD,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colours.NAVY_50,
  },
  title: {flex: 1},
  help: {flexDirection: 'row', alignItems: 'center', gap: Sizing.XS},
});
