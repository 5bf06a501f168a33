import type {StyleProp, ViewStyle} from 'react-native';
import {LottiePlayer} from '../../platform/LottiePlayer';
import {notificationAlert} from '../animations/notificationAlert';

/** Fills its surroundings unless the style says otherwise; the phone is always seen whole. */
export default function NotificationAlert({style}: {style?: StyleProp<ViewStyle>}) {
  return (
    <LottiePlayer source={notificationAlert} style={[{width: '100%', height: '100%'}, style]} resizeMode="contain" />
  );
}
