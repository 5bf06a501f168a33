import {Alert} from 'react-native';
import type {ShowSystemAlert} from './systemAlert';

export const showSystemAlert: ShowSystemAlert = ({title, message, buttons}) =>
  Alert.alert(
    title,
    message,
    buttons.map(button => ({text: button.title, onPress: button.onPress})),
    {cancelable: false},
  );
