import {
  type Address,
  addressToCustomerDeliveryAddress,
  addressToDeliveryAddress,
  type CancellationReasonOption,
  type CheckoutDeliveryAddresses,
  type CheckoutDeliveryOption,
  type CheckoutMetaData,
  type CheckoutOrderSummary,
  type CheckoutPaymentInfo,
  type CheckoutReviewItem,
  type CostSummaryLine,
  CustomerAddressType,
  CustomerType,
  customerDeliveryAddressToAddress,
  DeliveryCategory,
  exemptionDescription,
  findFreeDeliveries,
  getCustomerDeliveryAddress,
  isCustomerExempt,
  isOrderInCheckout,
  OrderCancellationReasonType,
  OrderCheckoutCategory,
  type OrderCheckoutError,
  type OrderCheckoutState,
  OrderState,
  type OrderSummaryRecord,
  type PatientOrder,
  type StoredCard,
} from '@kelvo/model';
import {addressText} from './addressText';
import {categoriseDays, cost, type DeliveryOffer, offerDeliveries, toCheckoutOptions} from './delivery';
import {newCard} from './payments';
import type {Order, OrderItem, Person, Records} from './records';

const PRESCRIPTION_CHARGE = 990;

/** Parts of the addresses to which a 3-D Secure page leads at its end. */
export const threeDsPaymentInfo = {successUrl: '/payment-approved', failureUrl: '/payment-refused'};

const cancellationReasons: CancellationReasonOption[] = [
  {id: 'not-needed', text: 'I no longer need this medicine', requiresNote: false},
  {id: 'too-slow', text: 'It takes too long', requiresNote: false},
  {id: 'other', text: 'Something else', requiresNote: true},
].map(reason => ({...reason, type: OrderCancellationReasonType.Customer}));

/** By which the older checkout tells addresses apart. */
const withHash = (address: Address) => ({...address, hash: addressText(address)});

/** An order with the person who ordered it and the provider who prescribed: what the app reads of it, and its payment. */
export class CustomerOrder {
  private readonly provider;

  constructor(
    private readonly order: Order,
    private readonly person: Person,
    private readonly records: Records,
  ) {
    const {providers} = records;
    this.provider = providers.find(({id}) => id === order.providerId) ?? providers[0];
  }

  private get patient() {
    const {givenNames = '', familyNames = ''} = this.order.patient ?? this.person.customer ?? {};
    return {givenNames, familyNames};
  }

  private get isExempt() {
    return !this.provider.isPrivateProvider && isCustomerExempt(this.person.customer ?? {});
  }

  private priceOf({price = PRESCRIPTION_CHARGE}: OrderItem) {
    return this.isExempt ? 0 : price;
  }

  /** How it can be delivered. */
  offers(): Promise<DeliveryOffer[]> {
    const isFree = !this.provider.isPrivateProvider && Boolean(findFreeDeliveries(this.person.promotions));
    return offerDeliveries(this.order, this.provider, this.records, isFree);
  }

  /** What was paid for, or what is chosen so far. */
  private findDelivery(offers: DeliveryOffer[]) {
    const {state, attempts, deliveryOptionId} = this.order;
    const attempt = isOrderInCheckout(state) ? undefined : attempts.at(-1);
    return attempt
      ? {name: attempt.methodText ?? '', cost: cost(attempt.cost ?? 0)}
      : offers.find(({id}) => id === deliveryOptionId);
  }

  private costs(offers: DeliveryOffer[]) {
    const {items, state} = this.order;
    const delivery = this.findDelivery(offers);
    // Of an order that comes back only the new delivery is to be paid.
    const isPaid = state === OrderState.ReadyToRedeliver;
    const itemCost = isPaid ? 0 : items.reduce((sum, item) => sum + this.priceOf(item), 0);
    const itemsText = `${items.length} ${items.length === 1 ? 'item' : 'items'}`;
    const summary: CostSummaryLine[] = isPaid
      ? []
      : [{category: OrderCheckoutCategory.Item, primaryText: itemsText, cost: cost(itemCost)}];
    if (delivery) summary.push({category: 'delivery', primaryText: delivery.name, cost: delivery.cost});
    return {delivery, itemCost, itemsText, summary, total: itemCost + (delivery?.cost.amount ?? 0)};
  }

  /** By which the older checkout names what the patient has seen of the order, its price included. */
  hash = (offers: DeliveryOffer[]) => `${this.order.version}-${this.costs(offers).total}`;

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

  /** Where the order goes, as one more of the patient's addresses. */
  private get ownAddress() {
    const {id, address} = this.order;
    if (!address) return [];
    const details = addressToDeliveryAddress(address, CustomerAddressType.Checkout);
    return [{...details, id: `${id}-address`, customerId: this.person.id}];
  }

  async checkoutState(errors: OrderCheckoutError[] = []): Promise<OrderCheckoutState> {
    const {order, person, provider} = this;
    const {givenNames, familyNames} = this.patient;
    const {customer = {id: person.id}} = person;
    const offers = await this.offers();
    const {summary, total} = this.costs(offers);
    const {today, later} = categoriseDays(offers);
    const suggest = (addressType: CustomerAddressType) => {
      const saved = getCustomerDeliveryAddress(customer, addressType);
      return saved && withHash(customerDeliveryAddressToAddress(saved));
    };
    return {
      data: {
        id: order.id,
        number: order.number,
        state: order.state,
        hash: this.hash(offers),
        items: order.items.map(item => ({
          id: item.id,
          description: item.description,
          itemQuantityText: `${item.quantity} ${item.unit}`,
          cost: cost(this.priceOf(item)),
          onHoldDetails: item.onHoldDetails,
        })),
        prescriber: {id: provider.id, name: provider.name},
        repeatRequestId: order.repeatRequestId,
        isGuest: customer.customerType === CustomerType.GuestUser,
        isExpressCheckoutEligible: !provider.isPrivateProvider,
        savedCards: person.cards,
        summary,
        totalCost: cost(total),
        paidWith: order.paidWith,
        selectedAddress: order.address && withHash(order.address),
        selectedDeliveryOptionId: order.deliveryOptionId,
        selectedTimeslotId: order.timeslotId,
        selectedDeliveryInstructions: order.deliveryInstructions,
        deliveryOptions: offers,
        categorisedDeliveryDays: {sameDayDeliveryOption: today, preferredDayDeliveryOptions: later},
        deliveryAttempts: order.attempts,
      },
      meta: {
        customer: {fullName: `${givenNames} ${familyNames}`, autoOrderingStatus: customer.autoOrderingStatus},
        deliveryAddresses: [...(customer.deliveryAddresses ?? []), ...this.ownAddress],
        suggestedAddresses: {
          homeAddress: suggest(CustomerAddressType.Default),
          lastUsed: suggest(CustomerAddressType.LastUsed),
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
    return this.order.items.map(({price, ...item}) => ({
      ...item,
      isControlled: Boolean(item.cdType),
      costToCustomer: price,
    }));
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

  async checkoutSummary(): Promise<CheckoutOrderSummary> {
    const {address} = this.order;
    const {delivery, itemsText, itemCost, total, summary} = this.costs(await this.offers());
    const exemption = this.person.customer?.exemptionCode;
    return {
      items: itemsText,
      itemCost,
      totalCost: total,
      costSummary: summary,
      exemption: exemption ? exemptionDescription[exemption] : undefined,
      healthcareProviderId: this.provider.id,
      address: address && {formattedAddress: addressText(address)},
      deliveryMethod: delivery?.name,
    };
  }

  async deliveryOptions(): Promise<CheckoutDeliveryOption[]> {
    return toCheckoutOptions(await this.offers());
  }

  get deliveryAddresses(): CheckoutDeliveryAddresses {
    const {address} = this.order;
    const addresses = this.person.customer?.deliveryAddresses ?? [];
    const saved = addresses.find(
      ({addressLine1, addressPostcode}) => addressLine1 === address?.line1 && addressPostcode === address?.postcode,
    );
    return {addresses, selectedAddress: saved ?? (address ? addressToCustomerDeliveryAddress(address) : null)};
  }

  /** A saved card, or a new one that is kept if the patient wants that. */
  private cardOf({token, saveCardDetails}: CheckoutPaymentInfo): StoredCard {
    const {cards} = this.person.cards;
    const saved = cards.find(({id}) => id === token);
    if (saved) return saved;
    const card = newCard(token);
    if (saveCardDetails) cards.push(card);
    return card;
  }

  /** The patient has paid: the pharmacy takes the order on and books its delivery, by post if none was chosen. */
  async place(payment = this.order.challengedPayment): Promise<void> {
    const {order, person} = this;
    // Before the pharmacy looks for the delivery, so that nobody pays twice.
    order.state = OrderState.Ordered;
    order.stateLastChangedAt = new Date().toISOString();
    order.version += 1;
    order.challengedPayment = undefined;
    const card = payment && this.cardOf(payment);
    order.paidWith = card && {
      cardScheme: card.scheme,
      lastFourDigits: card.last4,
      walletType: payment.walletType,
    };

    const offers = await this.offers();
    const offer =
      offers.find(({id}) => id === order.deliveryOptionId) ??
      offers.find(({category}) => category === DeliveryCategory.Postal);
    const slot = offer?.deliveryDays?.flatMap(({timeslots}) => timeslots).find(({id}) => id === order.timeslotId);
    const promotion = offer?.previousCost && findFreeDeliveries(person.promotions);
    if (promotion) promotion.numberOfUses += 1;
    order.attempts.push({
      deliveryAttemptNumber: order.attempts.length + 1,
      type: offer?.category ?? DeliveryCategory.Postal,
      methodText: offer?.name,
      isExpress: offer?.isExpress,
      cost: offer?.cost.amount,
      address: order.address && addressText(order.address),
      addressObject: order.address,
      realtimeEstimatedDeliveryTimes: slot && {start: slot.earliestDate, end: slot.latestDate},
      postalEstimatedDeliveryDates: offer?.estimatedDeliveryDates,
      info: [],
    });
  }
}
