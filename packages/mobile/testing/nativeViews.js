// On a phone this view measures itself before it shows what is inside; here nothing measures.
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
