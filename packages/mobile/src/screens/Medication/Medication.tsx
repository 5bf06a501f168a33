import {FeatureFlags} from '@kelvo/feature-flags';
import {getLatestRepeatsCreatedOrUpdatedDate} from '@kelvo/model';
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import {FullScreenSpinner} from '../../components/FullScreenSpinner';
import {GPUpdatedBanner} from '../../components/GPUpdatedBanner';
import {RegisterForNHS} from '../../components/RegisterForNHS';
import {SafeView} from '../../components/SafeView';
import {SomethingWentWrong} from '../../components/SomethingWentWrong';
import {MedicationTabBar} from '../../state/medication/medicationReducer';
import {getFormattedLastUpdatedRepeat} from '../../state/medication/repeatDates';
import {useFetchRepeats} from '../../state/medication/useFetchRepeats';
import {usePractice} from '../../state/profile/usePractice';
import {useUsers} from '../../state/user/UserContext';
import {Sizing} from '../../theme/sizing';
import {MedicationHeader} from './MedicationHeader';
import {MedicationList} from './MedicationList';
import {NoMeds} from './NoMeds';
import {NominateAgain} from './NominateAgain';
import {RequestList} from './RequestList';
import {RequestMedicationFooter} from './RequestMedicationFooter';
import SvgRequestSent from './SvgRequestSent';

const styles = StyleSheet.create({
  fill: {flex: 1},
  invitation: {flexGrow: 1, padding: Sizing.MD},
  picture: {flexGrow: 1, flexBasis: 160, maxHeight: 332, alignSelf: 'center'},
});

/** What the patient takes regularly, and what they have asked their GP for. */
export function Medication() {
  const repeats = useFetchRepeats();
  const {repeatMedication, repeatRequests, isLoading, reload} = repeats;
  const {activeFlags} = useFeatureFlags();
  const {customer, isGuest = false, shouldShowPrivateToNhs} = useUsers().userState;
  const {gp} = usePractice();
  const [currentTab, setCurrentTab] = useState<MedicationTabBar>(MedicationTabBar.requests);

  if (isLoading && !repeats.hasLoaded) return <FullScreenSpinner testID="loading-spinner" />;

  const invitesToRegister = isGuest || shouldShowPrivateToNhs;
  const isKnown = repeats.hasLoaded || repeatMedication?.length;
  const hasNothingToShow = !repeats.showNominationComponent && !invitesToRegister && !isKnown;
  if (hasNothingToShow) return <SomethingWentWrong tryAgainCallback={reload} />;

  const lastChange = repeatMedication && getLatestRepeatsCreatedOrUpdatedDate(repeatMedication);
  const showGpBanner =
    activeFlags[FeatureFlags.SelfServeGpUpdate] && customer?.gpUpdatedAt && !customer.gpUpdatedMessagingSeen;
  const gpRefusesRequests =
    activeFlags[FeatureFlags.GPUnableToAcceptThirdPartyRequestsBanner] && gp?.noThirdPartyRequests;

  function content() {
    if (repeats.showNominationComponent) return <NominateAgain hideHeader={repeats.hideNominationHeaderComponent} />;
    if (invitesToRegister)
      return (
        <ScrollView contentContainerStyle={styles.invitation}>
          <SvgRequestSent style={styles.picture} />
          <RegisterForNHS isCard={false} isGuest={isGuest} />
        </ScrollView>
      );
    if (repeats.showEmptyState) return <NoMeds />;
    if (repeats.shouldShowTabBar && currentTab === MedicationTabBar.requests)
      return <RequestList requests={repeatRequests ?? []} isLoading={isLoading} onRefresh={reload} />;
    return (
      <MedicationList
        medication={repeatMedication}
        lastUpdated={lastChange && getFormattedLastUpdatedRepeat(lastChange)}
        isLoading={isLoading}
        onRefresh={reload}
      />
    );
  }

  return (
    <SafeView testID="medication-index">
      <MedicationHeader
        currentTab={currentTab}
        totalMedications={repeatMedication?.length}
        showTabBar={!repeats.showNominationComponent && repeats.shouldShowTabBar}
        onTabPress={setCurrentTab}
      />
      {showGpBanner && gp && <GPUpdatedBanner customer={customer} gp={gp} />}
      <View style={styles.fill}>{content()}</View>
      {!repeats.showNominationComponent && repeats.showRequestMedication && !repeats.showEmptyState && (
        <RequestMedicationFooter shouldShowThirdPartyRequestsDisabledBanner={Boolean(gpRefusesRequests)} />
      )}
    </SafeView>
  );
}
