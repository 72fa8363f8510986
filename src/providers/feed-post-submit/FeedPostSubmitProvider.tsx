import { useEffect, useEffectEvent, useMemo, useState, type PropsWithChildren } from 'react';

import {
  FeedPostSubmitContext,
  NOTHING_SUBMITTED,
  type FeedPostRequest,
} from '#/hooks/feed/useFeedPostSubmit';
import { useActiveProfile } from '#/hooks/user/useUser';
import { createLaterCode } from '#/platform/loading/laterCode';
import { keptOf } from '#/services/changes/kept';
import type { FeedPostQueue } from './createFeedPostQueue';

const queueCode = createLaterCode(async () => (await import('./createFeedPostQueue')).createFeedPostQueue);

/** Outlives the forms whose posts it publishes, and tells every screen about their progress. */
export function FeedPostSubmitProvider({ children }: PropsWithChildren) {
  const [state, setState] = useState(NOTHING_SUBMITTED);

  const getQueue = useMemo(() => {
    let queue: Promise<FeedPostQueue> | undefined;
    return () => (queue ??= queueCode.load().then((createQueue) => createQueue(setState)));
  }, []);
  const profile = useActiveProfile();
  const restore = useEffectEvent(() => {
    if (!profile || keptOf('post').length === 0) return;
    void getQueue().then((queue) => queue.restore(profile));
  });
  const profileId = profile?.id;
  useEffect(() => restore(), [profileId]);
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
