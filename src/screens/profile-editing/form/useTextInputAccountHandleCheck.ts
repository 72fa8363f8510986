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
  /** Nothing until the field is touched. */
  let typed: string | undefined;
  let checked: string | undefined;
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
    running ??= ask(typed!).catch((error) => {
      running = undefined;
      throw error;
    });
    return running;
  };

  return {
    status,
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
    },
    /**
     * The handle that was typed, or why it can't be had. The first one counts as well: after a lost answer nobody knows
     * which one the backend holds.
     */
    async settle() {
      clearTimeout(timer);
      if (typed !== checked) await check();
      const answer = status.current();
      if (answer === 'taken' || answer === 'invalid') return { refusal: answer };
      return { handle: typed };
    },
  };
}

export type HandleCheck = ReturnType<typeof createHandleCheck>;

/** The check of one form, which lasts as long as the form. */
export function useTextInputAccountHandleCheck({ initialHandle }: Pick<Options, 'initialHandle'>) {
  const validation = useAccountHandleValidation();
  const [handleCheck] = useState(() => createHandleCheck({ initialHandle, ...validation }));
  return handleCheck;
}
