/**
 * What is fixed when the app is built. Each line reads one variable of the environment (`.env.example` explains them);
 * the bundler writes the values in, so the names must stand in full. The defaults point at the local pharmacy.
 */
export const settings = Object.freeze({
  apiBase: process.env.EXPO_PUBLIC_API_BASE || 'http://localhost:4010/v1/',
  webAppRoot: process.env.EXPO_PUBLIC_WEB_APP_ROOT || 'http://localhost:4010/',
  otherLinkPrefixes:
    process.env.EXPO_PUBLIC_OTHER_LINK_PREFIXES || 'http://localhost:8080/,http://localhost:3000/v1/auth/',
  clientId: process.env.EXPO_PUBLIC_CLIENT_ID || 'localPharmacyClient000000000000000000000',
  appVersion: process.env.EXPO_PUBLIC_APP_VERSION || '2.4.0',
  distribution: process.env.EXPO_PUBLIC_DISTRIBUTION || 'local',

  featureFlagKey: process.env.EXPO_PUBLIC_FEATURE_FLAG_KEY || '',
  crashReporterDsn: process.env.EXPO_PUBLIC_CRASH_REPORTER_DSN || '',
  crashReporterEnvironment: process.env.EXPO_PUBLIC_CRASH_REPORTER_ENVIRONMENT || 'prod',
  liveChatAppId: process.env.EXPO_PUBLIC_LIVE_CHAT_APP_ID || '',
  liveChatAndroidKey: process.env.EXPO_PUBLIC_LIVE_CHAT_ANDROID_KEY || '',
  liveChatIosKey: process.env.EXPO_PUBLIC_LIVE_CHAT_IOS_KEY || '',
  applePayMerchantId: process.env.EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID || 'merchant.example.kelvo.app',

  companyName: process.env.EXPO_PUBLIC_COMPANY_NAME || 'Kelvo',
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'help@kelvo.example',
  supportPhone: process.env.EXPO_PUBLIC_SUPPORT_PHONE || '020 7946 0000',
  supportSite: process.env.EXPO_PUBLIC_SUPPORT_SITE || 'https://support.kelvo.example',
  publicSite: process.env.EXPO_PUBLIC_PUBLIC_SITE || 'https://kelvo.example',
  nhsSite: process.env.EXPO_PUBLIC_NHS_SITE || 'https://www.nhs.uk',
  appStoreLink: process.env.EXPO_PUBLIC_APP_STORE_LINK || 'itms-apps://apps.apple.com/gb/app/kelvo/id000000000',
  playStoreLink: process.env.EXPO_PUBLIC_PLAY_STORE_LINK || 'market://details?id=example.kelvo.app',
});

export type Settings = typeof settings;
