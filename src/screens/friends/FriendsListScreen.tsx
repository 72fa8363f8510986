import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useNavigatePrivateChatChannelOrRequestSafe } from '#/components/chats/useNavigatePrivateChatChannelOrRequestSafe';
import { PressableList } from '#/components/lists/PressableList';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useGetFriends } from '#/hooks/friends/useGetFriends';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { Color } from '#/theme/Color';
import type { DetailedFriend } from '#/transformers/friend/types';
import { FriendDetails } from './FriendDetails';

/** All of the user's friends. */
export function FriendsListScreen() {
  const friends = useGetFriends();
  useFocusEffect(
    useCallback(() => {
      Analytics.trackEvent(AnalyticsEvent.FRIENDS_LIST_SCREEN_VISITED);
    }, []),
  );
  return (
    <View style={styles.screen}>
      <PressableList
        data={friends.data}
        keyExtractor={({ profileId }) => String(profileId)}
        getItemLabel={({ displayName }) => displayName}
        onPressItem={({ profileId }) => navigateToProfile({ profileId })}
        renderItem={(friend) => <FriendRow friend={friend} />}
        isLoading={friends.isLoading}
        LoadingItem={FriendRowSkeleton}
        numberOfLoaders={10}
        // Offline, nothing fails: the request waits.
        error={friends.error ?? friends.isPaused}
        onRetry={friends.refetch}
        onEndReached={friends.fetchNextPage}
        onEndReachedThreshold={0.5}
        refreshing={friends.isRefetching}
        onRefresh={friends.refresh}
      />
    </View>
  );
}

function FriendRow({ friend }: { friend: DetailedFriend }) {
  const { t } = useLocalization();
  const openConversation = useNavigatePrivateChatChannelOrRequestSafe();
  const [isOpening, setIsOpening] = useState(false);
  const { profileId, displayName, picture, avatarColourMix } = friend;

  const write = async () => {
    setIsOpening(true);
    await openConversation({
      receiverProfileId: profileId,
      requestScreenParams: { picture, name: displayName, avatarColourMix },
    });
    setIsOpening(false);
  };
  return (
    <PressableListItem.Row>
      <FriendDetails friend={friend} />
      <ObluneMonoButton
        size="small"
        haptic="selection"
        label={t('friendsList.sendMessage')}
        accessibilityLabel={`${t('friendsList.sendMessage')} ${displayName}`}
        disabled={isOpening}
        onPress={() => void write()}
      />
    </PressableListItem.Row>
  );
}

const FriendRowSkeleton = () => <Skeleton height={48} radius={12} style={styles.skeleton} />;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  skeleton: { marginHorizontal: 16, marginBottom: 12 },
});
