import {act, renderAsync, screen, within} from '@testing-library/react-native';
import '../../testing/pharmacy';
import {storageStandIn} from '../platform/storage';
import {SetPasswordVariation} from '../state/forms/setPasswordVariation';
import {appNavigation, goTo, type Place} from '../state/navigation/navigation';
import {App} from './App';

afterEach(() => storageStandIn.clear());

const setPassword = (passwordVariation: SetPasswordVariation): Place => ['SetPassword', {passwordVariation}];

test.each<[title: string, hasArrow: boolean, place: Place]>([
  ['Register with Kelvo', true, ['VerifyEmail', {email: 'ada@example.com'}]],
  ['Register with Kelvo', false, ['EnterName']],
  ['Register with Kelvo', false, setPassword(SetPasswordVariation.Create)],
  ['Access Kelvo Account', false, setPassword(SetPasswordVariation.PreverifiedNHSPatient)],
  ['Reset password', true, setPassword(SetPasswordVariation.Forgot)],
])('the header says %s, with a way back: %s', async (title, hasArrow, place) => {
  await renderAsync(<App />);
  await screen.findByTestId('landing-screen');
  await act(async () => appNavigation.dispatch(goTo(...place)));
  // The phone's own arrow is hidden: it would show where there is none of ours.
  const header = within(screen.UNSAFE_getAllByProps({hideBackButton: true}).slice(-1)[0]);
  expect(header.getByText(title)).toBeVisible();
  expect(header.queryAllByLabelText('go back')).toHaveLength(hasArrow ? 1 : 0);
});
