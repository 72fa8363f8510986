import { onlineManager } from '@tanstack/react-query';

import { createListeners } from '#/platform/observable';
import { growingPause } from '#/utils/growingPause';

const signals = createListeners<true>();

/** Somebody is waiting for it, or the connection is back. */
export const sendAgainNow = () => signals.tell(true);

onlineManager.subscribe((isOnline) => isOnline && sendAgainNow());

/** Longer after each failure. Resolves to true when it was cut short. */
export const waitToSendAgain = (triedBefore: number) => signals.next(growingPause(triedBefore));
