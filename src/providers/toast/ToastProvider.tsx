import { useMemo, useRef, useState, type PropsWithChildren } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { ToastContext, type ToastContent } from '#/hooks/toast/useToast';
import { Backdrop } from './Backdrop';
import { Toast } from './Toast';
import { addToast, holdsKey, isFull, removeToast, type StackedToast } from './toastStack';

const viewKey = ({ key, title, id }: StackedToast) => key ?? (typeof title === 'string' ? title : id);

/** Cards that pile up above the tab bar, newest in front. */
export function ToastProvider({ children }: PropsWithChildren) {
  const [toasts, setToasts] = useState<StackedToast[]>([]);
  const latest = useRef(toasts);

  const operations = useMemo(() => {
    const change = (next: StackedToast[]) => {
      latest.current = next;
      setToasts(next);
    };
    return {
      showToast(toast: ToastContent) {
        if (!holdsKey(latest.current, toast) && isFull(latest.current)) LoggerService.warn('Too many toasts');
        change(addToast(latest.current, toast));
      },
      hideToast: () => change(removeToast(latest.current, 0)),
      resetToasts: () => change([]),
      dismiss: (id: number) => change(removeToast(latest.current, id)),
    };
  }, []);

  return (
    <ToastContext value={operations}>
      {children}
      <Backdrop isVisible={toasts.length > 1} onPress={operations.resetToasts} />
      {toasts.map((toast) => (
        <Toast key={viewKey(toast)} toast={toast} onDismiss={operations.dismiss} />
      ))}
    </ToastContext>
  );
}
