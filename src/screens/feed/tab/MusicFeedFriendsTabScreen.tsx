import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { FeedScope, InviteFriendsGateContext } from '#/api/oblune/graphql/generated';
import { useGetFeedPostsByScope } from '#/hooks/feed/useGetFeedPostsByScope';
import {
  useInvalidateGetMusicFeedPostsByScope,
  useInvalidateGetSpendableProfileBalances,
} from '#/hooks/invalidation/useInvalidations';
import { useInviteFriendsGate } from '#/hooks/invite-friends/useInviteFriendsGate';
import { useHasRoomAbove, useKnownSoon } from '../useKnownSoon';
import { DspInviteFeedBanner } from '../strip/DspInviteFeedBanner';
import { MusicFeedFriendsEmpty } from './FeedEmptyStates';
import { MusicPostFeedList } from './MusicPostFeedList';

export function MusicFeedFriendsTabScreen() {
  const feed = useGetFeedPostsByScope({ scope: FeedScope.FRIENDS });
  const gate = useInviteFriendsGate(InviteFriendsGateContext.DspRecentlyPlayed);
  const isHeaderKnown = useKnownSoon(gate.isFetched);
  const hasPosts = feed.posts.length > 0;
  const hasRoomAbove = useHasRoomAbove(isHeaderKnown && hasPosts, gate.isFetched);
  useRefetchMusicFeedFriendsTabOnFocus();
  return (
    <MusicPostFeedList
      feed={feed}
      EmptyComponent={<MusicFeedFriendsEmpty />}
      ListHeaderComponent={isHeaderKnown && hasPosts && hasRoomAbove ? <DspInviteFeedBanner /> : null}
      isHeaderKnown={isHeaderKnown}
    />
  );
}

/** Friends may have posted in the meantime. */
function useRefetchMusicFeedFriendsTabOnFocus() {
  const invalidateScope = useInvalidateGetMusicFeedPostsByScope();
  const invalidateBalances = useInvalidateGetSpendableProfileBalances();
  const isFirstVisit = useRef(true);
  useFocusEffect(
    useCallback(() => {
      // The list loads by itself when it first shows.
      if (!isFirstVisit.current) invalidateScope(FeedScope.FRIENDS);
      isFirstVisit.current = false;
      void invalidateBalances();
    }, [invalidateScope, invalidateBalances]),
  );
}
