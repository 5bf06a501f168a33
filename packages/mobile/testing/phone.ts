import {act, waitFor} from '@testing-library/react-native';
import {phoneScreen} from '../src/platform/phoneScreen';

/** Answers what the phone asks over the app, as soon as it does. */
export const answerPhone = (answer: string) => waitFor(() => act(async () => phoneScreen.press(answer)));
