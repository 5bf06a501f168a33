import {
  addressToCustomerDeliveryAddress,
  type CancellationReasonOption,
  type CheckoutDeliveryAddresses,
  type CheckoutMetaData,
  type CheckoutOrderSummary,
  type CheckoutPaymentInfo,
  type CheckoutReviewItem,
  type CostSummaryLine,
  CustomerAddressType,
  CustomerType,
  customerDeliveryAddressToAddress,
  exemptionDescription,
  getCustomerDeliveryAddress,
  isCustomerExempt,
  OrderCancellationReasonType,
  OrderCheckoutCategory,
  type OrderCheckoutError,
  type OrderCheckoutState,
  OrderState,
  type OrderSummaryRecord,
  type PatientOrder,
  PromotionDiscountType,
} from '@kelvo/model';
import {addressText} from './addressText';
import {cost, deliveryOptions} from './delivery';
import type {Order, Person, Records} from './records';

const PRESCRIPTION_CHARGE = 990;

/** Parts of the addresses to which a 3-D Secure page leads at its end. */
export const threeDsPaymentInfo = {successUrl: '/payment-approved', failureUrl: '/payment-refused'};

const cancellationReasons: CancellationReasonOption[] = [
  {id: 'not-needed', text: 'I no longer need this medicine', requiresNote: false},
  {id: 'too-slow', text: 'It takes too long', requiresNote: false},
  {id: 'other', text: 'Something else', requiresNote: true},
].map(reason => ({...reason, type: OrderCancellationReasonType.Customer}));

const freeDelivery = (person: Person) =>
  person.promotions.find(
    ({promotionType, consumed}) => promotionType === PromotionDiscountType.FreeNhsPaidDelivery && !consumed,
  );

/** An order with the person who ordered it and the provider who prescribed: what the app reads of it, and its payment. */
export class CustomerOrder {
  private readonly provider;
  readonly deliveryOptions;

  constructor(
    private readonly order: Order,
    private readonly person: Person,
    records: Records,
  ) {
    this.provider = records.providers.find(({id}) => id === order.providerId) ?? records.providers[0];
    this.deliveryOptions = deliveryOptions(
      order.address,
      !this.provider.isPrivateProvider && Boolean(freeDelivery(person)),
    );
  }

  private get patient() {
    const {givenNames = '', familyNames = ''} = this.order.patient ?? this.person.customer ?? {};
    return {givenNames, familyNames};
  }

  private get isExempt() {
    return !this.provider.isPrivateProvider && isCustomerExempt(this.person.customer ?? {});
  }

  private get itemCost() {
    if (this.isExempt) return 0;
    return this.order.items.reduce((sum, {price = PRESCRIPTION_CHARGE}) => sum + price, 0);
  }

  private get selectedOption() {
    const {deliveryOptionId} = this.order;
    return this.deliveryOptions.find(({id}) => id === deliveryOptionId);
  }

  private get costSummary(): CostSummaryLine[] {
    const delivery = this.selectedOption;
    return [
      {category: OrderCheckoutCategory.Item, primaryText: this.itemsText, cost: cost(this.itemCost)},
      ...(delivery
        ? [{category: 'delivery', primaryText: delivery.name, cost: delivery.cost.baseCost ?? cost(0)}]
        : []),
    ];
  }

  private get itemsText() {
    const {length} = this.order.items;
    return `${length} ${length === 1 ? 'item' : 'items'}`;
  }

  private get totalCost() {
    return this.costSummary.reduce((sum, line) => sum + line.cost.amount, 0);
  }

  get summaryRecord(): OrderSummaryRecord {
    const {id, state, createdAt, stateLastChangedAt, providerId, items, repeatRequestId, attempts} = this.order;
    const attempt = attempts.at(-1);
    const {givenNames, familyNames} = this.patient;
    return {
      id,
      state,
      createdAt,
      stateLastChangedAt,
      deliveryCategory: attempt?.type,
      parsedTimeslot: attempt?.realtimeEstimatedDeliveryTimes,
      estimatedDeliveryDates: attempt?.postalEstimatedDeliveryDates,
      items,
      healthcareProviderId: providerId,
      healthcareProviderName: this.provider.name,
      realtimeContactlessCode: attempt?.contactlessCode,
      repeatRequestId,
      customerGivenNames: givenNames,
      customerFamilyNames: familyNames,
    };
  }

  get detail(): PatientOrder {
    const {id, number, state, providerId, createdAt, address, attempts} = this.order;
    return {
      id,
      orderNumber: number,
      state,
      customer: this.patient,
      healthcareProviderId: providerId,
      deliveryAttempts: attempts.map(({deliveryAttemptNumber}) => ({
        id: `${id}-${deliveryAttemptNumber}`,
        attemptNumber: deliveryAttemptNumber,
        placedAt: createdAt,
        createdAt,
        deliveryPostcode: address?.postcode,
      })),
      cancellationReasonOptions: cancellationReasons,
    };
  }

  checkoutState(errors: OrderCheckoutError[] = []): OrderCheckoutState {
    const {order, person, provider} = this;
    const {customer} = person;
    const lastUsed = customer && getCustomerDeliveryAddress(customer, CustomerAddressType.LastUsed);
    const home = customer && getCustomerDeliveryAddress(customer, CustomerAddressType.Default);
    const courierDays = this.deliveryOptions.flatMap(({deliveryDays = []}) => deliveryDays);
    return {
      data: {
        id: order.id,
        number: order.number,
        state: order.state,
        hash: String(order.version),
        items: order.items.map(({id, description, quantity, unit, price = PRESCRIPTION_CHARGE}) => ({
          id,
          description,
          itemQuantityText: `${quantity} ${unit}`,
          cost: cost(this.isExempt ? 0 : price),
        })),
        prescriber: {id: provider.id, name: provider.name},
        repeatRequestId: order.repeatRequestId,
        isGuest: customer?.customerType === CustomerType.GuestUser,
        isExpressCheckoutEligible: !provider.isPrivateProvider,
        savedCards: person.cards,
        summary: this.costSummary,
        totalCost: cost(this.totalCost),
        paidWith: order.paidWith,
        selectedAddress: order.address,
        selectedDeliveryOptionId: order.deliveryOptionId,
        selectedTimeslotId: order.timeslotId,
        selectedDeliveryInstructions: order.deliveryInstructions,
        deliveryOptions: this.deliveryOptions.map(
          ({id, name, category, cost: {baseCost}, estimatedDeliveryDates, deliveryDays}) => ({
            id,
            name,
            category,
            cost: baseCost ?? cost(0),
            estimatedDeliveryDates,
            deliveryDays,
          }),
        ),
        categorisedDeliveryDays: {
          sameDayDeliveryOption: courierDays.find(({name}) => name === 'Today'),
          preferredDayDeliveryOptions: courierDays.filter(({name}) => name !== 'Today'),
        },
        deliveryAttempts: order.attempts,
      },
      meta: {
        customer: {fullName: customer?.fullName ?? '', autoOrderingStatus: customer?.autoOrderingStatus},
        deliveryAddresses: customer?.deliveryAddresses ?? [],
        suggestedAddresses: {
          homeAddress: home && customerDeliveryAddressToAddress(home),
          lastUsed: lastUsed && customerDeliveryAddressToAddress(lastUsed),
        },
        cancellationReasonOptions: cancellationReasons,
        pharmacyTel: provider.configuration?.support.pharmacyTel,
        requireTermsAndConditionsAgreed: provider.isPrivateProvider,
        termsAndConditionsUrl: provider.configuration?.support.termsAndConditionsLink,
        showMarketingPreferenceOptIn: provider.isPrivateProvider,
        threeDsPaymentInfo,
      },
      errors,
    };
  }

  get reviewItems(): CheckoutReviewItem[] {
    return this.order.items.map(({price, ...item}) => ({...item, costToCustomer: price}));
  }

  get metaData(): CheckoutMetaData {
    const {id, name, patientFacingName, isPrivateProvider, configuration} = this.provider;
    return {
      healthcareProvider: {id, name, patientFacingName, isPrivateProvider, configuration},
      isTermsAndConditionsAgreementRequired: isPrivateProvider,
      hcpTermsAndConditionsUrl: configuration?.support.termsAndConditionsLink,
      shouldShowMarketingPreference: isPrivateProvider,
      payment: {preferredPaymentProcessorKey: 'pk_local'},
      threeDsPaymentInfo,
    };
  }

  get checkoutSummary(): CheckoutOrderSummary {
    const {address} = this.order;
    const exemption = this.person.customer?.exemptionCode;
    return {
      items: this.itemsText,
      itemCost: this.itemCost,
      totalCost: this.totalCost,
      costSummary: this.costSummary,
      exemption: exemption ? exemptionDescription[exemption] : undefined,
      healthcareProviderId: this.provider.id,
      address: address && {formattedAddress: addressText(address)},
      deliveryMethod: this.selectedOption?.name,
    };
  }

  get deliveryAddresses(): CheckoutDeliveryAddresses {
    const {address} = this.order;
    const addresses = this.person.customer?.deliveryAddresses ?? [];
    const saved = addresses.find(
      ({addressLine1, addressPostcode}) => addressLine1 === address?.line1 && addressPostcode === address?.postcode,
    );
    return {addresses, selectedAddress: saved ?? (address && addressToCustomerDeliveryAddress(address))};
  }

  /** The patient has paid: the pharmacy takes the order on and books its delivery. */
  place(payment?: CheckoutPaymentInfo): void {
    const {order, person, deliveryOptions} = this;
    const card = person.cards.cards.find(({id}) => id === payment?.token);
    const option = this.selectedOption ?? deliveryOptions[deliveryOptions.length - 1];
    const slot = option.deliveryDays?.flatMap(({timeslots}) => timeslots).find(({id}) => id === order.timeslotId);
    const promotion = option.cost.isPromotionApplied && freeDelivery(person);
    if (promotion) promotion.numberOfUses += 1;
    order.attempts.push({
      deliveryAttemptNumber: order.attempts.length + 1,
      type: option.category,
      methodText: option.name,
      cost: option.cost.baseCost?.amount,
      address: order.address && addressText(order.address),
      addressObject: order.address,
      realtimeEstimatedDeliveryTimes: slot && {start: slot.earliestDate, end: slot.latestDate},
      postalEstimatedDeliveryDates: option.estimatedDeliveryDates,
      info: [],
    });
    order.paidWith = card && {cardScheme: card.scheme, lastFourDigits: card.last4};
    order.state = OrderState.Ordered;
    order.stateLastChangedAt = new Date().toISOString();
    order.version += 1;
  }
}
