import {screen} from '@testing-library/react-native';

/** Waits for the first screen of a patient who signs in on a phone that is new to them. */
export const seeFirstScreen = () => screen.findByText('Biometrics login');
