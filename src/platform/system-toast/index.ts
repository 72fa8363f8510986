import { ToastAndroid } from 'react-native';

import type { SystemToastOptions } from './types';

/** Android places its toasts itself. */
export const raiseSystemToasts = (_room: number) => {};

export function showSystemToast(text: string, { duration }: SystemToastOptions) {
  ToastAndroid.show(text, duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT);
}
