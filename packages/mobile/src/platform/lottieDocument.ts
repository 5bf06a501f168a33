import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

/** An animation in the Lottie format; what its layers hold is the player's business. */
export type LottieDocument = {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm?: string;
  ddd?: number;
  // biome-ignore lint/suspicious/noExplicitAny: the format's own records, open by nature
  layers: any[];
  // biome-ignore lint/suspicious/noExplicitAny: as above
  assets?: any[];
  // biome-ignore lint/suspicious/noExplicitAny: as above
  markers?: any[];
  meta?: {g: string};
};

export type LottiePlayerProps = {
  source: LottieDocument;
  style?: StyleProp<ViewStyle>;
  /** How the picture fits into a frame of another shape; whole ("contain") unless told. */
  resizeMode?: 'cover' | 'contain';
  /** Draws the layers of a name in another colour, written as #rrggbb. */
  colorFilters?: {keypath: string; color: string}[];
};

/** The picture's own proportions, as wide as its surroundings unless the style says how large it is. */
export function playerSize({w, h}: LottieDocument, style: StyleProp<ViewStyle>): ViewStyle {
  const given = StyleSheet.flatten(style) ?? {};
  return {aspectRatio: w / h, width: given.height === undefined ? '100%' : undefined};
}
