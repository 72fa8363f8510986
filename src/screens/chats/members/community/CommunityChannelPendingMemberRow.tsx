import { StyleSheet, View } from 'react-native';

import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { PressableListItemSkeletonWithAvatar } from '#/components/lists/PressableListItemSkeletonWithAvatar';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { formatHandle } from '#/transformers/formatting/names';
import type { PublicProfile } from '#/transformers/profile/types';

interface Props {
  profile: PublicProfile;
  onAccept(): void;
  onDecline(): void;
  isAccepting: boolean;
  isDeclining: boolean;
}

/** Somebody who waits to be let in. */
export function CommunityChannelPendingMemberRow({
  profile,
  onAccept,
  onDecline,
  isAccepting,
  isDeclining,
}: Props) {
  const { t } = useLocalization();
  const accept = t('channel.members.acceptButton');
  const decline = t('channel.members.declineButton');
  return (
    <PressableListItem.Row>
      <AvatarWithDetails
        topText={formatHandle(profile.handle)}
        bottomText={profile.name}
        picture={profile.picture}
        avatarColourMix={profile.avatarColourMix}
      />
      <View style={styles.buttons}>
        <ObluneMonoButton
          size="small"
          label={accept}
          accessibilityLabel={`${accept} ${profile.name}`}
          isLoading={isAccepting}
          disabled={isDeclining}
          onPress={onAccept}
        />
        <ObluneMonoButton
          size="small"
          colorVariant="tertiary"
          label={decline}
          accessibilityLabel={`${decline} ${profile.name}`}
          isLoading={isDeclining}
          disabled={isAccepting}
          onPress={onDecline}
        />
      </View>
    </PressableListItem.Row>
  );
}

export const CommunityChannelPendingMemberRowSkeleton = () => (
  <PressableListItemSkeletonWithAvatar
    rightElement={
      <View style={styles.buttons}>
        <Skeleton width={64} height={30} radius={15} />
        <Skeleton width={64} height={30} radius={15} />
      </View>
    }
  />
);

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 8 } });
