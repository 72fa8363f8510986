import { useEffect, useMemo, useState, type PropsWithChildren } from 'react';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import {
  FeedPostSubmitContext,
  NOTHING_SUBMITTED,
  type FeedPostRequest,
} from '#/hooks/feed/useFeedPostSubmit';
import { createLaterCode } from '#/platform/loading/laterCode';
import type { FeedPostQueue } from './createFeedPostQueue';
import { UnpublishedPostsAtom } from './unpublishedPosts';

const queueCode = createLaterCode(async () => (await import('./createFeedPostQueue')).createFeedPostQueue);

/** Outlives the forms whose posts it publishes, and tells every screen about their progress. */
export function FeedPostSubmitProvider({ children }: PropsWithChildren) {
  const [state, setState] = useState(NOTHING_SUBMITTED);

  const getQueue = useMemo(() => {
    let queue: Promise<FeedPostQueue> | undefined;
    return () => (queue ??= queueCode.load().then((createQueue) => createQueue(setState)));
  }, []);
  useEffect(() => {
    if (AppAtomStore.get(UnpublishedPostsAtom).length > 0) void getQueue();
  }, [getQueue]);
  const operations = useMemo(
    () => ({
      submitFeedPost: (request: FeedPostRequest) => void getQueue().then(({ submit }) => submit(request)),
      retryFeedPost: () => void getQueue().then(({ retry }) => retry()),
      dismissUpload: (uploadNumber?: number) => void getQueue().then(({ dismiss }) => dismiss(uploadNumber)),
    }),
    [getQueue],
  );
  const value = useMemo(() => ({ ...state, ...operations }), [state, operations]);

  return <FeedPostSubmitContext value={value}>{children}</FeedPostSubmitContext>;
}
