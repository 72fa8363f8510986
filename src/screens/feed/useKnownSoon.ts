import { useIsFocused } from '@react-navigation/native';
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

/** What comes late would push away the posts that are read below it: it stays out until nobody is looking. */
export function useHasRoomAbove(areRead: boolean, isKnown: boolean) {
  const isFocused = useIsFocused();
  const [isLate, setIsLate] = useState(false);
  const isLateNow = isFocused && (isLate || (areRead && !isKnown));
  if (isLateNow !== isLate) setIsLate(isLateNow);
  return !isLateNow;
}
