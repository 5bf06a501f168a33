/** A browser's window reserves nothing. */
export {View as SafeAreaView} from 'react-native';

export const topInset = 0;
