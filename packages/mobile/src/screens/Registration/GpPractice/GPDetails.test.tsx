import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {render, screen, waitFor} from '@testing-library/react-native';
import {AppState} from '../../../../testing/AppState';
import {pharmacy} from '../../../../testing/pharmacy';
import {OnboardingProvider} from '../OnboardingProvider';
import {GPDetails} from './GPDetails';

const Stack = createNativeStackNavigator({screens: {GPDetails}}).getComponent();

test.each([
  ['is offered at once', true],
  ['is not offered when it takes no electronic prescriptions', false],
])('the practice that a visitor has named in the postcode checker %s', async (_words, isEpsEnabled) => {
  const practice = pharmacy.records.practices[4];
  practice.isEpsEnabled = isEpsEnabled;
  // They come last, so that the practice is known by then.
  const nearest = pharmacy.hold('GET /general-practices/nearest');
  render(
    <AppState>
      <NavigationContainer>
        <OnboardingProvider postCodeCheckerInitialValue={{gpNumber: practice.id}}>
          <Stack />
        </OnboardingProvider>
      </NavigationContainer>
    </AppState>,
  );
  await waitFor(() => expect(pharmacy.received('GET /general-practices/:which')).toHaveLength(2));
  nearest();
  await screen.findByTestId('near-gps');
  expect(Boolean(screen.queryByTestId('confirm-gp-modal'))).toBe(isEpsEnabled);
});
