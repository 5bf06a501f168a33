import {OrderState} from '@kelvo/model';
import {render, screen} from '@testing-library/react-native';
import {Colours} from '../theme/colours';
import {DeliveryOptionCostPill} from './DeliveryOptionCostPill';
import {SecureDeliveryCode} from './SecureDeliveryCode';

test.each([
  [OrderState.Collected, true, /^Quote this code/],
  [OrderState.Packed, false, /^You can quote this code/],
])('the secure code of an order that is %s', (orderState, standsOut, words) => {
  const {rerender} = render(<SecureDeliveryCode code="482913" orderState={orderState} />);
  expect(screen.getByText('482913')).toBeOnTheScreen();
  expect(Boolean(screen.queryByTestId('secure-delivery-code'))).toBe(standsOut);
  expect(screen.queryByText(words)).toBeNull();
  rerender(<SecureDeliveryCode showInfoBanner code="482913" orderState={orderState} />);
  expect(screen.getByText(words)).toBeOnTheScreen();
});

test.each([
  [undefined, false, Colours.WHITE],
  [undefined, true, Colours.WHITE],
  ['£5.99', false, Colours.WHITE],
  ['£5.99', true, Colours.NAVY_900],
])('a cost that was %s, with free deliveries left: %s', (previousCost, freeDeliveryPromotion, color) => {
  render(<DeliveryOptionCostPill cost="FREE" {...{previousCost, freeDeliveryPromotion}} />);
  expect(screen.getByText('FREE')).toHaveStyle({color});
  expect(screen.queryByText('£5.99') !== null).toBe(previousCost !== undefined);
});
