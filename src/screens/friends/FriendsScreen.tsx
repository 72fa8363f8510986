import type { FlashListRef } from '@shopify/flash-list';

import { PressableList } from '#/components/lists/PressableList';
import { useScrollToTopRef } from '#/hooks/lists/useScrollToTopRef';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useHaveBothFailed } from '#/hooks/query/useReadState';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { DetailedFriend } from '#/transformers/friend/types';
import { EmptyFriendsScreen } from './EmptyFriendsScreen';
import { FriendRequestRow, FriendRequestRowSkeleton } from './FriendRequestRow';
import { FriendsCarousel } from './FriendsCarousel';
import { FriendsEmptyState } from './FriendsEmptyState';
import { useFriendsScreen } from './useFriendsScreen';

/** The user's friends, and below them who wants to be one. */
export function FriendsScreen() {
  const { t } = useLocalization();
  const listRef = useScrollToTopRef<FlashListRef<DetailedFriend>>();
  const requests = useFriendsScreen();
  const hasFailed = useHaveBothFailed(requests.friends, requests);
  if (requests.isEmptyScreen) return <FriendsEmptyState />;
  return (
    <PressableList
      listRef={listRef}
      data={requests.data}
      keyExtractor={({ profileId }) => String(profileId)}
      getItemLabel={({ displayName }) => displayName}
      onPressItem={({ profileId }) => navigateToProfile({ profileId })}
      renderItem={(request) => (
        <FriendRequestRow
          request={request}
          onPressAccept={() => requests.acceptFriendRequest(request)}
          onPressReject={() => requests.rejectFriendRequest(request)}
        />
      )}
      ListHeaderComponent={
        hasFailed ? null : (
          <FriendsCarousel friends={requests.friends} hideListTitle={requests.hasNoRequests} />
        )
      }
      of={requests}
      LoadingItem={FriendRequestRowSkeleton}
      EmptyListComponent={
        <EmptyFriendsScreen
          title={t('friends.noRequests.title')}
          description={t('friends.noRequests.description')}
          callToAction={t('friends.noRequests.callToAction')}
        />
      }
      isLoadingMore={requests.isFetchingNextPage && requests.data.length > 0}
      refreshing={requests.refreshing}
      showsVerticalScrollIndicator={false}
    />
  );
}
