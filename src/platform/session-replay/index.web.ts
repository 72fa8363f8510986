export { sessionReplay } from './none';
