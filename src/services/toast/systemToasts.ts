import { showSystemToast } from '#/platform/system-toast';
import { announceNotice } from './notices';

function show(title: string, isFailure: boolean) {
  const withdraw = showSystemToast(title, { duration: 'long' });
  announceNotice({ isFailure, withdraw });
  return withdraw;
}

/** Short messages about the outcome of an action, in the system's own toast. */
export const showSuccessToast = (title: string) => void show(title, false);
/** Returns what takes it away again, for whoever tries once more. */
export const showErrorToast = (title: string) => show(title, true);
