import {useState} from 'react';
import {Keyboard, Pressable, StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {TextInput} from '../../../components/TextInput';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  add: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', paddingVertical: Sizing.SM},
  pressed: {opacity: 0.8},
  box: {gap: Sizing.SM},
  field: {height: 64, paddingVertical: Sizing.SM, textAlignVertical: 'top'},
});

/** What the courier should know. Every courier of this checkout is told, so what is held already shows. */
export function DeliveryInstructions() {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {deliveryInstructions = ''} = checkoutState;
  const [isExpanded, setIsExpanded] = useState(deliveryInstructions !== '');

  if (!isExpanded) {
    return (
      <Pressable
        role="button"
        onPress={() => setIsExpanded(true)}
        style={({pressed}) => [styles.add, pressed && styles.pressed]}
        testID="delivery-instructions-pressable"
      >
        <KelvoText variation="T2" color={Colours.TEAL_800}>
          {t('checkout:deliveryMethodModal.addDeliveryInstructions')}{' '}
        </KelvoText>
        <Icon name="pencil-outline" size={20} color={Colours.TEAL_800} />
      </Pressable>
    );
  }
  return (
    <View style={styles.box}>
      <KelvoText variation="T2">{t('checkout:deliveryMethodModal.deliveryInstructionsHeading')}</KelvoText>
      <TextInput
        aria-label={t('checkout:deliveryMethodModal.deliveryInstructionsHeading')}
        multiline
        numberOfLines={2}
        maxLength={400}
        autoCapitalize="sentences"
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        value={deliveryInstructions}
        onChangeText={text =>
          dispatchCheckout({
            type: CheckoutV3ReducerActionType.setDeliveryInstructions,
            payload: {deliveryInstructions: text},
          })
        }
        onEndEditing={Keyboard.dismiss}
        inputStyle={styles.field}
        testID="delivery-instructions-input"
      />
    </View>
  );
}
