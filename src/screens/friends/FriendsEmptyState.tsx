import { ScrollView } from 'react-native';

import { FriendSuggestionsList } from '#/components/friends/FriendSuggestionsList';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { useRecommendedFriends } from '#/hooks/friends/useRecommendedFriends';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { EmptyFriendsScreen } from './EmptyFriendsScreen';

/** Introduces some people to users without friends and requests. */
export function FriendsEmptyState() {
  const paddingBottom = useContentBottomPadding();
  const { data, isLoading, isError, refetch, onAddFriend } = useRecommendedFriends({
    limit: 10,
    source: 'activity_friends_empty',
  });
  if (isError) return <ErrorPlaceholder onRetry={refetch} />;
  if (!isLoading && data.length === 0) return <EmptyFriendsScreen />;
  return (
    <ScrollView contentContainerStyle={{ paddingTop: 16, paddingBottom }}>
      <FriendSuggestionsList data={data} isLoading={isLoading} onAddFriend={onAddFriend} />
    </ScrollView>
  );
}
