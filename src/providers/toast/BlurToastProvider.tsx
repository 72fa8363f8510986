import { useEffect, useMemo, useState, type PropsWithChildren } from 'react';

import { BlurToastContext, type BlurToastContent } from '#/hooks/toast/useBlurToast';
import { laterPart } from '#/platform/loading/laterPart';
import { createBlurToastTimer } from './blurToastTimer';

const BlurToast = laterPart(async () => (await import('./BlurToast')).BlurToast);

const DEFAULT_DELAY_MS = 1500;

/** One short message at a time over the dimmed screen. */
export function BlurToastProvider({ children }: PropsWithChildren) {
  const [toast, setToast] = useState<BlurToastContent | null>(null);
  const [timer] = useState(() => createBlurToastTimer(() => setToast(null)));
  useEffect(() => timer.cancel, [timer]);

  const value = useMemo(
    () => ({
      showToast(next: BlurToastContent, delayMs = DEFAULT_DELAY_MS) {
        setToast(next);
        timer.request(delayMs);
      },
    }),
    [timer],
  );

  return (
    <BlurToastContext value={value}>
      {children}
      {toast?.title ? <BlurToast title={toast.title} onTap={() => setToast(null)} /> : null}
    </BlurToastContext>
  );
}
