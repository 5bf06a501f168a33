export * from './featureFlags';
