import { useEffect, useState } from 'react';

const PATIENCE_MS = 1000;

/** For what would jump once something above it comes: true when that is known, or has taken too long. */
export function useKnownSoon(isKnown: boolean) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isKnown || isLate;
}
