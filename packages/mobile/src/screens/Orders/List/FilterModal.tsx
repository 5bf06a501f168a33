import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {aboveNext, type DropdownItem, FilterDropdown} from '../../../components/FilterDropdown';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {SheetHeader} from '../../../components/SheetHeader';
import {t} from '../../../i18n/i18n';
import {
  OrderDateFilter,
  type OrderFilters,
  OrderPrescriberFilters,
  OrderStatusFilter,
} from '../../../state/orders/orderFilters';
import {Colours} from '../../../theme/colours';
import {useTextScaling} from '../../../theme/designTextStyles';
import {Sizing} from '../../../theme/sizing';
import {OrderStatusForm} from './OrderStatusForm';

export const noFilters: OrderFilters = {
  date: OrderDateFilter.all,
  prescriber: OrderPrescriberFilters.all,
  status: OrderStatusFilter.all,
};

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  header: {borderBottomWidth: 0},
  title: {fontWeight: 'bold'},
  body: {padding: Sizing.MD, gap: Sizing.LG},
  scroll: {borderTopWidth: 0.5, borderTopColor: Colours.GREY_4},
  label: {marginBottom: Sizing.SM},
  actions: {flexDirection: 'row', gap: Sizing.SM, padding: Sizing.MD},
  action: {flex: 1},
  reset: {flex: 1, borderWidth: 0},
});

const periods = () =>
  (
    [
      [OrderDateFilter.all, 'all'],
      [OrderDateFilter.last7Days, 'sevenDays'],
      [OrderDateFilter.last30Days, 'thirtyDays'],
      [OrderDateFilter.last3Months, 'threeMonths'],
      [OrderDateFilter.last6Months, 'sixMonths'],
    ] as const
  ).map(([value, text]) => ({
    value,
    label: t(`order:orders.filterModal.fields.date.options.${text}`),
    itemKey: `date-field-${value === OrderDateFilter.all ? 'all' : value.toLowerCase().replaceAll('_', '-')}`,
  }));

function Field({label, zIndex, children}: {label: string; zIndex?: number; children: ReactNode}) {
  const {getScaledStyles} = useTextScaling();
  return (
    <View style={aboveNext(zIndex)}>
      <KelvoText variation="label" color={Colours.GREY} style={[styles.label, getScaledStyles(12, 1.4)]}>
        {label}
      </KelvoText>
      {children}
    </View>
  );
}

type FilterFormProps = {
  currentFilters: OrderFilters;
  providers: DropdownItem[];
  handleFilter: (filters: OrderFilters) => void;
};

/** Keeps what is chosen for as long as the sheet is open. */
function FilterForm({currentFilters, providers, handleFilter}: FilterFormProps) {
  const [filters, setFilters] = useState(currentFilters);
  const [openList, setOpenList] = useState<'date' | 'prescriber'>();
  const {getScaledStyles} = useTextScaling();
  const change = (choice: Partial<OrderFilters>) => setFilters(held => ({...held, ...choice}));
  const list = (name: 'date' | 'prescriber') => ({
    open: openList === name,
    setOpen: (isOpen: boolean) => setOpenList(isOpen ? name : undefined),
  });

  const prescriberLabel = t('order:orders.filterModal.fields.doctorOrPrescriber.label');
  const everybody = {
    value: OrderPrescriberFilters.all,
    label: t('order:orders.filterModal.fields.doctorOrPrescriber.options.all'),
    itemKey: 'prescriber-field-all',
  };
  return (
    <>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
        <Field label="Date" zIndex={3000}>
          <FilterDropdown
            {...list('date')}
            label="Date"
            currentValue={filters.date}
            onValueChange={date => change({date})}
            items={periods()}
            zIndexValues={{zIndex: 3000, zIndexInverse: 1000}}
            testID="date-picker-dropdown"
          />
        </Field>
        <Field label={prescriberLabel} zIndex={2000}>
          <FilterDropdown
            {...list('prescriber')}
            label={prescriberLabel}
            currentValue={filters.prescriber}
            onValueChange={prescriber => change({prescriber})}
            items={[everybody, ...providers]}
            zIndexValues={{zIndex: 2000, zIndexInverse: 2000}}
            testID="prescriber-picker-dropdown"
          />
        </Field>
        <Field label={t('order:orders.filterModal.fields.status.label')}>
          <OrderStatusForm currentStatus={filters.status} handleSelect={status => change({status})} />
        </Field>
      </ScrollView>
      <View style={styles.actions}>
        <Button.Secondary
          title={t('order:orders.filterModal.bottomActions.reset')}
          titleStyle={getScaledStyles(16)}
          onPress={() => setFilters(noFilters)}
          containerStyle={styles.reset}
          testID="orders-filter-reset"
        />
        <Button.Primary
          title={t('order:orders.filterModal.bottomActions.apply')}
          titleStyle={getScaledStyles(16)}
          onPress={() => handleFilter(filters)}
          containerStyle={styles.action}
          testID="orders-filter-apply"
        />
      </View>
    </>
  );
}

type FilterModalProps = FilterFormProps & {isOpen: boolean; handleClose: () => void};

/** Narrows the past orders. What wasn't applied is dropped when it closes. */
export function FilterModal({isOpen, handleClose, ...form}: FilterModalProps) {
  const {getScaledStyles} = useTextScaling();
  return (
    <Sheet isTall isVisible={isOpen} onClose={handleClose} style={styles.sheet} testID="orders-filter-modal">
      <SheetHeader
        title={t('order:orders.filterModal.header.title')}
        titleStyle={[styles.title, getScaledStyles(14, 2)]}
        onClose={handleClose}
        closeTestID="orders-filter-modal-close"
        style={styles.header}
      />
      <FilterForm {...form} />
    </Sheet>
  );
}
