import {useState} from 'react';
import {View} from 'react-native';
import {AcceptedPaymentCards} from '../../../components/AcceptedPaymentCards';
import {ConfirmSlider} from '../../../components/ConfirmSlider';
import {CardFields} from '../../../components/cards/CardFields';
import {KelvoText} from '../../../components/KelvoText';
import {Spinner} from '../../../components/Spinner';
import {TryAgain} from '../../../components/TryAgain';
import {t} from '../../../i18n/i18n';
import {isCardExpired} from '../../../state/dates/cardExpiry';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {CheckoutActionTypes} from '../../../state/olderCheckout/checkoutReducer';
import {Sizing} from '../../../theme/sizing';
import {PaymentFailure} from './PaymentFailure';

interface EnterNewCardProps {
  /** The card processor's, without which no card can be entered. */
  publicKey?: string;
  /** Given while the key has failed to load. */
  tryAgain?: () => void;
  /** Leads on to the order's summary. */
  onChosen(): void;
}

/** A card for this order, which the pharmacy keeps only if the patient wants that. */
export function EnterNewCard({publicKey, tryAgain, onChosen}: EnterNewCardProps) {
  const {checkoutState, dispatchCheckout} = useCheckout();
  const [saveCardDetails, setSaveCardDetails] = useState(false);
  return (
    <View style={{gap: Sizing.MD}} testID="enter-new-card">
      <KelvoText variation="title2">{t('order:checkout.paymentDetails.enterCardDetails')}</KelvoText>
      <AcceptedPaymentCards />
      {!publicKey && (tryAgain ? <TryAgain onPress={tryAgain} /> : <Spinner />)}
      {publicKey && (
        <CardFields
          hasIcons
          checkoutDotComKey={publicKey}
          submitTitle={t('order:checkout.paymentDetails.continueButtonTitle')}
          failure={t('order:checkout.orderSummary.somethingWentWrong')}
          isExpiryAccepted={({expiryMonth, expiryYear}) => !isCardExpired(expiryMonth, `20${expiryYear}`)}
          onCard={card => {
            dispatchCheckout({type: CheckoutActionTypes.SetPaymentDetails, payload: {...card, saveCardDetails}});
            onChosen();
          }}
        >
          <ConfirmSlider
            Title={SaveCardTitle}
            label={t('order:checkout.paymentDetails.saveCard')}
            value={saveCardDetails}
            onValueChange={setSaveCardDetails}
            testID="save-card-slider"
          />
          {checkoutState.paymentDetails && <PaymentFailure />}
        </CardFields>
      )}
    </View>
  );
}

const SaveCardTitle = () => <KelvoText variation="body1">{t('order:checkout.paymentDetails.saveCard')}</KelvoText>;
