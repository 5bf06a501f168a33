import {Platform, type ViewProps} from 'react-native';

/** Props of a view in which nothing reacts for now: not to a finger, a keyboard or a screen reader. */
export const outOfReach = (
  Platform.OS === 'web' ? {inert: true} : {pointerEvents: 'none', 'aria-hidden': true}
) as ViewProps;
