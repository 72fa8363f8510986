export { DialogHost } from './DialogHost';
export { actionSheet, alert, prompt } from './dialogQueue';
export type { DialogButton } from './types';
