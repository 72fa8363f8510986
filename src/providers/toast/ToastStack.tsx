import { Backdrop } from './Backdrop';
import { Toast } from './Toast';
import type { StackedToast } from './stackedToasts';

interface Props {
  toasts: StackedToast[];
  onDismiss(number: number): void;
  onReset(): void;
}

const viewKey = ({ key, title, id }: StackedToast) => key ?? (typeof title === 'string' ? title : id);

export const ToastStack = ({ toasts, onDismiss, onReset }: Props) => (
  <>
    <Backdrop isVisible={toasts.length > 1} onPress={onReset} />
    {toasts.map((toast) => (
      <Toast key={viewKey(toast)} toast={toast} onDismiss={onDismiss} />
    ))}
  </>
);
