export * from './exports/accessors';
export * from './exports/contexts';
export * from './exports/orders';
export * from './exports/reducers';
export * from './exports/types';
