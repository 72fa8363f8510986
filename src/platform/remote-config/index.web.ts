export type * from './types';
export { remoteConfig } from './local';
