import { ScrollView } from 'react-native';

import { FriendSuggestionsList } from '#/components/friends/FriendSuggestionsList';
import { Loaded } from '#/components/placeholders/Loaded';
import { useRecommendedFriends } from '#/hooks/friends/useRecommendedFriends';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import type { SuggestedProfile } from '#/transformers/friend/types';
import { EmptyFriendsScreen } from './EmptyFriendsScreen';

/** Introduces some people to users without friends and requests. */
export function FriendsEmptyState() {
  const paddingBottom = useContentBottomPadding();
  const suggestions = useRecommendedFriends({ limit: 10, source: 'activity_friends_empty' });
  const renderList = (data: SuggestedProfile[], isLoading = false) => (
    <ScrollView contentContainerStyle={{ paddingTop: 16, paddingBottom }}>
      <FriendSuggestionsList data={data} isLoading={isLoading} onAddFriend={suggestions.onAddFriend} />
    </ScrollView>
  );
  return (
    <Loaded of={suggestions} waiting={renderList([], true)} empty={<EmptyFriendsScreen />}>
      {renderList}
    </Loaded>
  );
}
