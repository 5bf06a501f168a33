import {Platform, type TextStyle} from 'react-native';
import {FontFamilies, type FontFamily, OstrelFamilies} from './fontFamilies';
import {Sizing} from './sizing';

/** A browser draws the system's face until the family's own has arrived. Phones have it, and take one name only. */
const faces = <Name extends string>(families: Record<Name, FontFamily>) =>
  Object.fromEntries(
    Object.entries<FontFamily>(families).map(([name, family]) => [
      name,
      Platform.OS === 'web' ? `${family}, System` : family,
    ]),
  ) as Record<Name, string>;

const {WorkSansSemiBold, InterRegular, InterSemiBold} = faces(OstrelFamilies);
const {BoldLato, Lato, MediumQuicksand, Quicksand, Regular, SemiBoldQuicksand} = faces(FontFamilies);

/** Type presets: partial text styles to spread into a style. */
export const Fonts = {
  /** The newer scale, fixed in size. */
  OSTREL: {
    H1: {fontFamily: WorkSansSemiBold, fontSize: 32, lineHeight: 40},
    H2: {fontFamily: WorkSansSemiBold, fontSize: 28, lineHeight: 36},
    H3: {fontFamily: WorkSansSemiBold, fontSize: 24, lineHeight: 32},
    T1: {fontFamily: WorkSansSemiBold, fontSize: 20, lineHeight: 28},
    T2: {fontFamily: InterSemiBold, fontSize: 16, lineHeight: 24},
    T3: {fontFamily: InterSemiBold, fontSize: 14, lineHeight: 22},
    B1: {fontFamily: InterRegular, fontSize: 16, lineHeight: 24},
    B2: {fontFamily: InterRegular, fontSize: 14, lineHeight: 22},
    L1: {fontFamily: InterRegular, fontSize: 12, lineHeight: 20},
    BTN: {fontFamily: InterSemiBold, fontSize: 16, lineHeight: 16},
  },

  // The older scale: its sizes depend on the window's width (designTextStyles.ts).
  HEADER_1: {fontFamily: SemiBoldQuicksand, letterSpacing: -1},
  HEADER_2: {fontFamily: SemiBoldQuicksand, letterSpacing: -1},
  TITLE_1: {fontFamily: SemiBoldQuicksand, letterSpacing: -0.4},
  TITLE_2: {fontFamily: BoldLato, letterSpacing: 0.2},
  BODY_1: {fontFamily: Lato, letterSpacing: 0.2},
  BODY_2: {fontFamily: Lato, letterSpacing: 0.4},
  LABEL: {fontFamily: Lato, letterSpacing: 0.4},
  BUTTON: {fontFamily: BoldLato},

  // Older screens spread these into their own styles.
  BOLD_HEADING_1: {fontFamily: BoldLato, fontSize: Sizing.XL},
  BOLD_TITLE_1: {fontFamily: BoldLato, fontSize: Sizing.XL},
  BOLD_TITLE_2: {fontFamily: BoldLato, fontSize: Sizing.LG},
  BOLD_TITLE_3: {fontFamily: BoldLato, fontSize: Sizing.MD},
  BOLD_TITLE_4: {fontFamily: MediumQuicksand},
  BOLD_TITLE_5: {fontFamily: SemiBoldQuicksand},
  REG_BODY_1: {fontFamily: Lato, fontSize: Sizing.XL},
  REG_BODY_2: {fontFamily: Lato, fontSize: 18, fontWeight: '700'},
  REG_BODY_3: {fontFamily: Lato, fontSize: Sizing.MD, fontWeight: '400'},
  REG_TITLE_1: {fontFamily: Quicksand, fontSize: Sizing.XL},
  REG_TITLE_2: {fontFamily: Quicksand, fontSize: 26},
  LIGHT_TITLE: {fontFamily: Regular, fontWeight: '600'},
} as const satisfies Record<string, TextStyle | Record<string, TextStyle>>;
