import {type ComponentProps, useRef, useState} from 'react';
import {Animated} from 'react-native';
import {EnterNhsNumberForm} from '../../components/EnterNhsNumberForm';
import {Icon} from '../../components/Icon';
import {KelvoTextInput} from '../../components/KelvoTextInput';
import {PasswordInput} from '../../components/PasswordInput';
import {TextInput} from '../../components/TextInput';
import {TextInputAnimated} from '../../components/TextInputAnimated';
import {TextInputWithIcon} from '../../components/TextInputWithIcon';
import {validateNhsNumber} from '../../state/forms/registrationForms';
import {useValidatedForm} from '../../state/forms/useValidatedForm';
import {Colours} from '../../theme/colours';

const Card = () => <Icon name="credit-card-outline" color={Colours.NAVY_400} />;

function Plain(props: ComponentProps<typeof TextInput>) {
  const [text, setText] = useState('');
  return <TextInput label="Cardholder name" value={text} onChangeText={setText} {...props} />;
}

function WithIcon(props: Partial<ComponentProps<typeof TextInputWithIcon>>) {
  const [text, setText] = useState('');
  return (
    <TextInputWithIcon
      Icon={Card}
      aria-label="Security code"
      placeholder="CVV"
      value={text}
      onChangeText={setText}
      {...props}
    />
  );
}

function Floating({
  startsWith = '',
  ...props
}: {startsWith?: string} & Partial<ComponentProps<typeof TextInputAnimated>>) {
  const [text, setText] = useState(startsWith);
  const place = useRef(new Animated.Value(0)).current;
  return <TextInputAnimated animatedIsFocused={place} label="Email" value={text} onChangeText={setText} {...props} />;
}

function Password(props: Partial<ComponentProps<typeof PasswordInput>>) {
  const [text, setText] = useState('secret');
  const [isHidden, setIsHidden] = useState(true);
  const place = useRef(new Animated.Value(0)).current;
  return (
    <PasswordInput
      {...{isHidden, setIsHidden}}
      animatedIsFocused={place}
      label="Password"
      value={text}
      onChangeText={setText}
      {...props}
    />
  );
}

function Outlined({startsWith = '', ...props}: {startsWith?: string} & ComponentProps<typeof KelvoTextInput>) {
  const [text, setText] = useState(startsWith);
  return <KelvoTextInput placeholder="Postcode" value={text} onChangeText={setText} {...props} />;
}

function NhsNumber({inApp}: {inApp?: boolean}) {
  const form = useValidatedForm(validateNhsNumber, {mode: 'onChange', defaultValues: {nhsNumber: ''}});
  return <EnterNhsNumberForm form={form} inApp={inApp} />;
}

export const fields = {
  TextInput: {
    'at rest': () => <Plain subLabel="As it stands on the card" placeholder="A N Other" />,
    'in error': () => <Plain error="Please enter the name on the card" />,
  },
  TextInputWithIcon: {
    'at rest': () => <WithIcon subtitle="Three digits on the back of the card" />,
    'with a label': () => <WithIcon label="Security code" />,
    'in error, icon at the end': () => <WithIcon iconPosition="end" error="Please enter the security code" />,
  },
  TextInputAnimated: {
    'at rest': () => <Floating subtitle="We will send a link to this address" />,
    filled: () => <Floating startsWith="ann.featherstonehaugh@example.com" />,
    'in error, with an icon': () => <Floating startsWith="ann@" Icon={Card} error="Enter a valid email address" />,
  },
  PasswordInput: {
    'hidden at first': () => <Password />,
    'in error': () => <Password error="That password is not right" />,
  },
  EnterNhsNumberForm: {
    'while registering': () => <NhsNumber />,
    'for a patient': () => <NhsNumber inApp />,
  },
  KelvoTextInput: {
    'at rest': () => <Outlined helperText="The postcode of your home" />,
    'filled, with an icon': () => <Outlined startsWith="SW1A 1AA" iconName="magnify" onIconPress={() => {}} />,
    'icon at the left': () => <Outlined iconName="credit-card-outline" iconPosition="left" />,
    'in error, icon at the left': () => (
      <Outlined
        startsWith="SW1A"
        iconName="magnify"
        iconPosition="left"
        error
        errorMessage="Please enter a valid UK postcode"
      />
    ),
    dense: () => <Outlined dense />,
    'several lines': () => (
      <Outlined multiline numberOfLines={4} placeholder="What can we do better?" startsWith={'One\nTwo\nThree'} />
    ),
  },
};
