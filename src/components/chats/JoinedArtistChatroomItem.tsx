import { View } from 'react-native';

import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { Icon } from '#/components/icons/Icon';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { PressableListItemSkeletonWithAvatar } from '#/components/lists/PressableListItemSkeletonWithAvatar';
import { ObluneButtonSkeleton } from '#/components/skeletons/ObluneButtonSkeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { confirm } from '#/services/dialogs/confirm';
import { Color } from '#/theme/Color';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { getProfileColourId } from '#/utils/profileColours';

interface ButtonProps {
  /** Of the artist. */
  name: string;
  joined: boolean;
  onPress(): void;
}

export function JoinChatroomButton({ name, joined, onPress }: ButtonProps) {
  const { t } = useLocalization();
  const label = t(`joinedArtistChatChannels.joinChatChannelButton.${joined ? 'joinedLabel' : 'joinLabel'}`);
  return (
    <ObluneMonoButton
      size="small"
      colorVariant={joined ? 'secondary' : 'primary'}
      label={label}
      accessibilityLabel={`${label} ${name}`}
      onPress={onPress}
    />
  );
}

interface Props {
  chatChannel: ChatChannel;
  joined: boolean;
  joinChatChannel(channel: ChatChannel): void;
  leaveChatChannel(channel: ChatChannel): void;
  /** Without it, presses go to the list around the row. */
  onPress?(): void;
  isReorderable?: boolean;
}

/** An artist by their room, and whether the person belongs to it. */
export function JoinedArtistChatroomItem({
  chatChannel,
  joined,
  joinChatChannel,
  leaveChatChannel,
  onPress,
  isReorderable,
}: Props) {
  const { t } = useLocalization();
  const { name, picture, metadata } = chatChannel;

  const leave = async () => {
    const texts = 'joinedArtistChatChannels.leaveChatChannelAlert';
    const isSure = await confirm({
      title: t(`${texts}.title`),
      message: t(`${texts}.message`),
      action: { text: t(`${texts}.confirm`) },
      cancelLabel: t(`${texts}.cancel`),
      isCancelPreferred: true,
    });
    if (isSure) leaveChatChannel(chatChannel);
  };
  const row = (
    <PressableListItem.Row>
      <View style={{ flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        {isReorderable && <Icon name="drag" size={16} color={Color.WHITE_50} />}
        <AvatarWithDetails
          handle={name}
          topText={name}
          picture={picture}
          avatarColourMix={metadata.avatarColourMix ?? getProfileColourId(name)}
        />
      </View>
      <JoinChatroomButton
        name={name}
        joined={joined}
        onPress={() => (joined ? void leave() : joinChatChannel(chatChannel))}
      />
    </PressableListItem.Row>
  );
  return onPress ? <PressableListItem onPress={onPress}>{row}</PressableListItem> : row;
}

export const JoinedArtistChatroomItemSkeleton = () => (
  <PressableListItemSkeletonWithAvatar rightElement={<ObluneButtonSkeleton width={59} height={26} />} />
);
