import {Platform} from 'react-native';

/**
 * An iPhone tells that the patient has left the camera or a web page as soon as that begins to slide away. Until it has
 * gone, the phone refuses whatever the app would show in its place, without a word.
 */
export const slidAway = () => new Promise<void>(resolve => setTimeout(resolve, Platform.OS === 'ios' ? 700 : 0));
