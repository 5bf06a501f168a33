import {CardNumber, Cvv, ExpiryDate, Frames} from 'frames-react-native';
import {FramesContext} from 'frames-react-native/dist/Frames';
import {createContext, type RefObject, useContext, useRef} from 'react';
import type {NativeSyntheticEvent} from 'react-native';
import type {CardEntryProps, CardFieldName, CardFieldProps, CardToken, SubmitCard} from './cardEntry';

const LONGEST_WAIT = 60_000;

type Answer = (card?: CardToken) => void;

/** Who waits for the token. */
const WaitingContext = createContext<RefObject<Answer | undefined>>({current: undefined});

export function CardEntry({publicKey, cardholder, onCardValidity, onFieldValidity, children}: CardEntryProps) {
  const waiting = useRef<Answer>(undefined);
  return (
    <WaitingContext value={waiting}>
      <Frames
        style={{flexGrow: 1}}
        config={{publicKey, cardholder: {name: cardholder}}}
        cardValidationChanged={({isValid}) => onCardValidity(isValid)}
        frameValidationChanged={({element, isValid}) => onFieldValidity(element as CardFieldName, isValid)}
        cardTokenized={card =>
          waiting.current?.({
            token: card.token,
            last4: card.last4,
            expiryMonth: Number(card.expiry_month),
            expiryYear: Number(card.expiry_year),
            scheme: card.scheme ?? '',
            cardType: card.card_type,
            cardCategory: card.card_category,
          })
        }
        cardTokenizationFailed={() => waiting.current?.()}
      >
        {children}
      </Frames>
    </WaitingContext>
  );
}

type TextEvent = NativeSyntheticEvent<{text: string}>;

const fields = {'card-number': CardNumber, 'expiry-date': ExpiryDate, cvv: Cvv};

export function CardField({field, label, onType, onFocus, onEndEditing, ...rest}: CardFieldProps) {
  const Field = fields[field];
  return (
    <Field
      {...rest}
      aria-label={label}
      placeholder={label}
      allowFontScaling={false}
      onFocus={() => onFocus?.()}
      // The kit keeps `onChangeText` for itself.
      onChange={(event: TextEvent) => onType?.(event.nativeEvent.text)}
      onEndEditing={(event: TextEvent) => onEndEditing(event.nativeEvent.text)}
    />
  );
}

export function useSubmitCard(): SubmitCard {
  const {submitCard} = useContext(FramesContext);
  const waiting = useContext(WaitingContext);
  return () =>
    new Promise(resolve => {
      // Android itself would wait for ever.
      const timer = setTimeout(() => waiting.current?.(), LONGEST_WAIT);
      waiting.current = card => {
        clearTimeout(timer);
        waiting.current = undefined;
        resolve(card);
      };
      submitCard();
    });
}
