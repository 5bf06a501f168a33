process.env.TZ = 'Europe/London';

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/packages/**/*.test.{ts,tsx}'],
  testTimeout: 90_000,
  setupFiles: [
    '<rootDir>/packages/mobile/testing/pharmacyAddress.js',
    '<rootDir>/packages/mobile/testing/nativeViews.js',
    '<rootDir>/packages/mobile/testing/effects.js',
    '<rootDir>/jest.setup.js',
    // Components find their texts in place, as they do once the app's entry has run.
    '<rootDir>/packages/mobile/src/i18n/i18n.ts',
    '<rootDir>/packages/mobile/src/i18n/signedInTexts.ts',
  ],
  setupFilesAfterEnv: ['<rootDir>/packages/mobile/testing/complaints.js'],
  resolver: '<rootDir>/jest.resolver.js',
  // The preset picks the browser's build of a package; these two run on Node here.
  moduleNameMapper: {'^axios$': '<rootDir>/packages/mobile/testing/axios.js', '^uuid$': require.resolve('uuid')},
};
