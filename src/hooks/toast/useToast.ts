import { createContext, useContext, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { isCurrentSession } from '#/core/session/currentSession';
import { useSession } from '#/hooks/auth/useSession';

export interface ToastContent {
  /** A toast whose key is shown already is not added again. */
  key?: string;
  title: string | (() => ReactElement);
  leading?: () => ReactElement;
  trailing?: () => ReactElement;
  /** Leaves by itself after a while in front. */
  autodismiss?: boolean;
  style?: { container?: StyleProp<ViewStyle> };
  blurIntensity?: number;
}

interface Toasts {
  showToast(toast: ToastContent): void;
  hideToast(): void;
  resetToasts(): void;
}

export const ToastContext = createContext<Toasts>({ showToast() {}, hideToast() {}, resetToasts() {} });

export function useToast(): Toasts {
  const toasts = useContext(ToastContext);
  const session = useSession();
  return {
    ...toasts,
    showToast(toast) {
      if (isCurrentSession(session)) toasts.showToast(toast);
    },
  };
}
