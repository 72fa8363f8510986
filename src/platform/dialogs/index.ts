export { DialogHost } from './DialogHost';
export { actionSheet, alert, prompt } from './dialogQueue';
export type { ActionSheetOptions, AlertOptions, DialogButton, PromptOptions } from './types';
