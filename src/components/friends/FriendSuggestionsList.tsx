import { useAtomValue } from 'jotai';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { FriendshipStatus } from '#/api/oblune/graphql/generated';
import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { ChatChannelTag } from '#/components/chats/ChatChannelTag';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { PressableListItemSkeletonWithAvatar } from '#/components/lists/PressableListItemSkeletonWithAvatar';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { ObluneButtonSkeleton } from '#/components/skeletons/ObluneButtonSkeleton';
import { MusicScoreSmallLabel } from '#/components/tags/MusicScoreSmallLabel';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { OptimisticFriendshipStatusAtom } from '#/states/Friends/optimisticFriendshipStatusAtom';
import type { SuggestedProfile, TaggedChatChannel } from '#/transformers/friend/types';

interface ListProps {
  data: readonly SuggestedProfile[];
  isLoading: boolean;
  onAddFriend(profile: SuggestedProfile): void;
}

export function FriendSuggestionsList({ data, isLoading, onAddFriend }: ListProps) {
  const { t } = useLocalization();
  return (
    <View>
      <OBText role="heading" variant="16BoldParagraph" style={styles.title}>
        {t('friendSuggestions.title')}
      </OBText>
      {isLoading ? (
        <WaitingRows row={FriendSuggestionRowSkeleton} count={6} />
      ) : (
        data.map((profile) => (
          <FriendSuggestionRow key={profile.profileId} profile={profile} onAddFriend={onAddFriend} />
        ))
      )}
    </View>
  );
}

interface RowProps extends Pick<ListProps, 'onAddFriend'> {
  profile: SuggestedProfile;
}

const LABELS = {
  [FriendshipStatus.PENDING]: 'friendSuggestions.addFriend.pending',
  [FriendshipStatus.MUTUAL]: 'friendSuggestions.addFriend.mutual',
  [FriendshipStatus.IGNORED]: 'friendSuggestions.addFriend.label',
} as const;

function FriendSuggestionRow({ profile, onAddFriend }: RowProps) {
  const { t } = useLocalization();
  const status = useAtomValue(OptimisticFriendshipStatusAtom)[profile.profileId];
  const label = t(status ? LABELS[status] : 'friendSuggestions.addFriend.label');
  return (
    <PressableListItem
      aria-label={profile.name}
      onPress={() => navigateToProfile({ profileId: profile.profileId })}
    >
      <PressableListItem.Row>
        <AvatarWithStackedDetails
          topText={profile.name}
          chatRoomTag={profile.chatChannels[0]}
          picture={profile.picture}
          isOnline={profile.isOnline}
          avatarColourMix={profile.avatarColourMix}
          formattedMusicScore={profile.formattedMusicScore}
        />
        <ObluneMonoButton
          size="small"
          label={label}
          accessibilityLabel={`${label} ${profile.name}`}
          colorVariant={status ? 'disabled' : 'primary'}
          disabled={!!status}
          haptic="selection"
          onPress={() => onAddFriend(profile)}
        />
      </PressableListItem.Row>
    </PressableListItem>
  );
}

const FriendSuggestionRowSkeleton = () => (
  <PressableListItemSkeletonWithAvatar rightElement={<ObluneButtonSkeleton width={64} height={27} />} />
);

interface Props extends Pick<
  ComponentProps<typeof AvatarWithDetails>,
  'topText' | 'picture' | 'isOnline' | 'avatarColourMix'
> {
  chatRoomTag?: TaggedChatChannel;
  formattedMusicScore?: string | null;
}

/** A person with the room that they share with the user, and below it how alike their tastes are. */
const AvatarWithStackedDetails = ({ chatRoomTag: room, formattedMusicScore, ...person }: Props) => (
  <AvatarWithDetails
    {...person}
    chatRoomTag={room && <ChatChannelTag {...room} textMaxWidth={140} />}
    bottom={<MusicScoreSmallLabel formattedMusicScore={formattedMusicScore ?? '0%'} />}
  />
);

const styles = StyleSheet.create({ title: { paddingHorizontal: 16, paddingBottom: 12 } });
