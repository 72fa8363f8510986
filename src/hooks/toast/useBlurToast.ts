import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, type ReactElement } from 'react';

import { isCurrentSession } from '#/core/session/currentSession';
import { useSession } from '#/hooks/auth/useSession';
import { isElsewhere } from '#/services/toast/notices';
import { showSuccessToast } from '#/services/toast/systemToasts';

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
  const session = useSession();
  const screen = useContext(NavigationContext);
  return {
    showToast: (...notice: Parameters<typeof showToast>) => {
      if (!isCurrentSession(session)) return;
      const [{ title }] = notice;
      // Nothing dims the screen of somebody who has gone on.
      if (typeof title === 'string' && isElsewhere(screen)) showSuccessToast(title);
      else showToast(...notice);
    },
  };
}
