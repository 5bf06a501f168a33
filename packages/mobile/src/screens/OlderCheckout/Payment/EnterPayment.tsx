import {useIsFocused, useNavigation} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {OrderSummary} from '../../../components/OrderSummary';
import {t} from '../../../i18n/i18n';
import {noteLateOpening} from '../../../state/navigation/doubleTap';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useOwnBack} from '../../../state/navigation/useOwnBack';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {usePublicKey} from '../../../state/payment/usePublicKey';
import {CheckoutStep} from '../CheckoutStep';
import {EnterNewCard} from './EnterNewCard';
import {PaymentFailure} from './PaymentFailure';
import {SavedCards} from './SavedCards';
import {useSavedCards} from './useSavedCards';
import {Wallets} from './Wallets';

interface EnterPaymentProps {
  /** `addDifferentCard` shows the form of a new card, though the patient has saved ones. */
  route: {params?: {addDifferentCard?: boolean}};
}

const styles = StyleSheet.create({disabled: {opacity: 0.75}});

/** How the patient pays. Nothing is paid before the next step, which confirms the order. */
export function EnterPayment({route}: EnterPaymentProps) {
  const {navigate, isFocused} = useAppNavigation();
  const navigation = useNavigation<{setParams(params: EnterPaymentProps['route']['params']): void}>();
  const isShown = useIsFocused();
  const {checkoutDetails, threeDsError, paymentDetails, selectedSavedCard} = useCheckout().checkoutState;
  const {publicKey, hasFailed, reload} = usePublicKey();
  const savedCards = useSavedCards();

  const isAddingCard = route.params?.addDifferentCard === true;
  const showsSavedCards = savedCards.hasCards && !isAddingCard;
  const isSelectingOther = showsSavedCards && savedCards.isSelectingOther;

  useOwnBack(isShown && (isAddingCard || isSelectingOther), () => {
    navigation.setParams({addDifferentCard: false});
    savedCards.selectOther(isAddingCard);
  });

  function confirm() {
    // A card takes its time to become a token; whoever reads the help meanwhile isn't moved.
    if (!isFocused()) return;
    noteLateOpening();
    navigate('Checkout', {screen: 'ConfirmOrder'});
  }

  const tryAgain = hasFailed ? reload : undefined;
  const {summary, totalCost} = checkoutDetails?.data ?? {};
  return (
    <CheckoutStep
      progress="65%"
      footer={
        showsSavedCards && (
          <Button.Primary
            title={t('order:checkout.paymentDetails.savedCards.useCard')}
            disabled={!savedCards.isReady}
            disabledStyle={styles.disabled}
            handlePress={() => {
              savedCards.takeSelected();
              confirm();
            }}
            testID="use-saved-card-button"
          />
        )
      }
      testID="enter-payment"
    >
      <KelvoText role="heading" variation="header1" testID={showsSavedCards ? undefined : 'enter-card-header-title'}>
        {t('order:checkout.paymentDetails.paymentDetailsTitle')}
      </KelvoText>
      {/* A card's own tile or form tells why it was refused. */}
      {threeDsError && !paymentDetails && !selectedSavedCard && <PaymentFailure />}
      {!isAddingCard && !isSelectingOther && summary && (
        <>
          <KelvoText variation="title2">{t('order:checkout.paymentDetails.subtitle')}</KelvoText>
          <OrderSummary summary={summary} orderTotal={totalCost} />
        </>
      )}
      {!isSelectingOther && (
        <Wallets publicKey={publicKey} tryAgain={showsSavedCards ? tryAgain : undefined} onChosen={confirm} />
      )}
      {showsSavedCards ? (
        <SavedCards savedCards={savedCards} onNewCard={() => navigation.setParams({addDifferentCard: true})} />
      ) : (
        <EnterNewCard publicKey={publicKey} tryAgain={tryAgain} onChosen={confirm} />
      )}
    </CheckoutStep>
  );
}
