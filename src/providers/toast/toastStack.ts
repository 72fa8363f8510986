import type { ToastContent } from '#/hooks/toast/useToast';

const MAX_TOASTS = 6;

export interface StackedToast extends ToastContent {
  /** The place in the stack: 0 for the newest, which lies in front. */
  id: number;
}

const renumber = (toasts: ToastContent[]): StackedToast[] => toasts.map((toast, id) => ({ ...toast, id }));

export const isFull = (stack: StackedToast[]) => stack.length >= MAX_TOASTS;

export const holdsKey = (stack: StackedToast[], toast: ToastContent) =>
  stack.some(({ key }) => key === toast.key);

export const addToast = (stack: StackedToast[], toast: ToastContent) =>
  holdsKey(stack, toast) || isFull(stack) ? stack : renumber([toast, ...stack]);

export const removeToast = (stack: StackedToast[], id: number) =>
  renumber(stack.filter((toast) => toast.id !== id));
