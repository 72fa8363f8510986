import { endOfToday } from 'date-fns/endOfToday';
import { startOfToday } from 'date-fns/startOfToday';
import { useEffect, useState } from 'react';

import { useAppReopened } from './useAppState';

const readToday = () => startOfToday().getTime();

/** When today began. Whatever is still on the screen at midnight is redrawn. */
export function useToday() {
  const [today, setToday] = useState(readToday);

  useEffect(() => {
    const timer = setTimeout(() => setToday(readToday()), endOfToday().getTime() + 1 - Date.now());
    return () => clearTimeout(timer);
  }, [today]);
  // While the phone sleeps, timers stand still.
  useAppReopened(() => setToday(readToday()));
  return today;
}
