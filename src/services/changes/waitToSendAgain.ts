import { onlineManager } from '@tanstack/react-query';

import { growingPause } from '#/utils/growingPause';

const waiting = new Set<() => void>();

/** Somebody is waiting for it, or the connection is back. */
export const sendAgainNow = () => waiting.forEach((goOn) => goOn());

onlineManager.subscribe((isOnline) => isOnline && sendAgainNow());

/** Longer after each failure. */
export const waitToSendAgain = (triedBefore: number) =>
  new Promise<void>((resolve) => {
    const goOn = () => {
      clearTimeout(timer);
      waiting.delete(goOn);
      resolve();
    };
    const timer = setTimeout(goOn, growingPause(triedBefore));
    waiting.add(goOn);
  });
