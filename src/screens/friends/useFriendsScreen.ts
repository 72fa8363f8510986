import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useAddFriend } from '#/hooks/friends/useAddFriend';
import { useGetFriendRequests, useGetFriends } from '#/hooks/friends/useGetFriends';
import { useIgnoreFriendRequest } from '#/hooks/friends/useIgnoreFriendRequest';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { isAnonymousFriend } from '#/transformers/friend/detailedFriend';
import type { AnonymousFriend, DetailedFriend } from '#/transformers/friend/types';

const isNamed = (request: DetailedFriend | AnonymousFriend): request is DetailedFriend =>
  !isAnonymousFriend(request);

function useRefetchFriendsTabOnFocus() {
  useFocusEffect(
    useCallback(() => {
      void queryClient.refetchQueries({ queryKey: [InvalidateQueryKeys.GetFriendRequests] });
      void queryClient.refetchQueries({ queryKey: [InvalidateQueryKeys.GetFriends] });
    }, []),
  );
}

export function useFriendsScreen() {
  const friends = useGetFriends();
  const requests = useGetFriendRequests();
  const { addFriend } = useAddFriend();
  const { ignoreFriend } = useIgnoreFriendRequest();
  useRefetchFriendsTabOnFocus();
  const { refreshing, onRefresh: refresh } = usePullToRefresh({
    refetch: () => Promise.all([friends.refetch(), requests.refetch()]),
    isPaused: friends.isPaused || requests.isPaused,
  });

  // Anonymous requests can neither be shown nor answered.
  const data = requests.data.filter(isNamed);
  const isEmpty = (list: typeof friends | typeof requests, rows: unknown[]) =>
    list.isSuccess && !list.hasNextPage && rows.length === 0;
  return {
    ...requests,
    data,
    friends,
    // Those that follow may have a name.
    isPending: requests.isPending || (data.length === 0 && requests.hasNextPage),
    hasNoRequests: isEmpty(requests, data),
    isEmptyScreen: isEmpty(requests, data) && isEmpty(friends, friends.data),
    acceptFriendRequest: (friend: DetailedFriend) =>
      addFriend({ friend, source: 'friends', isOnlyAcceptance: true }),
    rejectFriendRequest: ignoreFriend,
    refreshing,
    refresh,
  };
}
