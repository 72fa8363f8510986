import { useCallback, useState } from 'react';

import { useTimeout } from '#/hooks/animation/useTimeout';

/**
 * A value, and a copy that follows once the value has settled: the field shows the one, the search uses the
 * other.
 */
export function useDebouncedState<Value>(initialValue: Value, delayMs = 300) {
  const [value, setValue] = useState(initialValue);
  const [debouncedValue, setDebouncedValue] = useState(initialValue);
  const startTimer = useTimeout();

  const setDebounced = useCallback(
    (next: Value) => {
      setValue(next);
      startTimer(() => setDebouncedValue(next), delayMs);
    },
    [startTimer, delayMs],
  );

  return { value, setDebounced, debouncedValue };
}
