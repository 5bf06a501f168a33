// The number after navy, teal, success, error, info and warning is the tone: low is light, high is dark.
const palette = {
  // Base
  BLACK: '#000',
  BLACK_2: '#222',
  BLACK_3: '#1C1C3B',
  WHITE: '#fff',
  DARK_RED: '#e52963',
  DARK_BLUE: '#2c2c49',
  DEEP_BLUE: '#4EBEC9',

  // Greys
  GREY: '#818181',
  GREY_2: '#5A5A5A',
  GREY_3: 'rgba(28, 28, 59, 0.3)',
  GREY_4: '#E3E3E3',
  GREY_5: '#C7C7C7',
  GREY_6: 'rgba(28, 28, 59, 0.5)',
  GREY_7: 'rgba(28, 28, 59, 0.1)',
  GREY_8: '#B6B6B6',
  GREY_9: '#C4C4C4',
  GREY_10: '#EDEDED',
  GREY_11: '#757677',
  GREY_12: '#F9F9F9',
  GREY_13: '#EEEEEE',
  LIGHT_GREY: '#8d8d9e',
  DARKER_GREY: '#585858',
  GREY_ALT: '#F5F5F5',

  // Older blues and teals
  LIGHT_BLUE: '#F8FCFF',
  LIGHTER_BLUE: '#CAECEF',
  AQUA_BLUE: 'rgba(56, 161, 168, 0.4)',
  DARKER_BLUE: '#20A2AF',
  TEAL: '#2D8086',
  TEAL_DARK: '#64C2CB',
  HEADER_BLUE: '#171A49',
  BLUE_ALT: '#EDF4FA',
  BLUE_TWO: '#239DAA',
  BLUE_THREE: '#E5F4F5',
  BLUE_FOUR: '#DEF3F4',
  BLUE_FIVE: '#239FAA',
  BLUE_SIX: '#EEF9FA',
  BLUE_7: '#10A9FF',
  BLUE_8: 'rgba(109, 175, 181, 0.5)',
  BLUE_9: '#00727C',
  BLUE_10: '#F1F8FC',

  // Navy
  NAVY_50: '#E6E7ED',
  NAVY_100: '#C0C4D3',
  NAVY_200: '#989EB5',
  NAVY_300: '#727998',
  NAVY_400: '#575D84',
  NAVY_500: '#3C4472',
  NAVY_600: '#373D6A',
  NAVY_700: '#2F345F',
  NAVY_900: '#1C1C3B',
  NAVY_1000: '#01011A',

  // Teal
  TEAL_25: '#F1F8FC',
  TEAL_50: '#DEF4F7',
  TEAL_100: '#AEE5EB',
  TEAL_200: '#7AD3DE',
  TEAL_400: '#1FB5C7',
  TEAL_500: '#00A9BE',
  TEAL_700: '#008593',
  TEAL_800: '#086A74',
  TEAL_800_DISABLED: '#00727C',
  TEAL_900: '#044F53',

  // Success
  SUCCESS_50: '#E2FBF0',
  SUCCESS_100: '#B8F4DA',
  SUCCESS_700: '#00B067',
  SUCCESS_800: '#009E5A',
  SUCCESS_900: '#007D42',
  SUCCESS_1000: '#006B2E',

  // Error
  ERROR_50: '#FDEBEE',
  ERROR_100: '#fbccd1',
  ERROR_300: '#dc7173',
  ERROR_500: '#E94238',
  ERROR_600: '#DA3937',
  ERROR_800: '#BB292A',
  ERROR_900: '#AC1F1F',

  // Info
  INFO_50: '#E9EEFA',
  INFO_300: '#6F88B6',
  INFO_500: '#1C58A8',
  INFO_600: '#1350A0',
  INFO_700: '#074793',
  INFO_800: '#003D88',
  INFO_900: '#0e2b62',

  // Warning
  WARNING_50: '#FEF3E0',
  WARNING_100: '#FCE0B3',
  WARNING_200: '#FACD81',
  WARNING_700: '#ED7F02',
  WARNING_800: '#E76F00',
  WARNING_900: '#DE5600',

  // Brand
  BRAND_PRIMARY: '#1C1C3B',
} as const;

export const Colours = {
  ...palette,
  TEXT_INPUT: {DEFAULT_BORDER: '#E3E3E3', DEFAULT_LABEL: '#1C1C3B', FIELD_ERROR: '#dc3545'},
  BUTTON: {DEFAULT_BORDER: '#000', GREY_BUTTON: 'rgba(28, 28, 59, 0.1)'},
  NAVIGATION: {
    BOTTOM_NAV_BAR: {ACTIVE: palette.TEAL_200, BASE: palette.NAVY_100, BACKGROUND_COLOUR: palette.NAVY_900},
  },
  BACKGROUND: {LIGHT_BLUE: '#F1F8FC', LIGHT_GREY: '#F9F9F9'},
  PROVIDER_BADGES: {NHS: '#0072ce', PRIVATE: '#6653d3'},
  PILLS: {FLEXIBLE_BLUE: '#31aaff'},
} as const;
