import { useEffect } from 'react';

import { withRetry } from '#/core/withRetry';
import { useUserId } from '#/hooks/user/useUser';
import { keptOf, type Kept, type KeptKind } from '#/services/changes/kept';

type Senders = { [Kind in KeptKind]: (() => Promise<(body: Kept<Kind>['body']) => unknown>) | null };

/** The code that sends what goes by itself as soon as its owner is there again; null for what waits for a press, or has a queue. */
const SENDERS: Senders = {
  draft: null,
  'notification-preferences': async () =>
    (await import('#/screens/settings/changeNotificationPreferences')).changeNotificationPreferences,
  post: null,
  'quiz-result': async () => (await import('#/services/quiz/storeQuizResult')).storeQuizResult,
  'returned-post': null,
  'unanswered-change': null,
  'watched-ad': async () => (await import('#/services/ads/reportWatchedAd')).reportWatchedAd,
};

export async function sendKept<Kind extends KeptKind>(kind: Kind, load = SENDERS[kind]) {
  if (!load || keptOf(kind).length === 0) return;
  const send = await withRetry(load, { retries: Infinity });
  for (const { body } of keptOf(kind)) void send(body);
}

/** What the app was closed over, or the session has ended over, goes on when somebody is back. */
export function useSendKept(isStarting: boolean) {
  const userId = useUserId();
  useEffect(() => {
    if (isStarting || userId === null) return;
    for (const kind of Object.keys(SENDERS) as KeptKind[]) void sendKept(kind);
  }, [isStarting, userId]);
}
