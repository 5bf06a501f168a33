import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {ListHeader, ListHeaderTab} from '../../../components/ListHeader';
import {t} from '../../../i18n/i18n';
import {OrderTypes} from '../../../state/orders/orderFilters';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: Sizing.MD},
  tabs: {flex: 1, flexDirection: 'row', gap: Sizing.LG},
});

/** The head of the first tab. Without a bar beneath it there is nothing to choose from. */
export const OrdersHeader = ({headerBar}: {headerBar?: ReactNode}) => (
  <ListHeader title={t('order:orders.header.title')}>{headerBar}</ListHeader>
);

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
        <ListHeaderTab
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
