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
import {type DobForm, dayOf} from './useEnterDob';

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

const earliest = new Date('1900-01-01');
const today = () => dayjs().format('YYYY-MM-DD');
/** The wheel stands there until the patient turns it. */
const tenYearsAgo = () => dayjs().subtract(10, 'years').format('YYYY-MM-DD');

export function EnterDobForm({form}: {form: DobForm}) {
  const {value: day, onChangeText: choose} = useTextField(form, 'dateOfBirth');
  const [latest] = useState(today);
  const [usual] = useState(tenYearsAgo);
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
        value={new Date(day || usual)}
        onChange={date => choose(dayOf(date))}
        minDate={earliest}
        maxDate={new Date(latest)}
        handleClose={handleClose}
        submitTitle={t('register:enterDob.modalSubmit')}
        testID="date-picker-modal"
      />
    </>
  );
}
