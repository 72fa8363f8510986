export { pickDate } from '#/platform/dialogs/dialogQueue';
export { Calendar } from './Calendar';
