import {useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {ConfirmSlider} from '../../../components/ConfirmSlider';
import {KelvoText} from '../../../components/KelvoText';
import {TextInputAnimated} from '../../../components/TextInputAnimated';
import {t} from '../../../i18n/i18n';
import {useSwitch} from '../../../state/forms/useSwitch';
import {useTextField} from '../../../state/forms/useTextField';
import {Sizing} from '../../../theme/sizing';
import {ArticleLink} from '../ArticleLink';
import {TermsSlider} from '../TermsSlider';
import type {CreateAccountFields} from './useCreateAccount';

interface CreateAccountFormProps {
  form: CreateAccountFields;
  /** The patient has given the address and agreed: only the address can still be changed. */
  hasEnteredEmail: boolean;
}

const styles = StyleSheet.create({
  form: {gap: Sizing.MD},
});

const agreement = t('register:createAccount.form.agreeToGpSurgery');

const GpInEngland = () => (
  <KelvoText variation="body2">
    {agreement} <ArticleLink article="outsideEngland" title={t('register:createAccount.form.learnMore')} />
  </KelvoText>
);

const Consents = ({form}: Pick<CreateAccountFormProps, 'form'>) => (
  <>
    <ConfirmSlider
      {...useSwitch(form, 'agreedSurgery')}
      Title={GpInEngland}
      label={agreement}
      testID="create-account-surgery-slider"
    />
    <TermsSlider {...useSwitch(form, 'agreedTermsAndConditions')} testID="create-account-terms-slider" />
  </>
);

export function CreateAccountForm({form, hasEnteredEmail}: CreateAccountFormProps) {
  const [labelPlace] = useState(() => new Animated.Value(0));
  return (
    <View style={styles.form} testID="create-account-form">
      <TextInputAnimated
        {...useTextField(form, 'email')}
        error={form.errors.email && t('register:createAccount.form.email.error')}
        animatedIsFocused={labelPlace}
        label={t('register:createAccount.form.email.placeholder')}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoComplete="email"
        returnKeyType="done"
        testID="create-account-email-input"
      />
      {!hasEnteredEmail && <Consents form={form} />}
    </View>
  );
}
