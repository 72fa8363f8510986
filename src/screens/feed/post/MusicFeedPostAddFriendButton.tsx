import { useState } from 'react';

import { FriendshipStatus } from '#/api/oblune/graphql/generated';
import { ObluneSquareButton } from '#/components/buttons/ObluneSquareButton';
import { useAddFriend } from '#/hooks/friends/useAddFriend';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { transformFeedPostAuthorToDetailedFriend } from '#/transformers/friend/detailedFriend';

interface Props {
  musicFeedPostAuthor: MusicFeedPost['author'];
  /** What to reload once the author has been asked. */
  musicFeedPostId?: number;
  musicFeedPostReplyId?: number;
}

export function MusicFeedPostAddFriendButton({ musicFeedPostAuthor: author, ...shown }: Props) {
  const { t } = useLocalization();
  const activeProfileId = useActiveProfileId();
  const { addFriend } = useAddFriend();
  const [isRequestSent, setIsRequestSent] = useState(false);
  const isKnown = isRequestSent
    ? author.friendshipStatus === FriendshipStatus.MUTUAL
    : author.friendshipStatus !== null;
  if (author.id === activeProfileId || isKnown) return null;

  const add = () => {
    addFriend({
      ...shown,
      friend: transformFeedPostAuthorToDetailedFriend(author),
      source: 'music_feed_post',
      openNewFriendScreen: true,
      showSuccessToast: true,
      onError: () => setIsRequestSent(false),
    });
    setIsRequestSent(true);
  };
  return (
    <ObluneSquareButton
      haptic="impactMedium"
      label={t(`musicFeedPost.${isRequestSent ? 'requestSentButtonLabel' : 'addFriendButtonLabel'}`)}
      colorVariant={isRequestSent ? 'disabled' : 'primary'}
      labelStyle={isRequestSent && { color: Color.WHITE_50 }}
      disabled={isRequestSent}
      onPress={add}
    />
  );
}
