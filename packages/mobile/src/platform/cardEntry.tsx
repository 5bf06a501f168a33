import {createContext, type PropsWithChildren, useContext, useState} from 'react';
import {type StyleProp, TextInput, type TextStyle} from 'react-native';
import {randomUuid} from './randomUuid';

export type CardFieldName = 'card-number' | 'expiry-date' | 'cvv';

/** What the card processor gives for a card. */
export interface CardToken {
  /** Good for one payment. */
  token: string;
  last4: string;
  expiryMonth: number;
  expiryYear: number;
  scheme: string;
  cardType?: string;
  cardCategory?: string;
}

export interface CardEntryProps extends PropsWithChildren {
  /** The card processor's. */
  publicKey: string;
  /** The name on the card. */
  cardholder: string;
  /** The whole card can be turned into a token now, or no longer. */
  onCardValidity(isValid: boolean): void;
  onFieldValidity(field: CardFieldName, isValid: boolean): void;
}

export interface CardFieldProps {
  field: CardFieldName;
  label: string;
  onType?(text: string): void;
  onFocus?(): void;
  onEndEditing(text: string): void;
  style?: StyleProp<TextStyle>;
  placeholderTextColor?: string;
  accessibilityHint?: string;
  testID?: string;
}

/** Gives nothing for a card that gets no token. */
export type SubmitCard = () => Promise<CardToken | undefined>;

type Texts = Record<CardFieldName, string>;

const noTexts: Texts = {'card-number': '', 'expiry-date': '', cvv: ''};

const CardEntryContext = createContext<Pick<CardEntryProps, 'publicKey'> & {texts: Texts; change(next: Texts): void}>({
  publicKey: '',
  texts: noTexts,
  change() {},
});

const isValid: Record<CardFieldName, (text: string) => boolean> = {
  'card-number': text => /^\d{15,16}$/.test(text.replace(/\s/g, '')),
  'expiry-date': text => /^(0[1-9]|1[0-2])\/\d\d$/.test(text),
  cvv: text => /^\d{3,4}$/.test(text),
};
const fields = Object.keys(isValid) as CardFieldName[];

/** The card processor's form: its fields keep what is typed from the app. Here they are the app's own. */
export function CardEntry({publicKey, onCardValidity, onFieldValidity, children}: CardEntryProps) {
  const [texts, setTexts] = useState(noTexts);

  function change(next: Texts) {
    setTexts(next);
    const wasValid = (field: CardFieldName) => isValid[field](texts[field]);
    const isNowValid = (field: CardFieldName) => isValid[field](next[field]);
    for (const field of fields) if (wasValid(field) !== isNowValid(field)) onFieldValidity(field, isNowValid(field));
    if (fields.every(wasValid) !== fields.every(isNowValid)) onCardValidity(fields.every(isNowValid));
  }

  return <CardEntryContext value={{publicKey, texts, change}}>{children}</CardEntryContext>;
}

const withSlash = (text: string) => text.replace(/^(\d\d)(\d)/, '$1/$2');

export function CardField({field, label, onType, onFocus, onEndEditing, ...rest}: CardFieldProps) {
  const {texts, change} = useContext(CardEntryContext);
  return (
    <TextInput
      {...rest}
      aria-label={label}
      placeholder={label}
      inputMode="numeric"
      secureTextEntry={field === 'cvv'}
      value={texts[field]}
      onChangeText={typed => {
        const text = field === 'expiry-date' ? withSlash(typed) : typed;
        change({...texts, [field]: text});
        onType?.(text);
      }}
      onFocus={() => onFocus?.()}
      onBlur={() => onEndEditing(texts[field])}
    />
  );
}

/** What the issuer does with payments by a card, from the last digits of its number; all other cards pay. */
const meanings: Record<string, string> = {'3220': 'card-asks-3ds', '0002': 'card-declined'};
const WITHOUT_TOKEN = '0119';

const schemes: Record<string, string> = {3: 'American Express', 5: 'Mastercard'};

export function useSubmitCard(): SubmitCard {
  const {texts} = useContext(CardEntryContext);
  return async () => {
    const digits = texts['card-number'].replace(/\s/g, '');
    const last4 = digits.slice(-4);
    if (last4 === WITHOUT_TOKEN) return undefined;
    const [month, year] = texts['expiry-date'].split('/');
    return {
      // The local pharmacy reads of it what the card is, as the real one asks the processor.
      token: `${meanings[last4] ?? 'card-pays'}-${digits[0]}x${last4}-${randomUuid()}`,
      last4,
      expiryMonth: Number(month),
      expiryYear: 2000 + Number(year),
      scheme: schemes[digits[0]] ?? 'Visa',
      cardType: 'Debit',
      cardCategory: 'Consumer',
    };
  };
}
