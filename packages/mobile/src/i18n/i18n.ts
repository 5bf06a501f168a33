import i18next from 'i18next';
import {initReactI18next} from 'react-i18next';
import {firstTexts} from './firstTexts';
import type {signedInTexts} from './signedInTexts';

declare module 'i18next' {
  interface CustomTypeOptions {
    defaultNS: 'common';
    resources: typeof firstTexts & typeof signedInTexts;
    strictKeyChecks: true;
    strictInterpolationChecks: true;
  }
}

/** The catalogue keeps a text for every number but one under its key with the suffix `_plural`. */
const pluralKeys = {
  type: 'i18nFormat' as const,
  handleAsObject: true,
  addLookupKeys(lookupKeys: string[], key: string, _language: string, _namespace: string, options: {count?: unknown}) {
    if (options.count !== undefined && options.count !== 1) lookupKeys.push(`${key}_plural`);
    return lookupKeys;
  },
};

i18next
  .use(pluralKeys)
  .use(initReactI18next)
  .init({
    lng: 'en',
    fallbackLng: 'en',
    defaultNS: 'common',
    resources: {en: firstTexts},
    interpolation: {escapeValue: false},
    react: {useSuspense: false, bindI18n: false},
  });

export const t = i18next.t;
