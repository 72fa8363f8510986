import { useSyncExternalStore } from 'react';

import { createListeners } from '#/platform/observable';

const CHECK_MS = 20_000;

/** One for all, since lists show many of these texts. */
const clock = createListeners<void>();
let timer: ReturnType<typeof setInterval>;
let count = 0;

function subscribe(listener: () => void) {
  if (count++ === 0) timer = setInterval(() => clock.tell(), CHECK_MS);
  const remove = clock.add(listener);
  return () => {
    remove();
    if (--count === 0) clearInterval(timer);
  };
}

/** What depends on the time, and stays true while it is shown: React Compiler would keep the first value. */
export const useTimedText = <Value extends string | number>(read: () => Value) =>
  useSyncExternalStore(subscribe, read);
