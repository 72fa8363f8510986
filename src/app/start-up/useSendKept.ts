import { useEffect } from 'react';

import { withRetry } from '#/core/withRetry';
import { useUserId } from '#/hooks/user/useUser';
import { keptOf, type KeptKind } from '#/services/changes/kept';

type Send = (body: any) => unknown;

/** What goes by itself as soon as its owner is there again, and the code that sends it. */
const SENDERS: Partial<Record<KeptKind, () => Promise<Send>>> = {
  'notification-preferences': async () =>
    (await import('#/screens/settings/changeNotificationPreferences')).changeNotificationPreferences,
  'quiz-result': async () => (await import('#/services/quiz/storeQuizResult')).storeQuizResult,
  'watched-ad': async () => (await import('#/services/ads/reportWatchedAd')).reportWatchedAd,
};

async function sendKept(kind: KeptKind, load: () => Promise<Send>) {
  if (keptOf(kind).length === 0) return;
  const send = await withRetry(load, { retries: Infinity });
  for (const { body } of keptOf(kind)) void send(body);
}

/** Whatever the app was closed over, or the session has ended over, goes on when somebody is back. */
export function useSendKept(isStarting: boolean) {
  const userId = useUserId();
  useEffect(() => {
    if (isStarting || userId === null) return;
    for (const [kind, load] of Object.entries(SENDERS)) void sendKept(kind as KeptKind, load);
  }, [isStarting, userId]);
}
