/*
 * Offers an optional marketing consent as a box to tick. The tick lives in the checkout state: a
 * press dispatches a toggle, and the new value comes back as isGiven.
 */
import {StyleSheet, View} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {Consent} from './Consent';

const styles = StyleSheet.create({
  block: {paddingVertical: Sizing.MD, borderTopWidth: 1, borderBottomWidth: 1, borderColor: Colours.NAVY_50},
  box: {gap: Sizing.SM, padding: 12, borderWidth: 1, borderColor: Colours.NAVY_100, borderRadius: Sizing.XS},
});

export function MarketingConsent() {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  // One text serves both as the words beside the box and as its label for a screen reader, so the
  // two can't differ.
  const consent = t('checkout:marketingConsent.consent');
  // A preference that is still undefined shows as unticked, by Consent's default. The footer's
  // check for placing an order doesn't look at it, so leaving it unticked holds nothing up.
  return (
    <View style={styles.block}>
      <View style={styles.box}>
        <KelvoText variation="T2">
          {t('checkout:marketingConsent.title')}
          <KelvoText variation="B2">{t('checkout:marketingConsent.optional')}</KelvoText>
        </KelvoText>
        <Consent
          isGiven={checkoutState.isMarketingPreferenceSelected}
          onChange={() => dispatchCheckout({type: CheckoutV3ReducerActionType.toggleMarketingConsentAgreement})}
          label={consent}
          testID="marketing-consent-checkbox"
        >
          {consent}
        </Consent>
      </View>
    </View>
  );
}
