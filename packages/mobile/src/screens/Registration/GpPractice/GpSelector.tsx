import type {GeneralPractice} from '@kelvo/model';
import {FlatList, StyleSheet, View} from 'react-native';
import SvgNhsLogo from '../../../assets/illustrations/SvgNhsLogo';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {openInAppBrowser} from '../../../components/openInAppBrowser';
import {Surface} from '../../../components/Surface';
import {t} from '../../../i18n/i18n';
import {settings} from '../../../platform/settings';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {formatGpDisplayText} from './formatGpDisplayText';

interface GpSelectorProps {
  data: GeneralPractice[];
  /** They were searched for, and aren't the nearest ones. */
  findGp: boolean;
  onSelect(practice: GeneralPractice): void;
  /** The postcode that the nearest ones are near to. */
  searchResultAddress: string;
  /** How many the search has found, of which some are still to be loaded. */
  totalCount?: number;
  loadMoreGpResults(): void;
  loadMissedGpResults(): void;
  testID: string;
}

const styles = StyleSheet.create({
  list: {flex: 1},
  count: {marginBottom: Sizing.SM},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.MD,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: Colours.NAVY_100,
  },
  unavailable: {opacity: 0.2},
  texts: {flex: 1},
  footer: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Sizing.XS, paddingVertical: Sizing.MD},
  link: {textDecorationLine: 'underline'},
});

interface GpRowProps {
  practice: GeneralPractice;
  onSelect(): void;
  testID: string;
}

function GpRow({practice, onSelect, testID}: GpRowProps) {
  const {name, addrLine1, addrLine2} = formatGpDisplayText(practice);
  const {isEpsEnabled} = practice;
  return (
    <Surface onPress={isEpsEnabled ? onSelect : undefined} pressedOpacity={0.75} style={styles.row} testID={testID}>
      <Icon name="home-plus" style={!isEpsEnabled && styles.unavailable} />
      <View style={styles.texts}>
        <View style={!isEpsEnabled && styles.unavailable}>
          <KelvoText variation="title1">{name}</KelvoText>
          <KelvoText variation="body2">{addrLine1}</KelvoText>
          <KelvoText variation="body2">{addrLine2}</KelvoText>
        </View>
        {!isEpsEnabled && (
          <KelvoText variation="label" color={Colours.ERROR_800} testID="gp-no-eps">
            {t('register:gpSurgery.disabledEps')}
          </KelvoText>
        )}
      </View>
    </Surface>
  );
}

const NhsFooter = () => (
  <View style={styles.footer}>
    <SvgNhsLogo />
    <KelvoText variation="label">{t('register:gpSurgery.nhsTitle')}</KelvoText>
    <KelvoText variation="label" style={styles.link} onPress={() => openInAppBrowser(settings.nhsSite)}>
      {new URL(settings.nhsSite).hostname}
    </KelvoText>
  </View>
);

export function GpSelector({
  data,
  findGp,
  onSelect,
  searchResultAddress,
  totalCount,
  loadMoreGpResults,
  loadMissedGpResults,
  testID,
}: GpSelectorProps) {
  if (data.length === 0) return null;
  const count = findGp
    ? t('register:gpSurgery.resultsTitleQueryGps', {count: totalCount || data.length})
    : t('register:gpSurgery.resultsTitleSearchGps', {count: data.length, postcode: searchResultAddress});
  return (
    <FlatList
      data={data}
      keyExtractor={({id}, index) => `${id}-${index}`}
      renderItem={({item, index}) => (
        <GpRow practice={item} onSelect={() => onSelect(item)} testID={`select-gp-${index}`} />
      )}
      ListHeaderComponent={
        <KelvoText variation="title2" style={styles.count} testID={`${testID}-results-count`}>
          {count}
        </KelvoText>
      }
      ListFooterComponent={NhsFooter}
      initialNumToRender={10}
      maxToRenderPerBatch={5}
      windowSize={11}
      onEndReached={findGp ? loadMoreGpResults : undefined}
      onEndReachedThreshold={2}
      onScroll={findGp ? loadMissedGpResults : undefined}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={styles.list}
      testID={testID}
    />
  );
}
