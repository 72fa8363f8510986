import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useFriendAction, type FriendActionInput } from '#/hooks/friends/useFriendAction';

/** Stands beside a person in a list: asks for their friendship, or opens what can be done about it. */
export function FriendActionButton(props: FriendActionInput) {
  const { isMutual, isPending, isOwnProfile, label, handlePress } = useFriendAction(props);
  if (isOwnProfile) return null;
  const look = isMutual
    ? ({ colorVariant: 'secondary', haptic: 'impactMedium' } as const)
    : isPending
      ? ({ colorVariant: 'tertiary', haptic: 'notificationWarning' } as const)
      : ({ colorVariant: 'primary', haptic: 'notificationSuccess' } as const);
  return (
    <ObluneMonoButton
      {...look}
      size="small"
      label={label}
      accessibilityLabel={`${label} ${props.profileFriend.displayName}`}
      onPress={handlePress}
    />
  );
}
