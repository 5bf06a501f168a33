/*
 * Shows in a sheet what the order holds and costs so far, above a FooterBar of its own. The rows
 * and the costs read the order queries themselves instead of taking props, so they follow the same
 * data as the footer. Continuing takes a detour: the press sets a flag and closes the sheet, and
 * the parent's onContinue runs only when the sheet reports that it has closed.
 */
import {KnownHealthcareProviderId} from '@kelvo/model';
import {type ReactNode, useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {Sheet} from '../../components/Sheet';
import {t} from '../../i18n/i18n';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType, CheckoutV3Step} from '../../state/checkoutV3/checkoutV3Reducer';
import {useOrderCheckoutMetaData, useOrderSummary} from '../../state/queries/checkoutQueries';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {costText} from './costText';
import {FooterBar} from './FooterBar';
import {itemsOfProvider} from './itemsOfProvider';
import {ProviderBadge} from './ProviderBadge';
import {useLinkedPatient} from './useLinkedPatient';

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  scrolls: {flexGrow: 0, flexShrink: 1},
  body: {padding: Sizing.MD, gap: 12},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colours.NAVY_50,
  },
  words: {flex: 1},
  cost: {flexDirection: 'row', justifyContent: 'space-between', gap: Sizing.MD},
});

/** What the footer's running cost is made of. */
export function OrderSummaryOverlay({onContinue}: {onContinue(): Promise<void> | void}) {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {activeStep, isOrderSummaryOverlayVisible} = checkoutState;
  // A ref and not state, because nothing drawn depends on it, and goOnceClosed reads the current
  // value whichever render its callback comes from.
  const goesOn = useRef(false);

  // Also serves as the footer's summary press, so the same spot that opens the overlay from the
  // step's own footer closes it here.
  const close = () => dispatchCheckout({type: CheckoutV3ReducerActionType.toggleOrderSummaryOverlayVisibility});

  // The next step may open a sheet, and an iPhone shows one at a time.
  function goOnceClosed() {
    // A close by swipe, or by the summary press, leaves the flag false, and then nothing follows.
    if (!goesOn.current) return;
    // Reset before going on; otherwise the next plain close would continue the checkout too.
    goesOn.current = false;
    void onContinue();
  }

  return (
    <Sheet
      isVisible={isOrderSummaryOverlayVisible}
      onClose={close}
      onClosed={goOnceClosed}
      style={styles.sheet}
      testID="order-summary-overlay"
    >
      <ScrollView style={styles.scrolls} contentContainerStyle={styles.body}>
        <KelvoText role="heading" variation="T2">
          {t('checkout:orderSummaryOverlay.orderDetails')}
        </KelvoText>
        <Choices />
        <Costs isLastStep={activeStep === CheckoutV3Step.Pay} />
      </ScrollView>
      <FooterBar
        onContinue={() => {
          // Set before close, so that the flag already stands when the sheet reports that it has
          // closed.
          goesOn.current = true;
          close();
        }}
        onOrderSummaryPress={close}
      />
    </Sheet>
  );
}

function Choices() {
  const {activeStep, selectedAddress, shouldDisplayDeliveryOptions} = useCheckoutCtx().checkoutState;
  // The empty object leaves these fields undefined while the summary loads, and each row below
  // then leaves itself out.
  const {exemption, healthcareProviderId, items, address} = useOrderSummary().data ?? {};
  const provider = useOrderCheckoutMetaData().data?.healthcareProvider;
  const linkedPatient = useLinkedPatient();

  const isExempt = exemption && healthcareProviderId === KnownHealthcareProviderId.NHS;
  // An exemption is shown only for an NHS order. Otherwise the linked patient is shown if the
  // metadata names Didozer, and for other providers there is no row. An exemption on a Didozer
  // order, for example, gives way to the linked patient.
  const patient = isExempt ? exemption : provider?.id === KnownHealthcareProviderId.Didozer && linkedPatient;
  // Relies on the order of the values in CheckoutV3Step: reordering them would change which rows
  // are ticked.
  const isReviewed = activeStep > CheckoutV3Step.ReviewOrder;
  // The summary may hold an address before the patient has got as far as choosing one. Until all
  // three conditions hold, the row keeps its pill icon and shows general words instead of that
  // address.
  const hasAddress = isReviewed && Boolean(selectedAddress) && shouldDisplayDeliveryOptions;
  return (
    <>
      {patient && (
        <Choice isMade>
          <KelvoText variation="B2">{patient}</KelvoText>
        </Choice>
      )}
      {items && (
        <Choice isMade={isReviewed} badge={healthcareProviderId && <ProviderBadge provider={healthcareProviderId} />}>
          <KelvoText variation="B2">{items}</KelvoText>
        </Choice>
      )}
      {address?.formattedAddress && (
        <Choice isMade={hasAddress}>
          {hasAddress && address.nickname && <KelvoText variation="T2">{address.nickname}</KelvoText>}
          <KelvoText variation="B2">{hasAddress ? address.formattedAddress : 'Delivery address'}</KelvoText>
        </Choice>
      )}
    </>
  );
}

const Choice = ({isMade, badge, children}: {isMade: boolean; badge?: ReactNode; children: ReactNode}) => (
  <View style={styles.row}>
    {isMade ? (
      <Icon name="check-circle" size={20} color={Colours.SUCCESS_800} />
    ) : (
      <Icon name="pill" size={20} color={Colours.GREY} />
    )}
    <View style={styles.words}>{children}</View>
    {badge}
  </View>
);

/**
 * The lines of costSummary aren't listed here; its presence only decides whether the item and
 * delivery rows show. The total row is drawn in either case, but it gives a figure only at the
 * last step, even if totalCost is known earlier.
 */
function Costs({isLastStep}: {isLastStep: boolean}) {
  const {costSummary, items = '', itemCost, totalCost} = useOrderSummary().data ?? {};
  const provider = useOrderCheckoutMetaData().data?.healthcareProvider;
  // Stands in for a cost that isn't final here: the delivery at every step, and the total before
  // the Pay step.
  const unknown = t('checkout:orderSummaryOverlay.placeholder');
  // The item cost is compared with undefined rather than tested for truth, so a cost of 0 still
  // gets its row.
  return (
    <>
      {costSummary && (
        <>
          <KelvoText variation="T2">{t('checkout:orderSummaryOverlay.orderTotal')}</KelvoText>
          {itemCost !== undefined && <Cost title={itemsOfProvider(items, provider)} cost={costText(itemCost)} />}
          <Cost title={t('checkout:orderSummaryOverlay.delivery')} cost={unknown} />
        </>
      )}
      <Cost
        variation="T2"
        title={t('checkout:orderSummaryOverlay.total')}
        cost={isLastStep ? costText(totalCost) : unknown}
      />
    </>
  );
}

/**
 * The title takes the spare width and wraps when it is long, which keeps the cost at the right
 * edge.
 */
const Cost = ({title, cost, variation = 'B1'}: {title: string; cost: string; variation?: 'B1' | 'T2'}) => (
  <View style={styles.cost}>
    <KelvoText variation={variation} style={styles.words}>
      {title}
    </KelvoText>
    <KelvoText variation={variation}>{cost}</KelvoText>
  </View>
);
