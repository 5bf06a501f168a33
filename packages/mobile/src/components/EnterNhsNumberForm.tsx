import {useState} from 'react';
import {Animated, View} from 'react-native';
import {t} from '../i18n/i18n';
import {type FormFields, useTextField} from '../state/forms/useTextField';
import {TextInputAnimated} from './TextInputAnimated';

interface EnterNhsNumberFormProps<Validated> {
  form: FormFields<{nhsNumber: string}, Validated>;
  /** For a patient who is signed in and can't go on without the number. */
  inApp?: boolean;
}

/** The number's field. Whether it may stay empty is the form's affair. */
export function EnterNhsNumberForm<Validated>({form, inApp = false}: EnterNhsNumberFormProps<Validated>) {
  const [label] = useState(() => new Animated.Value(0));
  const {onChangeText, ...field} = useTextField(form, 'nhsNumber');
  return (
    <View testID="enter-nhs-number">
      <TextInputAnimated
        {...field}
        onChangeText={text => onChangeText(text.replace(/\s/g, ''))}
        animatedIsFocused={label}
        label={t(inApp ? 'register:enterNhsNumber.inAppInputPlaceholder' : 'register:enterNhsNumber.inputPlaceholder')}
        subtitle={inApp ? undefined : t('register:enterNhsNumber.inputSubtitle')}
        error={form.errors.nhsNumber && t('register:enterNhsNumber.inputError')}
        keyboardType="numeric"
        testID="nhs-number-entry"
      />
    </View>
  );
}
