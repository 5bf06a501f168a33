import dayjs from 'dayjs';
import {useState} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {DatePickerModal} from '../../../components/DatePickerModal';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useTextField} from '../../../state/forms/useTextField';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {type DobForm, fromWheel, toWheel} from './useEnterDob';

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    padding: Sizing.MD,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: Colours.TEXT_INPUT.DEFAULT_BORDER,
    backgroundColor: Colours.WHITE,
  },
});

/** The wheel stands there until the patient turns it. */
const getBounds = () => ({
  earliest: toWheel('1900-01-01'),
  latest: new Date(),
  usual: fromWheel(dayjs().subtract(10, 'years').toDate()),
});

export function EnterDobForm({form}: {form: DobForm}) {
  const {value: day, onChangeText: choose} = useTextField(form, 'dateOfBirth');
  const [{earliest, latest, usual}] = useState(getBounds);
  const [isOpen, setIsOpen] = useState(false);

  function handleClose() {
    if (!day) choose(usual);
    setIsOpen(false);
  }

  return (
    <>
      <Pressable role="button" onPress={() => setIsOpen(true)} style={styles.box} testID="dob-input-field">
        <Icon name="calendar-range" size={18} color={Colours.GREY} />
        {day ? (
          <KelvoText variation="body1" testID="selected-dob">
            {dayjs(day).format('D / M / YYYY')}
          </KelvoText>
        ) : (
          <KelvoText variation="body1" color={Colours.GREY} testID="dob-picker-placeholder">
            {t('register:enterDob.placeholder')}
          </KelvoText>
        )}
      </Pressable>
      <DatePickerModal
        isVisible={isOpen}
        value={toWheel(day || usual)}
        onChange={date => choose(fromWheel(date))}
        minDate={earliest}
        maxDate={latest}
        handleClose={handleClose}
        submitTitle={t('register:enterDob.modalSubmit')}
        testID="date-picker-modal"
      />
    </>
  );
}
