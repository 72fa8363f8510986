import { createContext, useContext, type ReactElement } from 'react';

import { useIsStillConcerned } from './useIsStillConcerned';

export interface BlurToastContent {
  title: string | ReactElement;
}

export const BlurToastContext = createContext<{ showToast(toast: BlurToastContent, delayMs?: number): void }>(
  {
    showToast() {},
  },
);

export function useBlurToast() {
  const { showToast } = useContext(BlurToastContext);
  const isStillConcerned = useIsStillConcerned();
  return {
    showToast: (...notice: Parameters<typeof showToast>) => {
      if (isStillConcerned()) showToast(...notice);
    },
  };
}
