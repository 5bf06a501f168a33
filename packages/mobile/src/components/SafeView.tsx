import type {ReactNode} from 'react';
import type {StyleProp, ViewProps, ViewStyle} from 'react-native';
import {SafeAreaView} from '../platform/SafeAreaView';
import {Colours} from '../theme/colours';

type SafeViewProps = ViewProps & {children?: ReactNode; containerStyle?: StyleProp<ViewStyle>};

/** The outermost element of a screen: white, and clear of the notch, the status bar and the home indicator. */
export const SafeView = ({containerStyle, style, ...rest}: SafeViewProps) => (
  <SafeAreaView style={[{flex: 1, backgroundColor: Colours.WHITE}, containerStyle, style]} {...rest} />
);
