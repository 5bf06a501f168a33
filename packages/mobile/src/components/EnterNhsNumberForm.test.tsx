import {fireEvent, render, screen} from '@testing-library/react-native';
import {Surroundings} from '../app/gallery/Surroundings';
import {validateNhsNumber} from '../state/forms/registrationForms';
import {useValidatedForm} from '../state/forms/useValidatedForm';
import {EnterNhsNumberForm} from './EnterNhsNumberForm';

function Form({inApp}: {inApp?: boolean}) {
  const form = useValidatedForm(validateNhsNumber, {mode: 'onChange', defaultValues: {nhsNumber: ''}});
  return <EnterNhsNumberForm form={form} inApp={inApp} />;
}

test.each(['943 476 591', '94347659191', '943 476 591X', '943 476 5918'])('%s is no NHS number', async number => {
  render(<Form />, {wrapper: Surroundings});
  fireEvent.changeText(screen.getByTestId('nhs-number-entry'), number);
  await screen.findByText('Please enter a valid NHS number');
});

test('a number may be typed with blanks', async () => {
  render(<Form />, {wrapper: Surroundings});
  const field = screen.getByTestId('nhs-number-entry');
  fireEvent.changeText(field, '9');
  await screen.findByText('Please enter a valid NHS number');
  fireEvent.changeText(field, ' 943 476 5919');
  await screen.findByText(/^We ask for this/);
  expect(field).toHaveDisplayValue('9434765919');
});
