import {Platform} from 'react-native';

/** iPhones know no tabs, and would read one as mere text. */
export const tabRole = Platform.OS === 'ios' ? 'button' : 'tab';
