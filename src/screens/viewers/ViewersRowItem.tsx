import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { ChatChannelTag } from '#/components/chats/ChatChannelTag';
import { FriendActionButton } from '#/components/friends/FriendActionButton';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { PressableListItemSkeletonWithAvatar } from '#/components/lists/PressableListItemSkeletonWithAvatar';
import { ObluneButtonSkeleton } from '#/components/skeletons/ObluneButtonSkeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { Viewer } from '#/transformers/viewers/viewer';

export function ViewersRowItem({ item }: { item: Viewer }) {
  const { t } = useLocalization();
  const [room] = item.chatChannels;
  return (
    <PressableListItem.Row>
      <AvatarWithDetails
        {...item}
        topText={item.displayName}
        bottomText={
          item.context ? `${t('viewers.timeDiffPlayed')} ${item.formattedViewedAt}` : item.formattedViewedAt
        }
        bottomPicture={item.context?.image}
        chatRoomTag={room && <ChatChannelTag {...room} />}
      />
      <FriendActionButton profileFriend={item} friendshipStatus={item.friendshipStatus} source="viewers" />
    </PressableListItem.Row>
  );
}

export const ViewersRowItemSkeleton = () => (
  <PressableListItemSkeletonWithAvatar rightElement={<ObluneButtonSkeleton width={59} height={26} />} />
);
