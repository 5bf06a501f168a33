import {CDType, KnownHealthcareProviderId, OrderState, validateDeliveryOption} from '@kelvo/model';
import {isTimeslotBookable, offerDeliveries, toCheckoutOptions} from './delivery';
import type {OrderItem} from './records';
import {seed} from './seed';
import {item, order} from './seed/builders';

const records = seed();

interface Case {
  items?: OrderItem[];
  providerId?: string;
  hasFreeDelivery?: boolean;
}

async function offer(now: string, postcode: string, {hasFreeDelivery = false, ...special}: Case = {}) {
  jest.useFakeTimers({now: new Date(now)});
  const address = {line1: '1 High Street', postTown: 'TOWN', postcode};
  const given = order('patient', OrderState.ReadyToOrder, {address, ...special});
  const [provider] = records.providers.filter(({id}) => id === given.providerId);
  return toCheckoutOptions(await offerDeliveries(given, provider, records, hasFreeDelivery));
}

afterEach(() => jest.useRealTimers());

// 2 March 2027 is a Tuesday; on 26 March it is Good Friday.
test.each<[string, Parameters<typeof offer>, string[]]>([
  [
    'in London on a morning',
    ['2027-03-02T09:00Z', 'EC1R 4RN'],
    [
      'nhs-london-gophr, Same day delivery, £6.95: Today',
      'nhs-london-packfleet, Preferred day delivery, £6.95: Tomorrow; Thursday, 4th March; Friday, 5th March; Saturday, 6th March',
      'nhs-london-tracked-48, Standard delivery, FREE: Thu 4 Mar; Fri 5 Mar',
      'nhs-london-next-day, Express delivery, £5.95: Wed 3 Mar; Thu 4 Mar',
    ],
  ],
  [
    'in Birmingham in the evening, with free deliveries left',
    ['2027-03-02T18:00Z', 'b1 1aa', {hasFreeDelivery: true}],
    [
      'nhs-birmingham-gophr, Preferred day delivery, FREE: Tomorrow; Thursday, 4th March; Friday, 5th March; Saturday, 6th March; Sunday, 7th March',
      'nhs-birmingham-tracked-48, Standard delivery, FREE: Fri 5 Mar; Mon 8 Mar',
      'nhs-birmingham-next-day, Express delivery, FREE: Thu 4 Mar; Fri 5 Mar',
    ],
  ],
  [
    'in London at Easter',
    ['2027-03-26T10:00Z', 'EC1R 4RN'],
    [
      'nhs-london-gophr, Preferred day delivery, £6.95: Tomorrow; Sunday, 28th March; Tuesday, 30th March; Wednesday, 31st March',
      'nhs-london-tracked-48, Standard delivery, FREE: Thu 1 Apr; Fri 2 Apr',
      'nhs-london-next-day, Express delivery, £5.95: Wed 31 Mar; Thu 1 Apr',
    ],
  ],
  [
    'in the Highlands, for a clinic that delivers as its parent does',
    ['2027-03-02T09:00Z', 'IV1 1AA', {providerId: KnownHealthcareProviderId.DodiV21}],
    [
      'kelvoclinic-london-tracked-48, Standard delivery, FREE: Thu 4 Mar; Fri 5 Mar',
      'kelvoclinic-london-tracked-24, Express delivery, £5.95: Wed 3 Mar; Thu 4 Mar',
    ],
  ],
  [
    'for a medicine from the fridge',
    ['2027-03-02T09:00Z', 'M1 3HE', {items: [item('insulin')]}],
    ['nhs-london-next-day, Standard delivery, FREE: Wed 3 Mar; Thu 4 Mar'],
  ],
  [
    'for a drug that nobody may carry',
    ['2027-03-02T09:00Z', 'EC1R 4RN', {items: [item('pregabalin', {cdType: CDType.One})]}],
    [],
  ],
])('the deliveries %s', async (_where, request, expected) => {
  const options = await offer(...request);
  const described = options.map(({id, name, cost, deliveryDays, estimatedDeliveryDates: dates}) => {
    const days = deliveryDays?.map(day => day.name) ?? [dates?.earliest.shortText, dates?.latest?.shortText];
    return `${id}, ${name}, ${cost.baseCost?.amountText}: ${days.join('; ')}`;
  });
  expect(described).toEqual(expected);
});

test('the delivery options have the shared form', () => {
  expect(records.deliveryOptions.flatMap(value => validateDeliveryOption({value}).errors)).toEqual([]);
});

test('a timeslot can be booked until shortly before it', async () => {
  const [{deliveryDays = []}] = await offer('2027-03-02T09:00Z', 'EC1R 4RN');
  const [{deliveryOptionId, timeslots}] = deliveryDays;
  expect(timeslots[0].id).toBe('2027-03-02T10:00:00Z#PT4H');
  const isBookable = () => isTimeslotBookable(timeslots[0].id, deliveryOptionId, records);
  expect(isBookable()).toBe(true);
  jest.setSystemTime(new Date('2027-03-02T09:31Z'));
  expect(isBookable()).toBe(false);
});
