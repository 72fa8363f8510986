import { useEffect, useRef, useState } from 'react';

const LINGER_MS = 200;

/** Focus that outlasts the press that ends it, so that buttons beside a field can still be pressed. */
export function useLingeringFocus() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isFocused, setIsFocused] = useState(false);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    isFocused,
    focus() {
      clearTimeout(timer.current);
      setIsFocused(true);
    },
    blur() {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setIsFocused(false), LINGER_MS);
    },
  };
}
