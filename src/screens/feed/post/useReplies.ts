import { useState } from 'react';

import { useGetMusicFeedPostReplies } from '#/hooks/feed/useGetMusicFeedPostReplies';

interface Wanted {
  feedPostId: number;
  /** The reply whose own replies are shown. */
  feedPostReplyId?: number;
  /** The reply that a notification is about. */
  highlightedReplyId?: number;
}

/**
 * The replies to a post or a reply. The subject of a notification is shown alone until the person asks for
 * the others.
 */
export function useReplies({ highlightedReplyId, ...wanted }: Wanted) {
  const [wantsAll, setWantsAll] = useState(highlightedReplyId === undefined);
  const isHighlighting = !wantsAll && highlightedReplyId !== undefined;
  const replies = useGetMusicFeedPostReplies({
    ...wanted,
    ...(isHighlighting && { replyIds: [highlightedReplyId] }),
  });
  // It may be gone by now.
  if (isHighlighting && replies.isSuccess && replies.data.length === 0) setWantsAll(true);
  return {
    ...replies,
    isRefreshing: replies.isRefetching,
    isHighlighting,
    showAll: () => setWantsAll(true),
  };
}
