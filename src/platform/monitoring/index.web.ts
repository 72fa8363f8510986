export type * from './types';
export { monitoring } from './local';
