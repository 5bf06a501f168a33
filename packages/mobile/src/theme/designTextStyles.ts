import {useCallback, useMemo} from 'react';
import {PixelRatio, type TextStyle, useWindowDimensions} from 'react-native';
import {Fonts} from './fonts';

/** The older scale: grows and shrinks with the window's width. */
export enum KelvoTextSizes {
  header1 = 'HEADER_1',
  header2 = 'HEADER_2',
  title1 = 'TITLE_1',
  title2 = 'TITLE_2',
  body1 = 'BODY_1',
  body2 = 'BODY_2',
  label = 'LABEL',
  button = 'BUTTON',
}

/** The newer scale: fixed in size. */
export enum OstrelTextSizes {
  H1 = 'OSTREL_HEADING_1',
  H2 = 'OSTREL_HEADING_2',
  H3 = 'OSTREL_HEADING_3',
  T1 = 'OSTREL_TITLE_1',
  T2 = 'OSTREL_TITLE_2',
  T3 = 'OSTREL_TITLE_3',
  B1 = 'OSTREL_BODY_1',
  B2 = 'OSTREL_BODY_2',
  'ostrel-label' = 'OSTREL_LABEL',
  'ostrel-btn' = 'OSTREL_BUTTON',
}

export type TextVariation = keyof typeof KelvoTextSizes | keyof typeof OstrelTextSizes;
export type DesignTextStyles = Record<TextVariation, TextStyle>;

const {L1, BTN, ...ostrel} = Fonts.OSTREL;
const fixedStyles = {...ostrel, 'ostrel-label': L1, 'ostrel-btn': BTN};

/** What text outside the provider is drawn in, such as a toast's: no family, and line heights of its own. */
export const defaultTextStyles: DesignTextStyles = {
  header1: {fontSize: 24, lineHeight: 32},
  header2: {fontSize: 20, lineHeight: 28},
  title1: {fontSize: 16, lineHeight: 20},
  title2: {fontSize: 14, lineHeight: 20},
  body1: {fontSize: 16, lineHeight: 24},
  body2: {fontSize: 14, lineHeight: 20},
  label: {fontSize: 12, lineHeight: 16},
  button: {fontSize: 16, lineHeight: 16},
  ...fixedStyles,
};

/** At this window width, sizes equal their base sizes. */
const REFERENCE_WIDTH = 360;

export function useTextScaling() {
  const {width} = useWindowDimensions();
  const getScaledStyles = useCallback(
    (size: number, lineHeightFactor = 1.2) => ({
      fontSize: PixelRatio.roundToNearestPixel((size * width) / REFERENCE_WIDTH),
      lineHeight: PixelRatio.roundToNearestPixel((size * lineHeightFactor * width) / REFERENCE_WIDTH),
    }),
    [width],
  );
  return {getScaledStyles};
}

export function useDesignTextSizes(): {textStyles: DesignTextStyles} {
  const {getScaledStyles} = useTextScaling();
  return useMemo(
    () => ({
      textStyles: {
        header1: {...Fonts.HEADER_1, ...getScaledStyles(24, 1)},
        header2: {...Fonts.HEADER_2, ...getScaledStyles(20, 1.2)},
        title1: {...Fonts.TITLE_1, ...getScaledStyles(16, 1.2)},
        title2: {...Fonts.TITLE_2, ...getScaledStyles(14, 1.4)},
        body1: {...Fonts.BODY_1, ...getScaledStyles(16, 1.5)},
        body2: {...Fonts.BODY_2, ...getScaledStyles(14, 1.5)},
        label: {...Fonts.LABEL, ...getScaledStyles(12, 1.3)},
        button: {...Fonts.BUTTON, ...getScaledStyles(16, 1)},
        ...fixedStyles,
      },
    }),
    [getScaledStyles],
  );
}
