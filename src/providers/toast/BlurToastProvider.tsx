import { useEffect, useMemo, useState, type PropsWithChildren } from 'react';

import { BlurToastContext, type BlurToastContent } from '#/hooks/toast/useBlurToast';
import { laterPart } from '#/platform/loading/laterPart';
import { announceNotice } from '#/services/toast/notices';
import { createBlurToastTimer } from './blurToastTimer';

const BlurToast = laterPart(() => import('./BlurToast'));

const DEFAULT_DELAY_MS = 1500;

/** One short message at a time over the dimmed screen. */
export function BlurToastProvider({ children }: PropsWithChildren) {
  const [toast, setToast] = useState<BlurToastContent | null>(null);
  const [hide] = useState(() => () => setToast(null));
  const [timer] = useState(() => createBlurToastTimer(hide));
  useEffect(() => timer.cancel, [timer]);

  const value = useMemo(
    () => ({
      showToast(next: BlurToastContent, delayMs = DEFAULT_DELAY_MS) {
        announceNotice({ isFailure: false, withdraw: hide });
        setToast(next);
        timer.request(delayMs);
      },
    }),
    [timer, hide],
  );

  return (
    <BlurToastContext value={value}>
      {children}
      {toast?.title ? <BlurToast title={toast.title} onTap={hide} /> : null}
    </BlurToastContext>
  );
}
