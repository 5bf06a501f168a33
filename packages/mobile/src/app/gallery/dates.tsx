import {useState} from 'react';
import {Button} from '../../components/Button';
import {DateOfBirth} from '../../components/DateOfBirth';
import {DatePickerModal} from '../../components/DatePickerModal';
import {KelvoText} from '../../components/KelvoText';

function Entry({hasError}: {hasError?: boolean}) {
  const [date, setDate] = useState<Date>();
  return (
    <>
      <DateOfBirth hasError={hasError} onChange={setDate} />
      {date && <KelvoText variation="label">{date.toUTCString()}</KelvoText>}
    </>
  );
}

function Picker({submitTitle}: {submitTitle?: string}) {
  const [date, setDate] = useState(new Date('1990-05-07'));
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button.Secondary title={date.toDateString()} onPress={() => setIsOpen(true)} />
      <DatePickerModal
        isVisible={isOpen}
        value={date}
        onChange={setDate}
        minDate={new Date('1900-01-01')}
        maxDate={new Date()}
        handleClose={() => setIsOpen(false)}
        submitTitle={submitTitle}
      />
    </>
  );
}

export const dates = {
  DateOfBirth: {
    'at rest': () => <Entry />,
    'in error': () => <Entry hasError />,
  },
  DatePickerModal: {
    'with an action bar': () => <Picker submitTitle="Done" />,
    'the wheel alone': () => <Picker />,
  },
};
