import {CDType} from '@kelvo/model';
import {act, fireEvent, screen, within} from '@testing-library/react-native';
import {press} from '../../../../testing/hand';
import {openCheckout, orderOf, seeRoute} from '../../../../testing/openCheckout';
import {pharmacy} from '../../../../testing/pharmacy';
import {appNavigation} from '../../../state/navigation/navigation';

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

test('who pays from now on sees their order’s new price on their return', async () => {
  await openCheckout('pays-nothing');
  await within(screen.getByTestId('cko-summary')).findByText('FREE');
  await press('edit-btn');
  await press('leave-checkout');
  await press('nhs-exemption-status');
  await press('paid-exemption');
  await screen.findByText('Exemption successfully added.');
  await seeRoute('MedicalInfo');
  act(() => appNavigation.goBack());
  await seeRoute('ReviewOrder');
  await within(screen.getByTestId('cko-summary')).findByText(/^£/);
});

test('a private medicine of unknown price shows none', async () => {
  pharmacy.person('private').blanks = {'GET /checkout/:id/review-items': ['costToCustomer']};
  await openCheckout('private');
  expect(screen.getByTestId('priceElement')).toHaveTextContent('');
});
