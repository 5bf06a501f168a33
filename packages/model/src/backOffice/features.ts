export const Feature = {
  EasterMessaging: 'EasterMessaging',
} as const;
export type Feature = (typeof Feature)[keyof typeof Feature];

interface FeatureWindow {
  from?: Date;
  to?: Date;
}

/** A schedule fixed when the package is built; the feature-flag service knows nothing of it. */
export const flags: Readonly<Record<Feature, boolean | FeatureWindow>> = {
  [Feature.EasterMessaging]: {to: new Date('2021-04-05T00:00:00Z')},
};

export function isFeatureEnabled(feature: Feature): boolean {
  const flag = flags[feature];
  if (typeof flag === 'boolean') return flag;
  const now = new Date();
  return (!flag.from || now >= flag.from) && (!flag.to || now <= flag.to);
}
