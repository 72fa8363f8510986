import { useEffect } from 'react';

function press({ key, repeat, target }: KeyboardEvent) {
  if (key !== 'Enter' || repeat || !(target instanceof HTMLElement)) return;
  if (target.matches('[role=link]:not([href])')) target.click();
}

/** Browsers press only links that are anchors. */
export function useLinkKeys() {
  useEffect(() => {
    // Earlier than the links themselves, which let no key through.
    document.addEventListener('keydown', press, true);
    return () => document.removeEventListener('keydown', press, true);
  }, []);
}
