import {StyleSheet, View} from 'react-native';
import {ListHeader, ListHeaderTab} from '../../components/ListHeader';
import {t} from '../../i18n/i18n';
import {MedicationTabBar} from '../../state/medication/medicationReducer';

type MedicationHeaderProps = {
  currentTab: MedicationTabBar;
  totalMedications?: number;
  showTabBar?: boolean;
  onTabPress: (tab: MedicationTabBar) => void;
};

const styles = StyleSheet.create({
  help: {fontSize: 16, lineHeight: 20},
  tabs: {flexDirection: 'row'},
  tab: {flex: 1},
});

export const MedicationHeader = ({
  currentTab,
  totalMedications,
  showTabBar = false,
  onTabPress,
}: MedicationHeaderProps) => (
  <ListHeader title={t('medication:medication.headerTitle')} helpStyle={styles.help}>
    {showTabBar && (
      <View role="tablist" style={styles.tabs} testID="medication-tab-bar">
        <ListHeaderTab
          title={t('medication:medication.tabBar.requests')}
          active={currentTab === MedicationTabBar.requests}
          handlePress={() => onTabPress(MedicationTabBar.requests)}
          style={styles.tab}
          testID="requests-tab"
        />
        <ListHeaderTab
          title={
            totalMedications
              ? t('medication:medication.tabBar.myItems', {count: totalMedications})
              : t('medication:medication.tabBar.myItemsFallback')
          }
          active={currentTab === MedicationTabBar.myItems}
          handlePress={() => onTabPress(MedicationTabBar.myItems)}
          style={styles.tab}
          testID="medication-tab"
        />
      </View>
    )}
  </ListHeader>
);
