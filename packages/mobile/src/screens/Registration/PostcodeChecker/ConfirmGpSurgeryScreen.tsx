import {formatAddress, type GeneralPractice} from '@kelvo/model';
import {useCallback, useState} from 'react';
import {FlatList, StyleSheet, View, type ViewToken} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {KelvoTextInput} from '../../../components/KelvoTextInput';
import {Page} from '../../../components/Page';
import {PressableRow} from '../../../components/PressableRow';
import {Spinner} from '../../../components/Spinner';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {CantFindGpModal} from '../CantFindGpModal';
import {usePracticeSearch} from './usePracticeSearch';

const styles = StyleSheet.create({
  page: {paddingBottom: 0},
  list: {flex: 1},
  rows: {paddingBottom: Sizing.MD},
  address: {color: Colours.NAVY_700},
  searching: {padding: Sizing.LG, alignItems: 'center'},
});

const inView = {itemVisiblePercentThreshold: 50};

interface PracticeRowProps {
  practice: GeneralPractice;
  onPress(): void;
}

const PracticeRow = ({practice, onPress}: PracticeRowProps) => (
  <PressableRow
    title={practice.name}
    subtitle={formatAddress(practice)}
    subtitleStyle={styles.address}
    Icon={<Icon name="home-plus" size={26} color={Colours.NAVY_100} />}
    onPress={onPress}
    testID={`gp-${practice.id}`}
  />
);

const NothingFound = ({query}: {query: string}) => (
  <KelvoBanner variation="caution" testID="no-gps-found">
    <KelvoText variation="body2" testID="no-gps-found-copy">
      {t('register:confirmGpSurgery.noResults', {query})}
    </KelvoText>
  </KelvoBanner>
);

/** Who lives outside England names their GP practice there. */
export function ConfirmGpSurgeryScreen() {
  const {navigate} = useAppNavigation();
  const {postcodeChecker, setPostcodeChecker} = useOnboarding();
  const {query, practices, listKey, isSearching, handleQueryChange} = usePracticeSearch(postcodeChecker.postcode);
  const [visibleItems, setVisibleItems] = useState(0);
  const [needsHelp, setNeedsHelp] = useState(false);
  const handleViewableItemsChanged = useCallback(({viewableItems}: {viewableItems: ViewToken[]}) => {
    if (viewableItems.length) setVisibleItems(viewableItems.length);
  }, []);

  function choose({id}: GeneralPractice) {
    setPostcodeChecker(checked => ({...checked, gpNumber: id}));
    navigate('PostCodeCheckerAvailable', {isPostal: true});
  }

  return (
    <Page
      scrolls={false}
      bodyStyle={styles.page}
      title={t('register:confirmGpSurgery.title')}
      footer={
        <Button.Secondary
          title={t('register:gpSurgery.cantFindTitle')}
          handlePress={() => setNeedsHelp(true)}
          testID="cant-find-gp-surgery-button"
        />
      }
    >
      <KelvoText variation="title2">{t('register:confirmGpSurgery.subtitle')}</KelvoText>
      <KelvoTextInput
        placeholder={t('register:confirmGpSurgery.inputPlaceholder')}
        value={query}
        onChangeText={handleQueryChange}
        autoCorrect={false}
        returnKeyType="search"
        testID="gp-surgery-input"
      />
      {practices.length > 0 && visibleItems > 0 && (
        <KelvoText variation="title2">
          {t('register:confirmGpSurgery.resultsLabel', {visibleItems, total: practices.length})}
        </KelvoText>
      )}
      <FlatList
        key={listKey}
        data={practices}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => <PracticeRow practice={item} onPress={() => choose(item)} />}
        ListEmptyComponent={
          isSearching ? (
            <View style={styles.searching}>
              <Spinner color={Colours.TEAL_800} />
            </View>
          ) : (
            <NothingFound query={query} />
          )
        }
        viewabilityConfig={inView}
        onViewableItemsChanged={handleViewableItemsChanged}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={styles.rows}
        testID="gp-list"
      />
      <CantFindGpModal
        isVisible={needsHelp}
        handleClose={() => setNeedsHelp(false)}
        handleSubmit={() => setNeedsHelp(false)}
      />
    </Page>
  );
}
