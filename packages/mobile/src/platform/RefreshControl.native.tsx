import {RefreshControl as PhoneRefreshControl} from 'react-native';
import type {RefreshControlProps} from './RefreshControl';

// Android's scroll view wraps itself in its control, so all that comes is handed on.
export const RefreshControl = ({color, ...rest}: RefreshControlProps) => (
  <PhoneRefreshControl tintColor={color} colors={color ? [color] : undefined} {...rest} />
);
