import {FeatureFlags} from '@kelvo/feature-flags';
import {PaymentProcessor, type StoredCard} from '@kelvo/model';
import {useState} from 'react';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {securityCodeLength} from '../../../components/cards/securityCode';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {CheckoutActionTypes} from '../../../state/olderCheckout/checkoutReducer';

/** The saved cards that the patient chooses from, and the one to pay with. */
export function useSavedCards() {
  const {activeFlags} = useFeatureFlags();
  const {checkoutState, dispatchCheckout} = useCheckout();
  const [chosenId, setChosenId] = useState<string>();
  // Of one card: with another one it is forgotten.
  const [code, setCode] = useState({cardId: '', digits: ''});
  const [wantsOther, setWantsOther] = useState(false);

  const {savedCards} = checkoutState.checkoutDetails?.data ?? {};
  const {defaultCard, lastUsedCard} = savedCards ?? {};
  const cards = savedCards?.cards ?? [];
  const defaultOne = activeFlags[FeatureFlags.PaymentMethods] && cards.find(({id}) => id === defaultCard);
  const canSelectOther = Boolean(defaultOne) && cards.length > 1;
  const isSelectingOther = wantsOther && canSelectOther;
  const isShown = ({id}: StoredCard) => !defaultOne || (id === defaultCard) !== isSelectingOther;

  const preferredId = activeFlags[FeatureFlags.PaymentMethods] ? defaultCard : lastUsedCard;
  const selectedId = cards.some(({id}) => id === chosenId) ? chosenId : preferredId;
  const shownCards = cards.filter(isShown).map(card => ({...card, isSelected: card.id === selectedId}));
  const selected = shownCards.find(({isSelected}) => isSelected);
  const securityCode = code.cardId === selected?.id ? code.digits : '';

  function takeSelected() {
    if (!selected) return;
    dispatchCheckout({
      type: CheckoutActionTypes.SetUseSavedCardPayment,
      payload: {processor: PaymentProcessor.CheckoutDotCom, token: selected.id, cvv: securityCode},
    });
  }

  return {
    hasCards: cards.length > 0,
    shownCards,
    /** The default card shows alone until the patient wants another one. */
    showsDefault: Boolean(defaultOne) && !isSelectingOther,
    canSelectOther: canSelectOther && !isSelectingOther,
    isSelectingOther,
    selectOther: setWantsOther,
    select({id}: StoredCard) {
      setChosenId(id);
      setCode({cardId: id, digits: ''});
    },
    securityCode,
    typeSecurityCode: (digits: string) => selected && setCode({cardId: selected.id, digits}),
    isReady: Boolean(selected) && securityCode.length === securityCodeLength(selected ?? {}),
    takeSelected,
  };
}
