import type { ToastContent } from '#/hooks/toast/useToast';

const MAX_TOASTS = 6;

export interface StackedToast extends ToastContent {
  /** The place in the stack: 0 for the newest, which lies in front. */
  id: number;
  /** Stays with the toast while its place changes. */
  number: number;
}

const place = (toasts: Omit<StackedToast, 'id'>[]): StackedToast[] =>
  toasts.map((toast, id) => ({ ...toast, id }));

export const isFull = (stack: StackedToast[]) => stack.length >= MAX_TOASTS;

export const holdsKey = (stack: StackedToast[], toast: ToastContent) =>
  stack.some(({ key }) => key === toast.key);

export const addToast = (stack: StackedToast[], toast: ToastContent, number: number) =>
  holdsKey(stack, toast) || isFull(stack) ? stack : place([{ ...toast, number }, ...stack]);

export const removeToast = (stack: StackedToast[], number?: number) =>
  place(stack.filter((toast) => toast.number !== number));
