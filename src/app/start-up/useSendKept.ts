import { useEffect } from 'react';

import { withRetry } from '#/core/withRetry';
import { useUserId } from '#/hooks/user/useUser';
import { keptOf, type KeptKind } from '#/services/changes/kept';

type Send = (body: any) => unknown;

/** The code that sends what goes by itself as soon as its owner is there again; null for what waits for a press, or has a queue. */
const SENDERS: Record<KeptKind, (() => Promise<Send>) | null> = {
  draft: null,
  'notification-preferences': async () =>
    (await import('#/screens/settings/changeNotificationPreferences')).changeNotificationPreferences,
  post: null,
  'quiz-result': async () => (await import('#/services/quiz/storeQuizResult')).storeQuizResult,
  'returned-post': null,
  'unanswered-change': null,
  'watched-ad': async () => (await import('#/services/ads/reportWatchedAd')).reportWatchedAd,
};

export async function sendKept(kind: KeptKind, load: () => Promise<Send>) {
  if (keptOf(kind).length === 0) return;
  const send = await withRetry(load, { retries: Infinity });
  for (const { body } of keptOf(kind)) void send(body);
}

/** Whatever the app was closed over, or the session has ended over, goes on when somebody is back. */
export function useSendKept(isStarting: boolean) {
  const userId = useUserId();
  useEffect(() => {
    if (isStarting || userId === null) return;
    for (const [kind, load] of Object.entries(SENDERS)) if (load) void sendKept(kind as KeptKind, load);
  }, [isStarting, userId]);
}
