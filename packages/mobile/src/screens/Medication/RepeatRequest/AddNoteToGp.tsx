import {unlessBlank} from '@kelvo/utilities';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {KelvoTextInput} from '../../../components/KelvoTextInput';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useMedication} from '../../../state/medication/MedicationContext';
import {MedicationReducerActionType} from '../../../state/medication/medicationReducer';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const MOST_CHARACTERS = 200;

const styles = StyleSheet.create({
  field: {minHeight: 160},
  counter: {textAlign: 'right', marginTop: Sizing.XS},
  disabled: {opacity: 0.5},
});

export function AddNoteToGp() {
  const {canGoBack, goBack, navigate} = useAppNavigation();
  const {medicationState, dispatchMedications} = useMedication();
  const [note, setNote] = useState(medicationState.gpNote ?? '');

  function save() {
    dispatchMedications({type: MedicationReducerActionType.setGpNote, payload: note});
    if (canGoBack()) goBack();
    else navigate('Medication', {screen: 'RequestSummary'});
  }

  return (
    <Page
      footer={
        <Button.Primary
          title={t('medication:addNoteToGp.addNoteButtonTitle')}
          onPress={save}
          disabled={!unlessBlank(note)}
          disabledStyle={styles.disabled}
        />
      }
    >
      <KelvoText role="heading" variation="header2">
        {t('medication:addNoteToGp.title')}
      </KelvoText>
      <KelvoText variation="body2">
        <Bold>{t('medication:addNoteToGp.noteBold')}</Bold> {t('medication:addNoteToGp.noteSubtitle')}
      </KelvoText>
      <View>
        <KelvoTextInput
          multiline
          value={note}
          onChangeText={setNote}
          placeholder={t('medication:addNoteToGp.gpNotePlaceholder')}
          maxLength={MOST_CHARACTERS}
          autoCorrect={false}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          style={styles.field}
          testID="gp-note-input"
        />
        <KelvoText variation="label" color={Colours.NAVY_400} style={styles.counter}>
          {note.length}/{MOST_CHARACTERS}
        </KelvoText>
      </View>
    </Page>
  );
}
