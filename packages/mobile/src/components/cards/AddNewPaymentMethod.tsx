import {PaymentProcessor, type StoredCard} from '@kelvo/model';
import {useQueryClient} from '@tanstack/react-query';
import {useRef} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {t} from '../../i18n/i18n';
import {showToast} from '../../platform/toast';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../state/checkoutV3/checkoutV3Reducer';
import {useAppNavigation} from '../../state/navigation/navigation';
import {useProfile} from '../../state/profile/ProfileContext';
import {withSavedCard} from '../../state/profile/savedCards';
import {useCardLists} from '../../state/queries/accountQueries';
import {ServerStateQueryKeys} from '../../state/queries/serverState';
import {useUsers} from '../../state/user/UserContext';
import {Page} from '../Page';
import {EnterCardDetailsForm, type TokenisedCardDetails} from './EnterCardDetailsForm';

interface AddNewPaymentMethodProps {
  /** The card processor's public key; the account has its own. */
  paymentKey?: string;
  /** How to leave; else it goes back. */
  goBackProp?(): void;
  /** The card is only for the order in the checkout. */
  isUsedForCheckoutV3?: boolean;
}

/** Where a card is entered: for one order, or to be kept on the account. */
export function AddNewPaymentMethod({paymentKey, goBackProp, isUsedForCheckoutV3 = false}: AddNewPaymentMethodProps) {
  const {profileState} = useProfile();
  const {goBack, isFocused} = useAppNavigation();
  const chooseForOrder = useChooseForOrder();
  const addToAccount = useAddToAccount();
  const key = paymentKey ?? profileState.checkoutDotComPublicKey;
  const leave = goBackProp ?? (() => isFocused() && goBack());

  async function add(card: TokenisedCardDetails) {
    if (isUsedForCheckoutV3) chooseForOrder(card);
    else if (!(await addToAccount(card))) return;
    leave();
  }

  return (
    <Page>
      {key && (
        <EnterCardDetailsForm
          checkoutDotComKey={key}
          handleSetPaymentDetails={add}
          handleCancelPress={leave}
          hasNoSavedCards={!isUsedForCheckoutV3 && !profileState.savedCards?.cards}
          saveCardOnly
          isUsedForCheckoutV3={isUsedForCheckoutV3}
        />
      )}
    </Page>
  );
}

/** The pharmacy learns of the card with the order. */
function useChooseForOrder() {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const queries = useQueryClient();
  return ({setAsDefault: _, ...card}: TokenisedCardDetails) => {
    const newCard = {
      ...card,
      processor: PaymentProcessor.CheckoutDotCom,
      saveCardDetails: checkoutState.isNewCardToBeSavedToAccount ?? false,
    };
    dispatchCheckout({type: CheckoutV3ReducerActionType.setPaymentCard, payload: {newCard}});
    void queries.invalidateQueries({queryKey: [ServerStateQueryKeys.SavedCards]});
  };
}

function useAddToAccount() {
  const {cardStore} = useStores();
  const {savedCards} = useProfile().profileState;
  const {fetchCards, changeCards} = useCardLists();
  const email = useUsers().userState.customer?.email;
  const idsBefore = useRef<string[]>(undefined);

  /** An earlier try may have succeeded without an answer. */
  async function findAdded({last4, setAsDefault}: TokenisedCardDetails): Promise<StoredCard | undefined> {
    const before = idsBefore.current;
    if (!before) {
      const held =
        savedCards ?? (await fetchCards().catch(error => void logFailure('Could not read the cards', error)));
      // Where they can't be read, an older card could be taken for the new one: the next try doesn't look for it.
      idsBefore.current = held && (held.cards ?? []).map(({id}) => id);
      return undefined;
    }
    const added = (await fetchCards())?.cards?.find(card => card.last4 === last4 && !before.includes(card.id));
    if (email && added && setAsDefault) await cardStore.updateDefaultCard({email, default: added.id});
    return added;
  }

  /** Tells whether the pharmacy has taken the card; the patient is told either way. */
  return async (entered: TokenisedCardDetails): Promise<boolean> => {
    const {token, name, setAsDefault} = entered;
    try {
      await changeCards(
        async () => {
          const card = (await findAdded(entered)) ?? (await cardStore.addCard({token, name, setAsDefault}));
          if (!card) throw new Error('The pharmacy has not said which card it has added');
          return card;
        },
        (held, {id, bin, expiryMonth, expiryYear, last4, scheme, type, cardCategory, cardType}) => ({
          ...withSavedCard(held, {id, bin, expiryMonth, expiryYear, last4, scheme, type, cardCategory, cardType, name}),
          defaultCard: (setAsDefault && id) || held.defaultCard,
        }),
      );
      showToast({type: 'success', text1: t('profile:profile.paymentMethods.addedNewPaymentMethodSuccess')});
      return true;
    } catch (error) {
      logFailure('Could not add the card', error);
      showToast({type: 'warning', text1: t('profile:profile.paymentMethods.addedNewPaymentMethodFailure')});
      return false;
    }
  };
}
