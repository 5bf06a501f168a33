import {getCustomerFullName, type PatientOrder} from '@kelvo/model';
import {type ReactNode, useCallback} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {Bold} from '../../../components/Bold';
import {CloseButton} from '../../../components/CloseButton';
import {FullScreenSpinner} from '../../../components/FullScreenSpinner';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {ProviderTag} from '../../../components/ProviderTag';
import {SafeView} from '../../../components/SafeView';
import {t} from '../../../i18n/i18n';
import {showToast} from '../../../platform/toast';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {formatDateToDayMonthYear} from '../../../state/dates/deliveryDates';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {capitalizeCustomerNames} from '../../../state/user/customerStatus';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {InvoiceCard} from './InvoiceCard';

const styles = StyleSheet.create({
  top: {gap: Sizing.SM, padding: Sizing.MD},
  header: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  title: {flex: 1},
  close: {alignSelf: 'center'},
  facts: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Sizing.MD},
  fact: {flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: Sizing.XS},
  list: {backgroundColor: Colours.BACKGROUND.LIGHT_GREY},
  cards: {gap: Sizing.MD, padding: Sizing.MD},
});

/** The invoices of an order: one for each delivery. */
export function Invoicing({route}: {route: {params: {id: string}}}) {
  const {id} = route.params;
  const {orders} = useStores();
  const {goBack, isFocused} = useAppNavigation();

  const load = useCallback(async () => {
    try {
      return await orders.getDetail(id);
    } catch (error) {
      logFailure('Failed to load the order of the invoices', error);
      if (isFocused()) showToast({type: 'error', text1: t('order:invoicing.failedToLoad')});
      return undefined;
    }
  }, [orders, id, isFocused]);
  const {status, value: order} = useAsync(load);

  const header = (
    <View style={styles.header}>
      <KelvoText role="heading" variation="header1" style={styles.title}>
        {t('order:invoicing.title')}
      </KelvoText>
      <CloseButton label="navigate back" onPress={goBack} style={styles.close} testID="close-invoices" />
    </View>
  );
  if (status === AsyncCallStatus.idle || status === AsyncCallStatus.pending) {
    return (
      <FullScreenSpinner>
        <View style={styles.top}>{header}</View>
      </FullScreenSpinner>
    );
  }
  return (
    <SafeView>
      <View style={styles.top}>
        {header}
        {order && <OrderFacts order={order} />}
      </View>
      {order && (
        <ScrollView style={styles.list} contentContainerStyle={styles.cards} testID="invoice-list">
          {order.deliveryAttempts?.map(({id: attemptId, attemptNumber, placedAt, createdAt}) => {
            const date = placedAt ?? createdAt;
            return (
              <InvoiceCard
                key={`${attemptId}-${attemptNumber}`}
                orderId={id}
                deliveryAttempt={attemptNumber}
                issueDate={date ? formatDateToDayMonthYear({date}) : undefined}
              />
            );
          })}
        </ScrollView>
      )}
    </SafeView>
  );
}

function OrderFacts({order}: {order: PatientOrder}) {
  const {orderNumber, healthcareProviderId, customer, deliveryAttempts} = order;
  const {healthcareProviders} = useStores();
  const loadProviders = useCallback(() => healthcareProviders.getHealthcareProviders(), [healthcareProviders]);
  const provider = useAsync(loadProviders).value?.find(({id}) => id === healthcareProviderId);
  const name = getCustomerFullName(customer ?? {});
  const postcode = deliveryAttempts?.at(0)?.deliveryPostcode;
  return (
    <>
      <KelvoText variation="body2">
        <Bold>{`Order #${orderNumber}`}</Bold>
      </KelvoText>
      <View style={styles.facts}>
        {healthcareProviderId && <ProviderTag name={provider?.patientFacingName ?? provider?.name} />}
        {name && (
          <Fact icon={<Icon name="account-check-outline" color={Colours.SUCCESS_700} />}>
            {capitalizeCustomerNames(name)}
          </Fact>
        )}
        {postcode && <Fact icon={<Icon name="map-marker" color={Colours.ERROR_600} />}>{postcode}</Fact>}
      </View>
    </>
  );
}

const Fact = ({icon, children}: {icon: ReactNode; children: string}) => (
  <View style={styles.fact}>
    {icon}
    <KelvoText variation="label" style={{flexShrink: 1}}>
      {children}
    </KelvoText>
  </View>
);
