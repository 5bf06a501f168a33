/** A browser's window reserves nothing. */
export {View as SafeAreaView} from 'react-native';
