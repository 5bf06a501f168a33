import {unlessBlank} from '@kelvo/utilities';
import {useState} from 'react';
import {Animated} from 'react-native';
import type {useManualAddressForm} from '../state/addresses/useManualAddressForm';
import {useTextField} from '../state/forms/useTextField';
import {TextInputAnimated} from './TextInputAnimated';

const names = ['line1', 'line2', 'line3', 'postTown', 'postcode'] as const;
type FieldName = (typeof names)[number];

interface ManualAddressFieldsProps {
  form: ReturnType<typeof useManualAddressForm>;
  /** A field without an error text shows none. */
  texts: Record<FieldName, {label: string; error?: string}>;
  /** Begins the fields' own. */
  testID?: string;
}

interface AddressFieldProps extends ManualAddressFieldsProps {
  name: FieldName;
  next?: FieldName;
}

function AddressField({form, texts, testID, name, next}: AddressFieldProps) {
  const [labelPlace] = useState(() => new Animated.Value(0));
  const {label, error} = texts[name];
  const field = useTextField(form, name);
  return (
    <TextInputAnimated
      {...field}
      onChangeText={text => field.onChangeText(unlessBlank(text))}
      animatedIsFocused={labelPlace}
      label={label}
      error={form.errors[name] && error}
      autoCapitalize={next ? 'words' : 'characters'}
      returnKeyType={next ? 'next' : 'done'}
      submitBehavior={next ? 'submit' : 'blurAndSubmit'}
      onSubmitEditing={() => next && form.setFocus(next)}
      testID={testID && `${testID}-${name}`}
    />
  );
}

/** The lines of an address that the patient types. */
export const ManualAddressFields = (props: ManualAddressFieldsProps) =>
  names.map((name, index) => <AddressField key={name} {...props} name={name} next={names[index + 1]} />);
