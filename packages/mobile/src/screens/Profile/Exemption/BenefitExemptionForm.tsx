import {isoDateOfBirth, modelValidator, text} from '@kelvo/validation';
import {type ComponentProps, useState} from 'react';
import {useController} from 'react-hook-form';
import {Animated, StyleSheet, View} from 'react-native';
import {DateOfBirth} from '../../../components/DateOfBirth';
import {TextInputAnimated} from '../../../components/TextInputAnimated';
import {useTextField} from '../../../state/forms/useTextField';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {Sizing} from '../../../theme/sizing';

const validate = modelValidator({
  benefitClaimant: text(),
  claimantDateOfBirth: isoDateOfBirth(),
  claimantNiNumber: text(),
});

interface Claimant {
  benefitClaimant: string;
  claimantDateOfBirth?: Date;
  claimantNiNumber: string;
}

export const useBenefitForm = () =>
  useValidatedForm<Claimant, Required<Claimant>>(validate, {
    mode: 'all',
    defaultValues: {benefitClaimant: '', claimantNiNumber: ''},
  });

const styles = StyleSheet.create({
  form: {gap: Sizing.MD},
});

function Field(props: Omit<ComponentProps<typeof TextInputAnimated>, 'animatedIsFocused'>) {
  const [label] = useState(() => new Animated.Value(0));
  return <TextInputAnimated animatedIsFocused={label} returnKeyType="next" submitBehavior="submit" {...props} />;
}

/** Who receives the benefit, which may be the patient's partner. */
export function BenefitExemptionForm({form}: {form: ReturnType<typeof useBenefitForm>}) {
  const dateOfBirth = useController({control: form.control, name: 'claimantDateOfBirth'}).field;
  return (
    <View style={styles.form} testID="benefit-exemption-form">
      <Field
        {...useTextField(form, 'benefitClaimant')}
        label="Full name"
        autoCapitalize="words"
        autoComplete="name"
        textContentType="name"
        testID="benefit-name"
      />
      <DateOfBirth onChange={dateOfBirth.onChange} hasError={Boolean(form.errors.claimantDateOfBirth)} />
      <Field
        {...useTextField(form, 'claimantNiNumber')}
        label="National Insurance Number"
        autoCapitalize="characters"
        autoCorrect={false}
        testID="benefit-ni-number"
      />
    </View>
  );
}
