import { showSystemToast } from '#/platform/system-toast';

/** Short messages about the outcome of an action, in the system's own toast. */
export const showSuccessToast = (title: string) => showSystemToast(title, { duration: 'long' });
export const showErrorToast = (title: string) => showSystemToast(title, { duration: 'long' });
