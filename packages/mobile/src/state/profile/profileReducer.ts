import type {
  CustomerDeliveryAddress,
  GeneralPractice,
  NominationDeactivationReason,
  SavedCardsResponse,
  StoredCard,
} from '@kelvo/model';
import type {Photo} from '../../platform/imagePicker';
import {formatDefaultSavedCardToTopOfList, withoutSavedCard} from './savedCards';

export const ProfileReducerActionType = {
  setData: 'SET_DATA',
  setNominationDeactivationReasons: 'SET_NOMINATION_DEACTIVATION_REASONS',
  setExemptionPhotoEvidence: 'SET_EXEMPTION_PHOTO_EVIDENCE',
  setSavedCards: 'SET_SAVED_CARDS',
  setCheckoutDotComPublicKey: 'SET_CKO_PUB_KEY',
  updateDefaultSavedCard: 'UPDATED_DEFAULT_SAVED_CARD',
  removeSavedCard: 'REMOVE_SAVED_CARD',
  setSavedAddresses: 'SET_SAVED_ADDRESSES',
  addDeliveryAddress: 'ADD_DELIVERY_ADDRESS',
} as const;
export type ProfileReducerActionType = (typeof ProfileReducerActionType)[keyof typeof ProfileReducerActionType];

/** What is absent wasn't loaded or chosen yet. */
export interface ProfileState {
  /** The patient's own. */
  gp?: GeneralPractice;
  nominationDeactivationReasons?: NominationDeactivationReason[];
  /** Picked, but not sent yet. */
  exemptionPhotoEvidence?: Photo;
  /** The default card first. */
  savedCards?: SavedCardsResponse;
  checkoutDotComPublicKey?: string;
  savedAddresses?: CustomerDeliveryAddress[];
}

export const emptyProfile: ProfileState = {};

export type CardChange = (held: SavedCardsResponse) => SavedCardsResponse;

export type ProfileAction =
  | {type: 'SET_DATA'; payload: Pick<ProfileState, 'gp'>}
  | {type: 'SET_NOMINATION_DEACTIVATION_REASONS'; payload: Pick<ProfileState, 'nominationDeactivationReasons'>}
  | {type: 'SET_EXEMPTION_PHOTO_EVIDENCE'; payload: Photo | undefined}
  /** A function changes the cards as they stand by then, once they are loaded. */
  | {type: 'SET_SAVED_CARDS'; payload: SavedCardsResponse | CardChange}
  | {type: 'SET_CKO_PUB_KEY'; payload: string | undefined}
  | {type: 'UPDATED_DEFAULT_SAVED_CARD'; payload: Pick<StoredCard, 'id'>}
  | {type: 'REMOVE_SAVED_CARD'; payload: Pick<StoredCard, 'id'>}
  | {type: 'SET_SAVED_ADDRESSES'; payload: CustomerDeliveryAddress[]}
  | {type: 'ADD_DELIVERY_ADDRESS'; payload: CustomerDeliveryAddress};

export function profileReducer(state: ProfileState, action: ProfileAction): ProfileState {
  const {savedCards, savedAddresses} = state;
  switch (action.type) {
    case ProfileReducerActionType.setData:
      return {...state, gp: action.payload.gp};
    case ProfileReducerActionType.setNominationDeactivationReasons:
      return {...state, nominationDeactivationReasons: action.payload.nominationDeactivationReasons};
    case ProfileReducerActionType.setExemptionPhotoEvidence:
      return {...state, exemptionPhotoEvidence: action.payload};
    case ProfileReducerActionType.setSavedCards: {
      const {payload} = action;
      const changed = typeof payload === 'function' ? savedCards && payload(savedCards) : payload;
      if (!changed) return state;
      // The pharmacy leaves the list out for a patient without cards.
      const cards = formatDefaultSavedCardToTopOfList(changed.cards ?? [], changed.defaultCard);
      return {...state, savedCards: {...changed, cards}};
    }
    case ProfileReducerActionType.setCheckoutDotComPublicKey:
      return {...state, checkoutDotComPublicKey: action.payload};
    case ProfileReducerActionType.updateDefaultSavedCard: {
      const {id} = action.payload;
      return {
        ...state,
        savedCards: savedCards && {
          ...savedCards,
          cards: formatDefaultSavedCardToTopOfList(savedCards.cards ?? [], id),
          defaultCard: id,
        },
      };
    }
    case ProfileReducerActionType.removeSavedCard:
      return {...state, savedCards: withoutSavedCard(savedCards, action.payload.id)};
    case ProfileReducerActionType.setSavedAddresses:
      return {...state, savedAddresses: action.payload};
    case ProfileReducerActionType.addDeliveryAddress:
      return {...state, savedAddresses: savedAddresses && [...savedAddresses, action.payload]};
    default:
      return state;
  }
}
