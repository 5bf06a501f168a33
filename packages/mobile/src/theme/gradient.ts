import {Platform, type ViewStyle} from 'react-native';

/** A background that turns from one colour into others, such as `linear-gradient(to right, #FFDA53, #FFC802)`. */
export const gradient = (image: string): ViewStyle =>
  Platform.OS === 'web' ? ({backgroundImage: image} as ViewStyle) : {experimental_backgroundImage: image};
