import { useState } from 'react';

import { useAccountHandleValidation, type HandleStatus } from '#/hooks/profiles/useAccountHandleValidation';
import { createSubject } from '#/platform/observable';

const REST_MS = 700;

interface Options {
  initialHandle: string;
  clearHandle(text: string): string;
  validateHandle(handle: string): Promise<HandleStatus>;
}

/** Follows the handle as it is typed, and asks the backend about it once typing pauses. */
export function createHandleCheck({ initialHandle, clearHandle, validateHandle }: Options) {
  const own = clearHandle(initialHandle);
  const status = createSubject<HandleStatus | null>(null);
  let typed = own;
  let checked = own;
  let timer: ReturnType<typeof setTimeout>;

  /** The check of the current text; a new text replaces it. */
  let running: Promise<void> | undefined;

  /** An answer about a text that has changed since says nothing about the new one. */
  const ask = async (asked: string) => {
    const answer = await validateHandle(asked);
    if (asked !== typed) return;
    checked = asked;
    status.set(answer);
  };
  const check = () => {
    running ??= ask(typed).catch((error) => {
      running = undefined;
      throw error;
    });
    return running;
  };

  return {
    status,
    /** Returns the handle as it would be saved. */
    checkHandleIsValid(text: string) {
      clearTimeout(timer);
      running = undefined;
      typed = clearHandle(text);
      if (typed === own) {
        checked = own;
        status.set(null);
      } else {
        // Without an answer the handle is asked about again when it is saved.
        timer = setTimeout(() => void check().catch(() => {}), REST_MS);
      }
      return typed;
    },
    /** Resolves to why the handle can't be had, if it can't. */
    async settle() {
      clearTimeout(timer);
      if (typed !== checked) await check();
      const answer = status.current();
      return answer === 'taken' || answer === 'invalid' ? answer : null;
    },
  };
}

export type HandleCheck = ReturnType<typeof createHandleCheck>;

interface CheckOptions extends Pick<Options, 'initialHandle'> {
  /** What was typed before, if anything was. */
  typedHandle?: string;
}

/** The check of one form, which lasts as long as the form. */
export function useTextInputAccountHandleCheck({ initialHandle, typedHandle }: CheckOptions) {
  const validation = useAccountHandleValidation();
  const [handleCheck] = useState(() => {
    const check = createHandleCheck({ initialHandle, ...validation });
    if (typedHandle !== undefined) check.checkHandleIsValid(typedHandle);
    return check;
  });
  return handleCheck;
}
