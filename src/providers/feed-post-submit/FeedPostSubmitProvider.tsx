import { useEffect, useMemo, useState, type PropsWithChildren } from 'react';

import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { withRetry } from '#/core/withRetry';
import { FeedPostSubmitContext, keepPost, NOTHING_SUBMITTED } from '#/hooks/feed/useFeedPostSubmit';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { createLaterCode } from '#/platform/loading/laterCode';
import { keptOf } from '#/services/changes/kept';
import type { FeedPostRequest } from '#/transformers/feed/types';
import type { FeedPostQueue } from './createFeedPostQueue';

const queueCode = createLaterCode(async () => (await import('./createFeedPostQueue')).createFeedPostQueue);

/** Outlives the forms whose posts it publishes, and tells every screen about their progress. */
export function FeedPostSubmitProvider({ children }: PropsWithChildren) {
  const [state, setState] = useState(NOTHING_SUBMITTED);

  const getQueue = useMemo(() => {
    let queue: Promise<FeedPostQueue> | undefined;
    const load = () => withRetry(queueCode.load, { retries: Infinity });
    return () => (queue ??= load().then((createQueue) => createQueue(setState)));
  }, []);
  const profileId = useActiveProfileId();
  useEffect(() => {
    if (profileId !== undefined && keptOf('post').length > 0)
      void getQueue().then(({ restore }) => restore());
  }, [getQueue, profileId]);
  const operations = useMemo(
    () => ({
      submitFeedPost(request: FeedPostRequest) {
        const session = currentSession();
        const id = keepPost(request);
        void getQueue().then(({ submit }) => isCurrentSession(session) && submit(request, id));
      },
      retryFeedPost: () => void getQueue().then(({ retry }) => retry()),
      dismissUpload: (uploadNumber?: number) => void getQueue().then(({ dismiss }) => dismiss(uploadNumber)),
    }),
    [getQueue],
  );
  const value = useMemo(() => ({ ...state, ...operations }), [state, operations]);

  return <FeedPostSubmitContext value={value}>{children}</FeedPostSubmitContext>;
}
