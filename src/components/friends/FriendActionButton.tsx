import { FriendshipStatus } from '#/api/oblune/graphql/generated';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useAddFriend } from '#/hooks/friends/useAddFriend';
import { useFriendActionSheet } from '#/hooks/friends/useFriendActionSheet';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ProfileFriend } from '#/transformers/friend/types';

interface Props {
  profileFriend: ProfileFriend;
  friendshipStatus: FriendshipStatus | null;
  /** Where the button stands, for the analytics. */
  source: string;
}

function useFriendAction({ profileFriend, friendshipStatus, source }: Props) {
  const { t } = useLocalization();
  const { addFriend } = useAddFriend();
  const openFriendActionSheet = useFriendActionSheet();
  if (friendshipStatus === FriendshipStatus.MUTUAL) {
    return {
      label: t('profileFriends.actionButton.friendLabel'),
      colorVariant: 'secondary',
      haptic: 'impactMedium',
      onPress: () => openFriendActionSheet(profileFriend),
    } as const;
  }
  if (friendshipStatus === FriendshipStatus.PENDING) {
    return {
      label: t('profileFriends.actionButton.requestSentLabel'),
      colorVariant: 'tertiary',
      haptic: 'notificationWarning',
    } as const;
  }
  return {
    label: t('profileFriends.actionButton.addLabel'),
    colorVariant: 'primary',
    haptic: 'notificationSuccess',
    onPress: () => addFriend({ friend: profileFriend, source }),
  } as const;
}

/** Stands beside a person in a list: asks for their friendship, or opens what can be done about it. */
export function FriendActionButton(props: Props) {
  const action = useFriendAction(props);
  const { profileId, displayName } = props.profileFriend;
  if (useActiveProfileId() === profileId) return null;
  return <ObluneMonoButton {...action} size="small" accessibilityLabel={`${action.label} ${displayName}`} />;
}
