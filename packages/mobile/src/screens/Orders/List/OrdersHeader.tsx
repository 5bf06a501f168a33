import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {OrderTypes} from '../../../state/orders/orderFilters';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  header: {borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: Sizing.MD},
  help: {flexDirection: 'row', alignItems: 'center', gap: Sizing.XS},
  helpText: {fontWeight: 'bold'},
  bar: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: Sizing.MD},
  tabs: {flex: 1, flexDirection: 'row', gap: Sizing.LG},
  tab: {paddingVertical: Sizing.SM, borderBottomWidth: 2, borderBottomColor: 'transparent'},
  activeTab: {borderBottomColor: Colours.TEAL_800},
});

/** The head of the first tab. Without a bar beneath it there is nothing to choose from. */
export function OrdersHeader({headerBar}: {headerBar?: ReactNode}) {
  const {navigate} = useAppNavigation();
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <KelvoText role="heading" variation="header2">
          {t('order:orders.header.title')}
        </KelvoText>
        <Pressable
          role="button"
          hitSlop={15}
          onPress={() => navigate('More', {screen: 'Support'})}
          style={styles.help}
          testID="orders-header-help"
        >
          <Icon name="help-circle-outline" size={20} color={Colours.TEAL_800} />
          <KelvoText variation="label" color={Colours.TEAL_800} style={styles.helpText}>
            Help
          </KelvoText>
        </Pressable>
      </View>
      {headerBar}
    </View>
  );
}

type OrdersHeaderBarProps = {
  currentTab: OrderTypes;
  showOrderFilter: boolean;
  onTabPress: (tab: OrderTypes) => void;
  onFilterPress: () => void;
};

export const OrdersHeaderBar = ({currentTab, showOrderFilter, onTabPress, onFilterPress}: OrdersHeaderBarProps) => (
  <View style={styles.bar} testID="orders-header-bar">
    <View role="tablist" style={styles.tabs}>
      {Object.values(OrderTypes).map(tab => (
        <OrdersHeaderTab
          key={tab}
          active={currentTab === tab}
          title={t(`order:orders.header.tabs.${tab}`)}
          handlePress={() => onTabPress(tab)}
          testID={`orders-header-tab-${tab}`}
        />
      ))}
    </View>
    {currentTab === OrderTypes.past && showOrderFilter && (
      <Pressable
        role="button"
        aria-label="filter orders"
        hitSlop={15}
        onPress={onFilterPress}
        testID="orders-filter-icon"
      >
        <Icon set="awesome" name="sliders-h" size={20} color={Colours.TEAL_900} />
      </Pressable>
    )}
  </View>
);

type OrdersHeaderTabProps = {active: boolean; title: string; handlePress: () => void; testID?: string};

export const OrdersHeaderTab = ({active, title, handlePress, testID}: OrdersHeaderTabProps) => (
  <Pressable
    role="tab"
    aria-selected={active}
    onPress={handlePress}
    style={[styles.tab, active && styles.activeTab]}
    testID={testID}
  >
    <KelvoText variation="title1" color={active ? Colours.TEAL_800 : Colours.NAVY_300}>
      {title}
    </KelvoText>
  </Pressable>
);
