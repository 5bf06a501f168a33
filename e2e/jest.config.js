// The pharmacy keeps London's time.
process.env.TZ = 'Europe/London';

module.exports = {
  testMatch: ['<rootDir>/*.journey.ts'],
  testEnvironment: 'node',
  testTimeout: 60_000,
  maxWorkers: 3,
  transform: {'\\.ts$': '<rootDir>/transform.js'},
};
