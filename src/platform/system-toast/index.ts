import { ToastAndroid } from 'react-native';

import type { SystemToastOptions } from './types';

const VISIBLE_MS = { short: 2000, long: 3500 };

let isFreeAt = 0;

/**
 * Returns what withdraws it. A toast that is up stays up, so the next one waits here: in the system's own queue it would
 * be shown in any case, however late and to whomever.
 */
export function showSystemToast(text: string, { duration }: SystemToastOptions) {
  const show = () => {
    isFreeAt = Date.now() + VISIBLE_MS[duration];
    ToastAndroid.show(text, duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT);
  };
  const wait = isFreeAt - Date.now();
  if (wait <= 0) {
    show();
    return () => {};
  }
  const timer = setTimeout(show, wait);
  return () => clearTimeout(timer);
}
