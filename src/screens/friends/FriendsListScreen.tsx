import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { PressableList } from '#/components/lists/PressableList';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { PressableListItemSkeletonWithAvatar } from '#/components/lists/PressableListItemSkeletonWithAvatar';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { ObluneButtonSkeleton } from '#/components/skeletons/ObluneButtonSkeleton';
import { useGetFriends } from '#/hooks/friends/useGetFriends';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import type { DetailedFriend } from '#/transformers/friend/types';
import { FriendDetails } from './FriendDetails';
import { useOpenConversation } from './useOpenConversation';

/** All of the user's friends. */
export function FriendsListScreen() {
  const { t } = useLocalization();
  const friends = useGetFriends();
  useFocusEffect(
    useCallback(() => {
      Analytics.trackEvent(AnalyticsEvent.FRIENDS_LIST_SCREEN_VISITED);
    }, []),
  );
  return (
    <PressableList
      data={friends.data}
      keyExtractor={({ profileId }) => String(profileId)}
      getItemLabel={({ displayName }) => displayName}
      onPressItem={({ profileId }) => navigateToProfile({ profileId })}
      renderItem={(friend) => <FriendRow friend={friend} />}
      of={friends}
      LoadingItem={FriendRowSkeleton}
      EmptyListComponent={<Placeholder glyph="tabActivity" title={t('profileFriends.empty')} />}
      isLoadingMore={false}
      onEndReachedThreshold={0.5}
    />
  );
}

function FriendRow({ friend }: { friend: DetailedFriend }) {
  const { t } = useLocalization();
  const { isOpening, open } = useOpenConversation(friend);

  return (
    <PressableListItem.Row>
      <FriendDetails friend={friend} />
      <ObluneMonoButton
        size="small"
        haptic="selection"
        label={t('friendsList.sendMessage')}
        accessibilityLabel={`${t('friendsList.sendMessage')} ${friend.displayName}`}
        disabled={isOpening}
        onPress={open}
      />
    </PressableListItem.Row>
  );
}

const FriendRowSkeleton = () => (
  <PressableListItemSkeletonWithAvatar rightElement={<ObluneButtonSkeleton width={76} height={26} />} />
);
