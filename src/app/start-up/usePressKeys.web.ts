import { useEffect } from 'react';

/** What neither the browser nor a pressable presses with these keys. */
const LEFT_OUT: Record<string, string> = {
  Enter: '[role=link]:not([href])',
  ' ': ['tab', 'switch', 'radio', 'checkbox', 'option', 'menuitem'].map((role) => `[role=${role}]`).join(),
};

function press(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  if (!(target instanceof HTMLElement) || !LEFT_OUT[key] || !target.matches(LEFT_OUT[key])) return;
  // Otherwise the space bar also scrolls.
  event.preventDefault();
  if (!repeat) target.click();
}

export function usePressKeys() {
  useEffect(() => {
    // Earlier than the pressables themselves, which let no key through.
    document.addEventListener('keydown', press, true);
    return () => document.removeEventListener('keydown', press, true);
  }, []);
}
