import { useCallback, useEffect, useRef, useState } from 'react';

/** A value, and a copy that follows once the value has rested: the field shows the one, the search runs on the other. */
export function useDebouncedState<Value>(initialValue: Value, delayMs = 300) {
  const [value, setValue] = useState(initialValue);
  const [debouncedValue, setDebouncedValue] = useState(initialValue);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const setDebounced = useCallback(
    (next: Value) => {
      setValue(next);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setDebouncedValue(next), delayMs);
    },
    [delayMs],
  );
  useEffect(() => () => clearTimeout(timer.current), []);

  return { value, setDebounced, debouncedValue };
}
