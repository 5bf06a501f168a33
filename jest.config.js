process.env.TZ = 'Europe/London';

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/packages/**/*.test.{ts,tsx}'],
  resolver: '<rootDir>/jest.resolver.js',
  // The preset picks the browser's build of a package; these two run on Node here (axios then sends real requests).
  moduleNameMapper: {'^axios$': require.resolve('axios'), '^uuid$': require.resolve('uuid')},
};
