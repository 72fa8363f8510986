import { useCallback, useEffect, useRef } from 'react';

/**
 * A function that stays the same while what it does changes, for parts that are expensive to draw again. Only
 * for what happens later, never for what is called while drawing.
 */
export function useSteady<Values extends unknown[], Result>(act: (...values: Values) => Result) {
  const latest = useRef(act);
  useEffect(() => {
    latest.current = act;
  });
  return useCallback((...values: Values) => latest.current(...values), []);
}
