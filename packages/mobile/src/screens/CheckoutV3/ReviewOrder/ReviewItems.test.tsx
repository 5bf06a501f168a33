import {CDType} from '@kelvo/model';
import {fireEvent, screen} from '@testing-library/react-native';
import {openCheckout, orderOf} from '../../../../testing/openCheckout';
import {pharmacy} from '../../../../testing/pharmacy';

const medicine = {id: 'a', description: 'A medicine', quantity: 1, unit: 'box'};
const other = {...medicine, id: 'b', description: 'Another medicine'};

test.each([
  ['nothing special', [medicine], undefined],
  ['a fridge item', [medicine, {...other, isRefrigerated: true}], 'refrigerated item'],
  ['a controlled drug', [{...medicine, cdType: CDType.Two}], 'a controlled drug.'],
  ['a controlled drug that goes by post', [{...medicine, cdType: CDType.FourOrFive}], undefined],
  [
    'both',
    [
      {...medicine, cdType: CDType.Three},
      {...other, isRefrigerated: true},
    ],
    'special delivery.',
  ],
])('an order with %s says how it has to travel', async (_, items, words) => {
  orderOf('regular').items = items;
  await openCheckout('regular');
  if (words) fireEvent.press(screen.getByText(new RegExp(`This order contains .*${words}`)));
  expect(screen.queryAllByText(/^This order contains/)).toHaveLength(words ? 2 : 0);
});

test('a private prescription shows its prices, and no exemption of the NHS', async () => {
  orderOf('private').items = [
    {...medicine, price: 1999},
    {...other, price: 0},
  ];
  await openCheckout('private');
  expect(screen.getAllByTestId('priceElement').map(({props}) => props.children)).toEqual(['£19.99', 'FREE']);
  expect(screen.queryByText('Exemption Status')).toBeNull();
});

test('nobody is told that they pay before the pharmacy has said so', async () => {
  const request = 'GET /customers/me/consent';
  // The first is the sign-in's.
  pharmacy.next(request, {});
  const answer = pharmacy.hold(request);
  await openCheckout('pays-nothing');
  expect(screen.queryByText('Exemption Status')).toBeNull();
  answer();
  await screen.findByText(/^E – /);
});

test('a private medicine of unknown price shows none', async () => {
  pharmacy.person('private').blanks = {'GET /checkout/:id/review-items': ['costToCustomer']};
  await openCheckout('private');
  expect(screen.getByTestId('priceElement')).toHaveTextContent('');
});
