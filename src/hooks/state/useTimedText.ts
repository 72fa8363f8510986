import { useSyncExternalStore } from 'react';

const CHECK_MS = 20_000;

function subscribe(listener: () => void) {
  const timer = setInterval(listener, CHECK_MS);
  return () => clearInterval(timer);
}

/** A text that tells how long ago something was, and stays true while it is shown. */
export const useTimedText = (read: () => string) => useSyncExternalStore(subscribe, read);
