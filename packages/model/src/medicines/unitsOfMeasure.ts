export const commonUnitsOfMeasure = [
  'ml',
  'l',
  'ng',
  'mcg',
  'mg',
  'g',
  'kg',
  'tablet',
  'caplet',
  'capsule',
  'patch',
  'pessary',
  'suppository',
] as const;

/** In lower case. */
const unitsWithoutPlural = [
  'mm',
  'cm',
  'm',
  'ng',
  'mg',
  'g',
  'kg',
  'l',
  'ml',
  'iu',
  'mega u',
  'mmol',
  'mbq',
  'kbq',
  'gbq',
  'ppm',
  'month supply',
  'week supply',
];

export function pluralise(word: string, count: number): string {
  if (count === 1 || !word || unitsWithoutPlural.includes(word.toLowerCase())) return word;
  if (word.endsWith('ch')) return `${word}es`;
  if (word.endsWith('y')) return `${word.slice(0, -1)}ies`;
  return `${word}s`;
}
