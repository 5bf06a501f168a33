import {useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {Button} from '../../../components/Button';
import {FullScreenSpinner} from '../../../components/FullScreenSpinner';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {TextInputAnimated} from '../../../components/TextInputAnimated';
import {t} from '../../../i18n/i18n';
import {CantFindGpModal} from '../CantFindGpModal';
import {StepPage} from '../StepPage';
import {ConfirmGpSurgeryModal} from './ConfirmGpSurgeryModal';
import {formatGpDisplayText} from './formatGpDisplayText';
import {GpSelector} from './GpSelector';
import {useGpDetails} from './useGpDetails';

const styles = StyleSheet.create({body: {paddingBottom: 0}});

const Magnifier = () => <Icon name="magnify" size={20} />;

/** The step at which the patient chooses the GP practice that sends their prescriptions. */
export function GPDetails() {
  const {nhsDetailsState, isSearchMode, totalCount, searchResultAddress, isSaving, needsHelp, ...handle} =
    useGpDetails();
  const {gpQuery, gpResults, nearGps, selectedGp, showConfirmModal, isLoading, showNoResultsError} = nhsDetailsState;
  const [label] = useState(() => new Animated.Value(0));
  if (isLoading) return <FullScreenSpinner />;
  return (
    <StepPage
      scrolls={false}
      bodyStyle={styles.body}
      title={t(isSearchMode ? 'register:gpSurgery.find.title' : 'register:gpSurgery.title')}
      titleTestID="gp-title"
      subtitle={t(isSearchMode ? 'register:gpSurgery.find.subtitle' : 'register:gpSurgery.subtitle')}
      subtitleTestID="gp-subtitle"
      footer={
        <Button.Secondary
          title={t('register:gpSurgery.cantFindTitle')}
          handlePress={handle.handleFindGpPress}
          testID="cant-find-gp-button"
        />
      }
      isSaving={isSaving}
      testID="gp-details"
    >
      {isSearchMode && (
        <TextInputAnimated
          value={gpQuery}
          onChangeText={handle.handleGpQueryChange}
          animatedIsFocused={label}
          Icon={Magnifier}
          label={t('register:gpSurgery.find.placeholder')}
          subtitle={t('register:gpSurgery.find.inputSubtitle')}
          returnKeyType="search"
          testID="find-gp-search-field"
        />
      )}
      {showNoResultsError ? (
        <KelvoText variation="body2">{t('register:gpSurgery.noResults', {query: gpQuery})}</KelvoText>
      ) : (
        <GpSelector
          key={handle.listKey}
          data={isSearchMode ? gpResults : nearGps}
          findGp={isSearchMode}
          onSelect={handle.handleGpSelect}
          searchResultAddress={searchResultAddress}
          totalCount={totalCount}
          loadMoreGpResults={handle.loadMoreGpResults}
          loadMissedGpResults={handle.loadMissedGpResults}
          testID="near-gps"
        />
      )}
      {selectedGp && (
        <ConfirmGpSurgeryModal
          isVisible={showConfirmModal}
          gpDetails={formatGpDisplayText(selectedGp)}
          handleClose={handle.closeConfirmModal}
          handleSubmit={handle.handleConfirm}
        />
      )}
      <CantFindGpModal isVisible={needsHelp} handleClose={handle.closeHelp} handleSubmit={handle.closeHelp} />
    </StepPage>
  );
}
