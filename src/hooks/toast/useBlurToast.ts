import { createContext, useContext, type ReactElement } from 'react';

export interface BlurToastContent {
  title: string | ReactElement;
}

export const BlurToastContext = createContext<{ showToast(toast: BlurToastContent, delayMs?: number): void }>(
  {
    showToast() {},
  },
);

export const useBlurToast = () => useContext(BlurToastContext);
