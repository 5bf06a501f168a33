/** The program that a request comes from, as requests and audit records name it. */
export const AppType = {
  ios: 'ios',
  /** The patients' app on Android. */
  rna: 'rna',
  web: 'web',
  /** The staff's web app. */
  workkelvo: 'workkelvo',
  pwa: 'pwa',
  webCypress: 'web-cypress',
  workkelvoCypress: 'workkelvo-cypress',
  api: 'api',
  kelvoConnectExternalApi: 'kelvo-connect-external-api',
  kelvoConnectWeb: 'kelvo-connect-web',
} as const;
export type AppType = (typeof AppType)[keyof typeof AppType];
