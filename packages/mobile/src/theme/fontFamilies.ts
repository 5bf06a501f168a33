/** Each name is one face (weight and style); `fontFiles.ts` says which file it stands for. */
export const FontFamilies = {
  BoldLato: 'Lato-Bold',
  BoldQuicksand: 'Quicksand-Bold',
  Quicksand: 'Quicksand-Regular',
  SemiBoldQuicksand: 'Quicksand-SemiBold',
  MediumQuicksand: 'Quicksand-Medium',
  Lato: 'Lato',
  Italic: 'Lato-Italic',
  Regular: 'Lato-Regular',
  Light: 'Lato-Light',
  Thin: 'Lato-Thin',
  Black: 'Lato-Black',
} as const;

export const OstrelFamilies = {
  WorkSansSemiBold: 'WorkSans-SemiBold',
  WorkSansMedium: 'WorkSans-Medium',
  InterMedium: 'Inter-Medium',
  InterRegular: 'Inter-Regular',
  InterSemiBold: 'Inter-SemiBold',
} as const;

export const IconFamilies = {
  community: 'MaterialDesignIcons',
  awesome: 'FontAwesome5Free-Solid',
} as const;

type Values<Table> = Table[keyof Table];
export type FontFamily = Values<typeof FontFamilies> | Values<typeof OstrelFamilies> | Values<typeof IconFamilies>;
