import type {CustomerRepeat} from '@kelvo/model';
import {Pressable, StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useMedication} from '../../../state/medication/MedicationContext';
import {MedicationReducerActionType} from '../../../state/medication/medicationReducer';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  heading: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: Sizing.SM},
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: Sizing.MD,
    borderBottomWidth: 0.5,
    borderBottomColor: Colours.NAVY_100,
  },
  // Else a long name sticks out in the browser.
  text: {flex: 1, minWidth: 0},
  note: {
    marginTop: Sizing.LG,
    padding: Sizing.MD,
    gap: Sizing.MD,
    borderWidth: 1,
    borderColor: Colours.NAVY_50,
    borderRadius: Sizing.XS,
  },
  noteText: {flexDirection: 'row', gap: 12},
  remove: {borderColor: Colours.ERROR_800},
  removeTitle: {color: Colours.ERROR_800},
});

type HeadingProps = {title: string; edit: string; onEdit: () => void; testID?: string};

const Heading = ({title, edit, onEdit, testID}: HeadingProps) => (
  <View style={styles.heading}>
    <KelvoText role="heading" aria-level={2} variation="title1">
      {title}
    </KelvoText>
    <Pressable role="link" aria-label={`${edit} ${title}`} hitSlop={12} onPress={onEdit} testID={testID}>
      <KelvoText variation="title2" color={Colours.TEAL_800}>
        {edit}
      </KelvoText>
    </Pressable>
  </View>
);

export function RequestedItems({items, hasNoteToGP}: {items: CustomerRepeat[]; hasNoteToGP: boolean}) {
  const {navigate} = useAppNavigation();
  const {medicationState, dispatchMedications} = useMedication();
  return (
    <View>
      <Heading
        title={t('medication:requestSummary.requestedItems.title')}
        edit={t('medication:requestSummary.requestedItems.edit')}
        onEdit={() => navigate('Medication', {screen: 'SelectRequestItems'})}
        testID="edit-requested-items"
      />
      {items.map(({id, description}) => (
        <View key={id} style={styles.row} testID={`requested-item-${id}`}>
          <Icon name="pill" color={Colours.NAVY_100} />
          <KelvoText variation="body2" style={styles.text} testID={`requested-item-description-${id}`}>
            {description}
          </KelvoText>
        </View>
      ))}
      {hasNoteToGP && (
        <View style={styles.note}>
          <Heading
            title={t('medication:requestSummary.noteToGp.card.title')}
            edit={t('medication:requestSummary.noteToGp.card.edit')}
            onEdit={() => navigate('Medication', {screen: 'AddNoteToGp'})}
          />
          <View style={styles.noteText}>
            <Icon name="text" color={Colours.NAVY_100} />
            <KelvoText variation="body2" numberOfLines={2} style={styles.text} testID="gp-note">
              {medicationState.gpNote}
            </KelvoText>
          </View>
          <Button.Secondary
            title={t('medication:requestSummary.noteToGp.removeNoteButtonTitle')}
            onPress={() => dispatchMedications({type: MedicationReducerActionType.setGpNote, payload: ''})}
            containerStyle={styles.remove}
            titleStyle={styles.removeTitle}
            testID="clear-gp-note-button"
          />
        </View>
      )}
    </View>
  );
}
