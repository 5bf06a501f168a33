/** A browser's window reserves nothing. */
export {View as SafeAreaView} from 'react-native';

export const topInset = 0;
export const bottomInset = 0;
