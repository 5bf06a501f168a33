import {FeatureFlags} from '@kelvo/feature-flags';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import '../../testing/pharmacy';
import {FeatureFlagProvider} from '../api/FeatureFlagContext';
import {featureFlagClient} from '../api/featureFlagClient';
import {featureFlagsStandIn} from '../platform/featureFlags';
import {linksStandIn} from '../platform/links';
import {HolidayInfoBanner} from './HolidayInfoBanner';
import {MessagingBanner} from './MessagingBanner';

beforeEach(() => {
  linksStandIn.opened = [];
});

test('the notice on public holidays follows what the pharmacy writes', async () => {
  await featureFlagClient.configure();
  render(<HolidayInfoBanner />, {wrapper: FeatureFlagProvider});
  const write = (info?: object) =>
    act(async () => featureFlagsStandIn.change({[FeatureFlags.PublicHolidayInformation]: info}));
  const page = {button: {url: 'https://example.com/easter'}};
  expect(screen.toJSON()).toBeNull();

  await write({enabled: true, title: '<p>Easter <b>hours</b></p>', scheduleDeliveryLastDate: 'Friday', ...page});
  expect(screen.getByText('Easter hours')).toBeOnTheScreen();
  expect(screen.getByText('Schedule your order - Friday')).toBeOnTheScreen();
  expect(screen.queryByText(/Request repeat/)).toBeNull();
  fireEvent.press(screen.getByRole('button'));
  expect(linksStandIn.opened).toEqual(['https://example.com/easter']);

  // Nothing checks what was written.
  await write({enabled: true, title: 24, subtitle: {text: 'Closed'}});
  fireEvent.press(screen.getByRole('button'));
  expect(linksStandIn.opened).toHaveLength(1);

  await write({title: 'Easter hours', ...page});
  expect(screen.toJSON()).toBeNull();
});

test('a message can be pressed when it links to a page', async () => {
  const {rerender} = render(<MessagingBanner type="caution" title="Snow" body="Deliveries are late" />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<MessagingBanner type="caution" title="Snow" body="Deliveries are late" link="https://example.com/snow" />);
  await act(async () => fireEvent.press(screen.getByText('Snow')));
  expect(linksStandIn.opened).toEqual(['https://example.com/snow']);
  // Nothing checks what was written.
  const odd = {title: {text: 'Ice'}, body: 24} as unknown as {title: string; body: string};
  rerender(<MessagingBanner type="caution" {...odd} />);
  expect(screen.queryByText(/Snow|Ice|24/)).toBeNull();
});
