import { FriendshipStatus } from '#/api/oblune/graphql/generated';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useAddFriend } from '#/hooks/friends/useAddFriend';
import { useFriendActionSheet } from '#/hooks/friends/useFriendActionSheet';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { transformMusicPostLikeToProfileFriend, type MusicPostLike } from './musicPostLike';

const LOOKS = {
  [FriendshipStatus.MUTUAL]: {
    label: 'viewers.addFriendButton.friendsLabel',
    colorVariant: 'secondary',
    haptic: 'impactMedium',
  },
  [FriendshipStatus.PENDING]: {
    label: 'viewers.addFriendButton.requestSentLabel',
    colorVariant: 'tertiary',
    haptic: 'notificationWarning',
  },
  none: {
    label: 'viewers.addFriendButton.addLabel',
    colorVariant: 'primary',
    haptic: 'notificationSuccess',
  },
} as const;

interface Props {
  like: MusicPostLike;
  source: string;
}

/** Adds the person who likes the post as a friend; for a friend it opens the menu about them. */
export function AddFriendButton({ like, source }: Props) {
  const { t } = useLocalization();
  const { addFriend } = useAddFriend();
  const openSheet = useFriendActionSheet();
  const isOwn = useActiveProfileId() === like.profileId;
  if (isOwn) return null;

  const status = like.friendshipStatus;
  const isKnown = status === FriendshipStatus.MUTUAL || status === FriendshipStatus.PENDING;
  const { label, ...look } = LOOKS[isKnown ? status : 'none'];
  const add = () => {
    Analytics.trackEvent(AnalyticsEvent.MUSIC_FEED_LIKES_ADD_FRIEND_CLICKED);
    addFriend({
      friend: transformMusicPostLikeToProfileFriend(like),
      source,
      openNewFriendScreen: true,
    });
  };
  return (
    <ObluneMonoButton
      {...look}
      size="small"
      label={t(label)}
      accessibilityLabel={`${t(label)} ${like.name}`}
      onPress={isKnown ? () => openSheet(transformMusicPostLikeToProfileFriend(like)) : add}
    />
  );
}
