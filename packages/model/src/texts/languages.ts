export const Languages = {
  en: 'en',
} as const;
export type Languages = (typeof Languages)[keyof typeof Languages];
