import {PaymentProcessor} from '@kelvo/model';
import {type ReactNode, useEffect, useId, useRef, useState} from 'react';
import {StyleSheet, TextInput, type TextStyle, View} from 'react-native';
import {t} from '../../i18n/i18n';
import {CardEntry, CardField, type CardFieldName, useSubmitCard} from '../../platform/cardEntry';
import {showToast} from '../../platform/toast';
import {isValidExpiryDate} from '../../state/dates/cardExpiry';
import {Colours} from '../../theme/colours';
import {Fonts} from '../../theme/fonts';
import {Sizing} from '../../theme/sizing';
import {focusedBox} from '../BoxedField';
import {Button} from '../Button';
import {FieldError, wrongField} from '../FieldError';
import {Icon, type IconName} from '../Icon';
import {KelvoText} from '../KelvoText';

/** A card with the token that the card processor gave for it. */
export interface TokenisedCard {
  cardType: string;
  processor: PaymentProcessor;
  token: string;
  last4: string;
  /** As typed. */
  name: string;
  scheme: string;
  cardCategory: string;
  expiryMonth: number;
  expiryYear: number;
  cvv: string;
}

interface CardFieldsProps {
  /** The card processor's public key. */
  checkoutDotComKey: string;
  submitTitle: string;
  /** Told for a card that gets no token. */
  failure?: string;
  /** Takes the card; the button is busy until it is done with it. */
  onCard(card: TokenisedCard): Promise<void> | void;
  /** Takes two digits each. */
  isExpiryAccepted?(expiry: {expiryMonth: string; expiryYear: string}): boolean;
  /** Draws what each field is for inside it. */
  hasIcons?: boolean;
  /** Stands between the fields and the button. */
  children?: ReactNode;
}

type Errors = Partial<Record<CardFieldName | 'name', boolean>>;

const icons: Record<CardFieldName | 'name', IconName> = {
  name: 'account-outline',
  'card-number': 'credit-card-outline',
  'expiry-date': 'calendar-clock',
  cvv: 'lock-check-outline',
};

const labels: Record<CardFieldName | 'name', () => string> = {
  name: () => t('order:checkout.paymentDetails.form.cardholderNamePlaceholder'),
  'card-number': () => t('order:checkout.paymentDetails.form.cardnumberPlaceholder'),
  'expiry-date': () => t('order:checkout.paymentDetails.form.expiryDatePlaceholder'),
  cvv: () => 'CVV',
};

const text = (key: 'cardNameError' | 'cardNumberError' | 'cardNumberErrorAmex' | 'expiryDateError' | 'cvvError') =>
  t(`order:checkout.paymentDetails.form.${key}`);

/** The fields of a new card, and the one button that turns it into a token. */
export function CardFields({
  checkoutDotComKey,
  submitTitle,
  failure = t('profile:profile.paymentMethods.addedNewPaymentMethodFailure'),
  onCard,
  isExpiryAccepted = isValidExpiryDate,
  hasIcons = false,
  children,
}: CardFieldsProps) {
  const [name, setName] = useState('');
  const [cvv, setCvv] = useState('');
  const [isCardValid, setIsCardValid] = useState(false);
  const [errors, setErrors] = useState<Errors>({});
  const [numberError, setNumberError] = useState('');
  const [focused, setFocused] = useState<keyof Errors>();
  const focus = (field: keyof Errors) => () => setFocused(field);
  const leave = (field: keyof Errors) => setFocused(now => (now === field ? undefined : now));
  const mark = (field: keyof Errors, isWrong: boolean) => setErrors(held => ({...held, [field]: isWrong}));

  function checkNumber(typed: string) {
    leave('card-number');
    const digits = typed.replace(/\s/g, '');
    const isAmex = digits.startsWith('3');
    mark('card-number', digits.length !== (isAmex ? 15 : 16));
    setNumberError(text(isAmex ? 'cardNumberErrorAmex' : 'cardNumberError'));
  }

  function checkExpiry(typed: string) {
    leave('expiry-date');
    const [expiryMonth = '', expiryYear = ''] = typed.split('/');
    mark('expiry-date', expiryYear.length !== 2 || !expiryMonth || !isExpiryAccepted({expiryMonth, expiryYear}));
  }

  function checkCvv(typed: string) {
    leave('cvv');
    mark('cvv', typed.length < 3);
  }

  const errorId = useId();
  const reasons: Record<keyof Errors, string | false | undefined> = {
    name: errors.name && text('cardNameError'),
    'card-number': errors['card-number'] && numberError,
    'expiry-date': errors['expiry-date'] && text('expiryDateError'),
    cvv: errors.cvv && text('cvvError'),
  };
  const reason = (field: keyof Errors) => ({id: `${errorId}-${field}`, label: labels[field](), error: reasons[field]});
  const wrong = (field: keyof Errors) => wrongField(`${errorId}-${field}`, reasons[field]);

  const frame = (field: keyof Errors, isOutlined = true) => ({
    icon: hasIcons || field === 'name' ? icons[field] : undefined,
    isWrong: isOutlined && errors[field],
    isFocused: focused === field,
  });

  return (
    <CardEntry
      publicKey={checkoutDotComKey}
      cardholder={name}
      onCardValidity={setIsCardValid}
      onFieldValidity={(field, isValid) => mark(field, !isValid)}
    >
      <View style={styles.form} testID="frames-form">
        <View>
          <FieldFrame {...frame('name')}>
            <TextInput
              value={name}
              onFocus={focus('name')}
              onBlur={() => leave('name')}
              onChangeText={typed => {
                setName(typed);
                mark('name', !typed);
              }}
              aria-label={labels.name()}
              placeholder={labels.name()}
              {...wrong('name')}
              placeholderTextColor={Colours.GREY}
              allowFontScaling={false}
              autoComplete="cc-name"
              autoCorrect={false}
              autoCapitalize="words"
              style={styles.field}
              testID="cardholder-name"
            />
          </FieldFrame>
          <Reason {...reason('name')} />
        </View>
        <View>
          <FieldFrame {...frame('card-number')}>
            <CardField
              field="card-number"
              label={labels['card-number']()}
              {...wrong('card-number')}
              onFocus={focus('card-number')}
              onEndEditing={checkNumber}
              placeholderTextColor={Colours.GREY}
              style={styles.field}
              testID="card-number-frames"
            />
          </FieldFrame>
          <Reason {...reason('card-number')} />
        </View>
        <View style={styles.row}>
          <View style={styles.column}>
            <FieldFrame {...frame('expiry-date')}>
              <CardField
                field="expiry-date"
                label={labels['expiry-date']()}
                {...wrong('expiry-date')}
                onFocus={focus('expiry-date')}
                onEndEditing={checkExpiry}
                placeholderTextColor={Colours.GREY}
                style={styles.field}
                testID="card-expiry-date-frames"
              />
            </FieldFrame>
            <Reason {...reason('expiry-date')} />
          </View>
          <View style={styles.column}>
            <FieldFrame {...frame('cvv', false)}>
              <CardField
                field="cvv"
                label={labels.cvv()}
                {...wrong('cvv')}
                // Also while the cursor is still in the field.
                onType={setCvv}
                onFocus={focus('cvv')}
                onEndEditing={checkCvv}
                placeholderTextColor={Colours.GREY}
                style={styles.field}
                testID="cvv-frames"
              />
            </FieldFrame>
            <Reason {...reason('cvv')} />
          </View>
        </View>
        {children}
        <SubmitButton
          title={submitTitle}
          failure={failure}
          disabled={!isCardValid || !name}
          onToken={({cardType = '', cardCategory = '', ...card}) =>
            onCard({...card, cardType, cardCategory, name, cvv, processor: PaymentProcessor.CheckoutDotCom})
          }
        />
      </View>
    </CardEntry>
  );
}

interface FieldFrameProps {
  icon?: IconName;
  isWrong?: boolean;
  isFocused: boolean;
  children: ReactNode;
}

const FieldFrame = ({icon, isWrong, isFocused, children}: FieldFrameProps) => (
  <View style={[styles.frame, isFocused && focusedBox, isWrong && styles.wrong]}>
    {icon && <Icon name={icon} color={isWrong ? Colours.ERROR_800 : Colours.NAVY_400} />}
    <View style={styles.column}>{children}</View>
  </View>
);

const Reason = ({id, label, error}: {id: string; label: string; error?: string | false}) =>
  error ? (
    <FieldError id={id} label={label} error={error}>
      <KelvoText variation="body2" color={Colours.ERROR_800} style={styles.message}>
        {error}
      </KelvoText>
    </FieldError>
  ) : null;

interface SubmitButtonProps {
  title: string;
  failure: string;
  disabled: boolean;
  onToken(card: NonNullable<Awaited<ReturnType<ReturnType<typeof useSubmitCard>>>>): Promise<void> | void;
}

function SubmitButton({title, failure, disabled, onToken}: SubmitButtonProps) {
  const submitCard = useSubmitCard();
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);

  async function submit() {
    const card = await submitCard();
    // Whoever has cancelled meanwhile wants no card.
    if (hasLeft.current) return;
    if (card) await onToken(card);
    else showToast({type: 'warning', text1: failure});
  }

  return (
    <Button.Primary
      title={title}
      handlePress={submit}
      disabled={disabled}
      disabledStyle={styles.disabled}
      testID="enter-payment-submit-button"
    />
  );
}

const field: TextStyle = {
  ...Fonts.REG_BODY_3,
  width: '100%',
  height: 48,
  // The kit gives its fields one.
  paddingLeft: 0,
  padding: 0,
  borderWidth: 0,
  color: Colours.NAVY_900,
  backgroundColor: 'transparent',
  // The frame shows the focus, not the browser's outline.
  outlineStyle: 'solid',
  outlineWidth: 0,
};

const styles = StyleSheet.create({
  form: {flexGrow: 1, gap: Sizing.MD},
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.XS,
    paddingHorizontal: Sizing.SM,
    borderWidth: 1,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.XS,
  },
  wrong: {borderColor: Colours.ERROR_800, outlineColor: Colours.ERROR_800},
  field,
  row: {flexDirection: 'row', gap: Sizing.MD},
  column: {flex: 1},
  message: {marginTop: Sizing.XS},
  disabled: {opacity: 0.25},
});
