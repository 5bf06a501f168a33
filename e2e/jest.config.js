module.exports = {
  testMatch: ['<rootDir>/*.journey.ts'],
  testEnvironment: 'node',
  testTimeout: 60_000,
  maxWorkers: 3,
  transform: {'\\.ts$': '<rootDir>/transform.js'},
};
