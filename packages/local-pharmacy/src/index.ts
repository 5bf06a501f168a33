export * from './http';
export * from './pharmacy';
export * from './records';
export * from './routes';
export * from './seed';
export {PASSWORD} from './seed/builders';
