import { useEffect, useMemo, useState, type PropsWithChildren } from 'react';

import { assertSession, currentSession, GivenUpError, isCurrentSession } from '#/core/session/currentSession';
import { withRetry } from '#/core/withRetry';
import {
  FeedPostSubmitContext,
  isPostedAgain,
  keepPost,
  NOTHING_SUBMITTED,
} from '#/hooks/feed/useFeedPostSubmit';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { createLaterCode } from '#/platform/loading/laterCode';
import { confirmAgain } from '#/services/changes/confirmAgain';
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
      async submitFeedPost(request: FeedPostRequest) {
        const session = currentSession();
        if (isPostedAgain(request) && !(await confirmAgain())) throw new GivenUpError();
        assertSession(session);
        const id = keepPost(request);
        void getQueue().then(({ submit }) => isCurrentSession(session) && submit(request, id));
      },
      retryFeedPost: () => getQueue().then(({ retry }) => retry()),
      dismissUpload: (uploadNumber?: number) => void getQueue().then(({ dismiss }) => dismiss(uploadNumber)),
    }),
    [getQueue],
  );
  const value = useMemo(() => ({ ...state, ...operations }), [state, operations]);

  return <FeedPostSubmitContext value={value}>{children}</FeedPostSubmitContext>;
}
