export * from './http';
export * from './pharmacy';
export * from './routes';
export * from './seed';
