import type { FlashListRef, ViewToken } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';

import { ViewFeedPostDocument } from '#/api/oblune/graphql/generated';
import { useScrollToTopRef } from '#/hooks/lists/useScrollToTopRef';
import { useSteady } from '#/hooks/state/useSteady';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { change, operation } from '#/services/changes/change';
import { getIsFeedPostOptimistic } from '#/transformers/feed/musicFeedPostType';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { dropUndefined } from '#/utils/dropUndefined';

const reportView = (profileId: number, feedPostId: number) =>
  change({
    of: `views of post ${feedPostId}`,
    ...operation(ViewFeedPostDocument, { input: { profileId, feedPostId } }),
    isRepeatable: true,
    failure: null,
  });

function trackSeen({ feedPostId, text, track, author, postType }: MusicFeedPost) {
  const properties = {
    music_post_id: feedPostId,
    post_text: text,
    track_id: track?.investorFeedSongId,
    track_name: track?.trackName,
    artist_name: track?.artistName,
    author_id: author.id,
    post_type: postType,
  };
  Analytics.trackEvent(AnalyticsEvent.MUSIC_FEED_POST_SEEN, dropUndefined(properties));
}

/** Reports each post seen in a list once, and scrolls the list up when its tab is pressed again. */
export function useMusicFeedTab(posts: readonly MusicFeedPost[]) {
  const profileId = useActiveProfileId();
  const reported = useRef(new Set<number>());
  const listRef = useScrollToTopRef<FlashListRef<MusicFeedPost>>();

  // The list reports visible indexes, so another post at an old index would go unnoticed.
  const first = posts[0]?.listKey;
  useEffect(() => {
    try {
      listRef.current?.recomputeViewableItems();
    } catch {
      // With fewer posts than before, it looks for one that has gone. It finds the others at its next layout.
    }
  }, [first, listRef]);

  const onViewableItemsChanged = useSteady(
    ({ viewableItems }: { viewableItems: ViewToken<MusicFeedPost>[] }) => {
      for (const { item: post } of viewableItems) {
        const { feedPostId } = post;
        if (reported.current.has(feedPostId) || getIsFeedPostOptimistic(feedPostId)) continue;
        trackSeen(post);
        reported.current.add(feedPostId);
        if (profileId !== undefined) void reportView(profileId, feedPostId);
      }
    },
  );
  return { listRef, onViewableItemsChanged };
}
