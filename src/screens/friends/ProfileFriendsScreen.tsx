import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { FriendActionButton } from '#/components/friends/FriendActionButton';
import { PressableList } from '#/components/lists/PressableList';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { PressableListItemSkeletonWithAvatar } from '#/components/lists/PressableListItemSkeletonWithAvatar';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { ObluneButtonSkeleton } from '#/components/skeletons/ObluneButtonSkeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { ScreenProps } from '#/navigation/routes';
import { formatHandle } from '#/transformers/formatting/names';
import type { ProfileFriend } from '#/transformers/friend/types';
import { useProfileFriends } from './useProfileFriends';

export function ProfileFriendsScreen({ route }: ScreenProps<'ProfileFriends'>) {
  const { t } = useLocalization();
  const { profileId, friendsCount } = route.params;
  useOwnerTitle(profileId);
  const friends = useProfileFriends(profileId);
  return (
    <PressableList
      of={friends}
      data={friends.data}
      keyExtractor={(friend) => String(friend.profileId)}
      getItemLabel={({ handle }) => formatHandle(handle)}
      onPressItem={(friend) => navigateToProfile({ profileId: friend.profileId })}
      renderItem={(friend) => <ProfileFriendsRowItem item={friend} />}
      headerProps={{ title: t('profileFriends.title'), count: friendsCount }}
      LoadingItem={ProfileFriendsRowItemSkeleton}
      EmptyListComponent={<Placeholder glyph="tabActivity" title={t('profileFriends.empty')} />}
      showsVerticalScrollIndicator={false}
    />
  );
}

const ProfileFriendsRowItem = ({ item }: { item: ProfileFriend }) => (
  <PressableListItem.Row>
    <AvatarWithDetails {...item} topText={formatHandle(item.handle)} bottomText={item.displayName} />
    <FriendActionButton
      profileFriend={item}
      friendshipStatus={item.watcherFriendshipStatus ?? null}
      source="profile_friends"
    />
  </PressableListItem.Row>
);

const ProfileFriendsRowItemSkeleton = () => (
  <PressableListItemSkeletonWithAvatar rightElement={<ObluneButtonSkeleton width={59} height={26} />} />
);
