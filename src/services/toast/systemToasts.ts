import { showSystemToast } from '#/platform/system-toast';

/** Short words on how an action ended, in the system's own toast. */
export const showSuccessToast = (title: string) => showSystemToast(title, { duration: 'long' });
export const showErrorToast = (title: string) => showSystemToast(title, { duration: 'long' });
