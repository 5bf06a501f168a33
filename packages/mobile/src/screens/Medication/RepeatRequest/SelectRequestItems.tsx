import type {CustomerRepeat} from '@kelvo/model';
import {useState} from 'react';
import {SectionList, StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {SafeView} from '../../../components/SafeView';
import {t} from '../../../i18n/i18n';
import {useMedication} from '../../../state/medication/MedicationContext';
import {MedicationReducerActionType} from '../../../state/medication/medicationReducer';
import {useFetchRepeats} from '../../../state/medication/useFetchRepeats';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {usePractice} from '../../../state/profile/usePractice';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {NominateAgain} from '../NominateAgain';
import {RequestOrReason} from '../RequestOrReason';
import {ReviewExemptionStatusSection} from './ReviewExemptionStatusSection';
import {SelectableRepeat} from './SelectableRepeat';

const styles = StyleSheet.create({
  body: {padding: 0, gap: 0},
  header: {padding: Sizing.MD, gap: Sizing.XS},
  section: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Sizing.MD,
    paddingVertical: Sizing.SM,
    backgroundColor: Colours.GREY_ALT,
  },
  list: {flex: 1},
  disabled: {opacity: 0.5},
});

const isAvailable = ({hasOpenRepeatRequest}: CustomerRepeat) => !hasOpenRepeatRequest;

/** An item whose request is open can't be chosen, nor stay chosen. */
function useSelectRequestItems() {
  const {navigate} = useAppNavigation();
  const {medicationState, dispatchMedications} = useMedication();
  const {repeatMedication = [], selectedRequests = [], sending} = medicationState;
  const [choice, setChoice] = useState(() => selectedRequests.map(({id}) => id));
  const chosen = repeatMedication.filter(repeat => isAvailable(repeat) && choice.includes(repeat.id));

  return {
    chosen,
    // The next request is prepared once the last one has been sent.
    isSending: sending === 'running',
    toggle: ({id}: CustomerRepeat) =>
      setChoice(choice => (choice.includes(id) ? choice.filter(other => other !== id) : [...choice, id])),
    goOn() {
      dispatchMedications({type: MedicationReducerActionType.setSelectedRequests, payload: chosen});
      navigate('Medication', {screen: 'RequestSummary'});
    },
  };
}

const SelectRequestHeader = ({totalMeds}: {totalMeds: number}) => (
  <View style={styles.header}>
    <KelvoText role="heading" variation="header1">
      {t('medication:selectRequestItems.header.title')}
    </KelvoText>
    {totalMeds > 0 && (
      <KelvoText variation="body2" color={Colours.NAVY_400} testID="select-request-header-total-meds">
        {t('medication:selectRequestItems.header.totalMeds', {count: totalMeds})}
      </KelvoText>
    )}
  </View>
);

/** Where a request begins: the patient chooses what to ask the GP for. */
export function SelectRequestItems() {
  const {sectionedRepeatMedication, hasLoaded, ...repeats} = useFetchRepeats();
  const {customer} = useUsers().userState;
  const {gp} = usePractice();
  const {chosen, isSending, toggle, goOn} = useSelectRequestItems();

  // A reminder's link leads here past the tab, which tells the same.
  if (repeats.showNominationComponent)
    return (
      <SafeView testID="select-request-items">
        <NominateAgain hideHeader={repeats.hideNominationHeaderComponent} />
      </SafeView>
    );
  if (!sectionedRepeatMedication && !hasLoaded) return <Page isLoading={repeats.isLoading} tryAgain={repeats.reload} />;
  const sections = (sectionedRepeatMedication ?? []).filter(({data}) => data.length > 0);
  return (
    <Page
      testID="select-request-items"
      scrolls={false}
      bodyStyle={styles.body}
      footer={
        <RequestOrReason gpRefusesRequests={Boolean(gp?.noThirdPartyRequests)}>
          <Button.Primary
            title={
              chosen.length > 0
                ? t('medication:selectRequestItems.requestRepeatsButtonTitle', {count: chosen.length})
                : t('medication:selectRequestItems.requestRepeatsButtonDisabled')
            }
            onPress={goOn}
            inProgress={isSending}
            disabled={isSending || chosen.length === 0}
            disabledStyle={!isSending && styles.disabled}
            testID="select-request-items-button"
          />
        </RequestOrReason>
      }
    >
      <SectionList
        sections={sections}
        keyExtractor={({id}) => id}
        stickySectionHeadersEnabled
        ListHeaderComponent={
          <>
            <SelectRequestHeader totalMeds={sections.flatMap(({data}) => data).filter(isAvailable).length} />
            <ReviewExemptionStatusSection exemptionCode={customer?.exemptionCode} />
          </>
        }
        renderSectionHeader={({section: {title, data}}) => (
          <View style={styles.section}>
            <KelvoText role="heading" aria-level={2} variation="title2" testID="medication-section-title">
              {title}
            </KelvoText>
            <KelvoText variation="body2" testID={`${title}-section-header`}>
              {t('medication:medicationSectionList.sectionItems', {count: data.filter(isAvailable).length})}
            </KelvoText>
          </View>
        )}
        renderItem={({item}) => (
          <SelectableRepeat repeat={item} isSelected={chosen.includes(item)} handlePress={() => toggle(item)} />
        )}
        extraData={chosen}
        style={styles.list}
        testID="medication-section-list"
      />
    </Page>
  );
}
