import {FeatureFlags} from '@kelvo/feature-flags';
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {pharmacy} from '../../../testing/pharmacy';
import {App} from '../../app/App';
import {featureFlagsStandIn} from '../../platform/featureFlags';
import {linksStandIn} from '../../platform/links';
import {phoneScreen} from '../../platform/phoneScreen';
import {settings} from '../../platform/settings';

test('nobody signs in with a version that is too old, until the pharmacy takes that back', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  pharmacy.records.flags[FeatureFlags.ReactNativeForceUpdate] = true;
  render(<App />);
  await screen.findByText('Kelvo Digital Pharmacy needs to be updated');
  expect(phoneScreen.words()).toEqual(['Kelvo needs to update\nTo continue to use Kelvo an update is required.']);
  act(() => phoneScreen.press('Update'));
  await waitFor(() => expect(linksStandIn.opened).toEqual([settings.appStoreLink]));

  // A phone without the store.
  linksStandIn.canOpen = () => false;
  fireEvent.press(screen.getByText('Update on the App Store'));
  await waitFor(() =>
    expect(log).toHaveBeenCalledWith(`Could not open app store link: ${settings.appStoreLink}: Could not open URL`),
  );
  expect(linksStandIn.opened).toHaveLength(1);

  act(() => featureFlagsStandIn.change({}));
  await screen.findByTestId('landing-screen');
});
