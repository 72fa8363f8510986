import { Avatar } from '#/components/avatars/Avatar';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { MusicFeedPost } from '#/transformers/feed/types';

interface Props extends Pick<MusicFeedPost, 'author'> {
  size: number;
}

export const MusicFeedPostCardPressableAvatar = ({ author, size }: Props) => (
  <PressableOpacity
    accessibilityLabel={author.handle}
    haptic="selection"
    onPress={() => navigateToProfile({ profileId: author.id, handle: author.handle, isArtist: false })}
  >
    <Avatar
      size={size}
      imageAvatarProps={{ src: author.picture }}
      letterAvatarProps={{ text: author.handle, avatarColourMix: author.avatarColourMix }}
    />
  </PressableOpacity>
);

export const MusicFeedPostCardPressableAvatarSkeleton = ({ size }: { size: number }) => (
  <Skeleton width={size} height={size} radius="round" />
);
