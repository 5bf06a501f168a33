/** The spacing scale, in layout units: margins, paddings, corner radii, border widths. */
export const Sizing = {
  XL: 32,
  LG: 24,
  MD: 16,
  SM: 8,
  XS: 4,
  XXS: 2,
  XXXS: 1,
} as const;
