import {Pressable, StyleSheet, View} from 'react-native';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {t} from '../../i18n/i18n';
import {MedicationTabBar} from '../../state/medication/medicationReducer';
import {useAppNavigation} from '../../state/navigation/navigation';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

type MedicationHeaderProps = {
  currentTab: MedicationTabBar;
  totalMedications?: number;
  showTabBar?: boolean;
  onTabPress: (tab: MedicationTabBar) => void;
};

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: Sizing.MD,
    paddingTop: Sizing.MD,
    backgroundColor: Colours.WHITE,
    borderBottomWidth: 0.5,
    borderBottomColor: Colours.NAVY_100,
  },
  withoutTabs: {paddingBottom: 12},
  titleRow: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  help: {flexDirection: 'row', alignItems: 'center', gap: Sizing.XS},
  helpText: {fontSize: 16, lineHeight: 20, fontWeight: 'bold'},
  tabs: {flexDirection: 'row', marginTop: Sizing.SM},
  tab: {flex: 1, alignItems: 'center', paddingVertical: 12, borderBottomWidth: 2, borderBottomColor: 'transparent'},
  current: {borderBottomColor: Colours.TEAL_800},
});

type TabProps = {title: string; isCurrent: boolean; onPress: () => void; testID: string};

const Tab = ({title, isCurrent, onPress, testID}: TabProps) => (
  <Pressable
    role="tab"
    aria-selected={isCurrent}
    onPress={onPress}
    style={[styles.tab, isCurrent && styles.current]}
    testID={testID}
  >
    <KelvoText variation="title2" color={isCurrent ? Colours.TEAL_800 : Colours.NAVY_400} testID={`${testID}-title`}>
      {title}
    </KelvoText>
  </Pressable>
);

export function MedicationHeader({
  currentTab,
  totalMedications,
  showTabBar = false,
  onTabPress,
}: MedicationHeaderProps) {
  const {navigate} = useAppNavigation();
  return (
    <View style={[styles.header, !showTabBar && styles.withoutTabs]}>
      <View style={styles.titleRow}>
        <KelvoText role="heading" variation="header1">
          {t('medication:medication.headerTitle')}
        </KelvoText>
        <Pressable
          role="button"
          hitSlop={12}
          onPress={() => navigate('More', {screen: 'Support'})}
          style={({pressed}) => [styles.help, {opacity: pressed ? 0.8 : 1}]}
        >
          <Icon name="help-circle-outline" size={20} color={Colours.TEAL_800} />
          <KelvoText variation="label" color={Colours.TEAL_800} style={styles.helpText}>
            Help
          </KelvoText>
        </Pressable>
      </View>
      {showTabBar && (
        <View role="tablist" style={styles.tabs} testID="medication-tab-bar">
          <Tab
            title={t('medication:medication.tabBar.requests')}
            isCurrent={currentTab === MedicationTabBar.requests}
            onPress={() => onTabPress(MedicationTabBar.requests)}
            testID="requests-tab"
          />
          <Tab
            title={
              totalMedications
                ? t('medication:medication.tabBar.myItems', {count: totalMedications})
                : t('medication:medication.tabBar.myItemsFallback')
            }
            isCurrent={currentTab === MedicationTabBar.myItems}
            onPress={() => onTabPress(MedicationTabBar.myItems)}
            testID="medication-tab"
          />
        </View>
      )}
    </View>
  );
}
