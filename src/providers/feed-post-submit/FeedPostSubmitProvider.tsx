import { atom, useAtomValue } from 'jotai';
import { useEffect, useMemo, type PropsWithChildren } from 'react';

import { assertSession, currentSession, GivenUpError, isCurrentSession } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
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

/** By then, whoever has posted does something else. */
const LATE_MS = 2000;

const StateAtom = atom(NOTHING_SUBMITTED);

let queue: Promise<FeedPostQueue> | undefined;

/** Android may begin the screens anew while posts are on their way: a second queue would send them again. */
const getQueue = () =>
  (queue ??= withRetry(queueCode.load, { retries: Infinity }).then((createQueue) =>
    createQueue((state) => AppAtomStore.set(StateAtom, state)),
  ));

/** Outlives the forms whose posts it publishes, and tells every screen about their progress. */
export function FeedPostSubmitProvider({ children }: PropsWithChildren) {
  const state = useAtomValue(StateAtom);
  const profileId = useActiveProfileId();
  useEffect(() => {
    if (profileId !== undefined && keptOf('post').length > 0)
      void getQueue().then(({ restore }) => restore());
  }, [profileId]);
  const operations = useMemo(
    () => ({
      async submitFeedPost(request: FeedPostRequest) {
        const session = currentSession();
        if (isPostedAgain(request) && !(await confirmAgain())) throw new GivenUpError();
        assertSession(session);
        const id = keepPost(request);
        const writtenAt = Date.now();
        void getQueue().then(
          ({ submit }) => isCurrentSession(session) && submit(request, id, Date.now() - writtenAt > LATE_MS),
        );
      },
      retryFeedPost: () => getQueue().then(({ retry }) => retry()),
      dismissUpload: (uploadNumber?: number) => void getQueue().then(({ dismiss }) => dismiss(uploadNumber)),
    }),
    [],
  );
  const value = useMemo(() => ({ ...state, ...operations }), [state, operations]);

  return <FeedPostSubmitContext value={value}>{children}</FeedPostSubmitContext>;
}
