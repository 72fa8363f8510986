import { useEffect, useState, type PropsWithChildren } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { ToastContext, type ToastContent } from '#/hooks/toast/useToast';
import { laterPart } from '#/platform/loading/laterPart';
import { testBridge } from '#/platform/test-bridge';
import { announceNotice, withdrawNotice } from '#/services/toast/notices';
import { UserIdAtom } from '#/states/User/userAtoms';
import { addToast, holdsKey, isFull, removeToast, type StackedToast } from './stackedToasts';

const ToastStack = laterPart(() => import('./ToastStack'));

/** The operations stay the same for the provider's life; they keep the newest stack, which a render may lag behind. */
function createToasts(show: (toasts: StackedToast[]) => void) {
  let stack: StackedToast[] = [];
  let count = 0;
  const change = (next: StackedToast[]) => {
    stack = next;
    show(next);
  };
  const resetToasts = () => change([]);
  return {
    showToast(toast: ToastContent) {
      if (!holdsKey(stack, toast) && isFull(stack)) LoggerService.warn('Too many toasts');
      announceNotice({ isFailure: true, withdraw: resetToasts });
      change(addToast(stack, toast, count++));
    },
    hideToast: () => change(removeToast(stack, stack[0]?.number)),
    resetToasts,
    dismiss: (number: number) => change(removeToast(stack, number)),
  };
}

/** Cards that pile up above the tab bar, newest in front. */
export function ToastProvider({ children }: PropsWithChildren) {
  const [toasts, setToasts] = useState<StackedToast[] | null>(null);
  const [operations] = useState(() => createToasts(setToasts));
  useEffect(() => testBridge.expose('showToast', operations.showToast), [operations]);
  // What one person was told is not for the next.
  useEffect(() => AppAtomStore.sub(UserIdAtom, withdrawNotice), []);

  return (
    <ToastContext value={operations}>
      {children}
      {toasts && (
        <ToastStack toasts={toasts} onDismiss={operations.dismiss} onReset={operations.resetToasts} />
      )}
    </ToastContext>
  );
}
