import type {CustomerRepeat} from '@kelvo/model';
import {useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {AcutePrescriptionInfoBanner} from '../../components/AcutePrescriptionInfoBanner';
import {AcutePrescriptionInfoModal} from '../../components/AcutePrescriptionInfoModal';
import {KelvoBanner} from '../../components/Banner';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {t} from '../../i18n/i18n';
import {RefreshControl} from '../../platform/RefreshControl';
import {useUsers} from '../../state/user/UserContext';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {LastUpdated} from './LastUpdated';

const styles = StyleSheet.create({
  list: {flex: 1},
  content: {padding: Sizing.MD},
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Sizing.SM,
    marginTop: Sizing.LG,
    marginBottom: Sizing.SM,
  },
  row: {flexDirection: 'row', gap: 12, paddingVertical: Sizing.MD},
  rule: {borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  texts: {flex: 1, gap: Sizing.SM},
});

type RepeatMedicationItemProps = {repeat: CustomerRepeat; repeatDueTitle: string; hideDivider?: boolean};

export const RepeatMedicationItem = ({
  repeat: {id, description, due},
  repeatDueTitle,
  hideDivider = false,
}: RepeatMedicationItemProps) => (
  <View style={[styles.row, !hideDivider && styles.rule]} testID={`repeat-med-item-${id}`}>
    {due ? (
      <Icon name="clock-time-four-outline" color={Colours.WARNING_700} />
    ) : (
      <Icon name="pill" color={Colours.NAVY_100} />
    )}
    <View style={styles.texts}>
      <KelvoText variation="title2" testID={`repeat-med-description-${id}`}>
        {description}
      </KelvoText>
      {due && (
        <KelvoBanner variation="caution" hideLogo>
          <KelvoText variation="body2">{repeatDueTitle}</KelvoText>
        </KelvoBanner>
      )}
    </View>
  </View>
);

type MedicationListProps = {
  medication?: CustomerRepeat[];
  lastUpdated?: string;
  isLoading: boolean;
  onRefresh: () => void;
};

/** What the patient takes regularly, as far as the pharmacy knows. */
export function MedicationList({medication, lastUpdated, isLoading, onRefresh}: MedicationListProps) {
  const [isExplained, setIsExplained] = useState(false);
  const {customer} = useUsers().userState;
  if (!medication) return null;
  return (
    <>
      <FlatList
        data={medication}
        keyExtractor={({id}, index) => `${id}-${index}`}
        renderItem={({item, index}) => (
          <RepeatMedicationItem
            repeat={item}
            repeatDueTitle={t('medication:medication.repeatDue')}
            hideDivider={index === medication.length - 1}
          />
        )}
        ListHeaderComponent={
          <>
            <AcutePrescriptionInfoBanner onPress={() => setIsExplained(true)} />
            <View style={styles.heading}>
              <KelvoText role="heading" aria-level={2} variation="title1">
                {t('medication:medication.header.nhsRepeats')}
              </KelvoText>
              <KelvoText variation="body2" color={Colours.NAVY_400}>
                {t('medication:medication.header.numberOfItems', {count: medication.length})}
              </KelvoText>
            </View>
          </>
        }
        ListFooterComponent={
          <LastUpdated
            label={
              customer?.im1LinkActive
                ? t('medication:requestCard.lastUpdatedByGp')
                : t('medication:requestCard.lastUpdatedByKelvo')
            }
            date={lastUpdated}
          />
        }
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={onRefresh} />}
        style={styles.list}
        contentContainerStyle={styles.content}
        testID="medication-list"
      />
      <AcutePrescriptionInfoModal isOpen={isExplained} handleClose={() => setIsExplained(false)} />
    </>
  );
}
