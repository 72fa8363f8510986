import type { FlashListRef } from '@shopify/flash-list';

import { PressableList } from '#/components/lists/PressableList';
import { useScrollToTopRef } from '#/hooks/lists/useScrollToTopRef';
import { useLocalization } from '#/hooks/localization/useLocalization';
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
  const { friends, requests, named, ...screen } = useFriendsScreen();
  if (screen.isEmptyScreen) return <FriendsEmptyState />;
  // Offline, nothing fails: the request waits.
  const error = requests.error ?? requests.isPaused;
  return (
    <PressableList
      listRef={listRef}
      data={named}
      keyExtractor={({ profileId }) => String(profileId)}
      getItemLabel={({ displayName }) => displayName}
      onPressItem={({ profileId }) => navigateToProfile({ profileId })}
      renderItem={(request) => (
        <FriendRequestRow
          request={request}
          onPressAccept={() => screen.acceptFriendRequest(request)}
          onPressReject={() => screen.rejectFriendRequest(request)}
        />
      )}
      ListHeaderComponent={<FriendsCarousel friends={friends} hideListTitle={screen.hasNoRequests} />}
      isLoading={!error && !screen.hasNoRequests}
      LoadingItem={FriendRequestRowSkeleton}
      error={error}
      onRetry={requests.refetch}
      EmptyListComponent={
        <EmptyFriendsScreen
          title={t('friends.noRequests.title')}
          description={t('friends.noRequests.description')}
          callToAction={t('friends.noRequests.callToAction')}
        />
      }
      isLoadingMore={requests.isFetchingNextPage && named.length > 0}
      onEndReached={requests.fetchNextPage}
      refreshing={screen.refreshing}
      onRefresh={screen.onRefresh}
      showsVerticalScrollIndicator={false}
    />
  );
}
