import { useAtomValue } from 'jotai';

import { FriendshipStatus } from '#/api/oblune/graphql/generated';
import { ObluneSquareButton } from '#/components/buttons/ObluneSquareButton';
import { useAddFriend } from '#/hooks/friends/useAddFriend';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { OptimisticFriendshipStatusAtom } from '#/states/Friends/optimisticFriendshipStatusAtom';
import { Color } from '#/theme/Color';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { transformFeedPostAuthorToDetailedFriend } from '#/transformers/friend/detailedFriend';

/** Asks the author, and says so until the next start. Whoever was asked before that has no button. */
export function MusicFeedPostAddFriendButton({
  musicFeedPostAuthor: author,
}: {
  musicFeedPostAuthor: MusicFeedPost['author'];
}) {
  const { t } = useLocalization();
  const activeProfileId = useActiveProfileId();
  const { addFriend } = useAddFriend();
  const asked = useAtomValue(OptimisticFriendshipStatusAtom)[author.id];
  const isRequestSent = asked === FriendshipStatus.PENDING && author.friendshipStatus === asked;
  if (author.id === activeProfileId || (author.friendshipStatus !== null && !isRequestSent)) return null;

  return (
    <ObluneSquareButton
      haptic="impactMedium"
      label={t(`musicFeedPost.${isRequestSent ? 'requestSentButtonLabel' : 'addFriendButtonLabel'}`)}
      colorVariant={isRequestSent ? 'disabled' : 'primary'}
      labelStyle={isRequestSent && { color: Color.WHITE_50 }}
      disabled={isRequestSent}
      onPress={() =>
        addFriend({
          friend: transformFeedPostAuthorToDetailedFriend(author),
          source: 'music_feed_post',
          openNewFriendScreen: true,
          showSuccessToast: true,
        })
      }
    />
  );
}
