import { ToastAndroid } from 'react-native';

import type { SystemToastOptions } from './types';

export function showSystemToast(text: string, { duration }: SystemToastOptions) {
  ToastAndroid.show(text, duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT);
}
