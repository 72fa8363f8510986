import { Avatar } from '#/components/avatars/Avatar';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { ChatChannelTypeBadge } from '#/components/chats/ChatChannelTypeBadge';
import { useShareChatChannel } from '#/hooks/chats/useShareChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { CommunityChatChannel } from '#/transformers/chat-channel/communityChatChannel';
import { MembersHead } from '../MembersHead';

const CORNERS = { borderRadius: 20, borderCurve: 'continuous' } as const;

/** Whose members are listed. */
export function CommunityChannelMembersProfile({ channel }: { channel: CommunityChatChannel }) {
  const { t } = useLocalization();
  const shareChatChannel = useShareChatChannel();
  const { externalChannelId: chatChannelExternalId, name, picture, visibility } = channel;
  const avatar = (
    <Avatar
      size={80}
      imageAvatarProps={{ src: picture, style: CORNERS }}
      letterAvatarProps={{ text: name, fontSize: 36, avatarColourMix: 1, style: CORNERS }}
    />
  );
  return (
    <MembersHead picture={avatar}>
      <ChatChannelTypeBadge type={visibility} />
      <ObluneMonoButton
        label={t('channel.header.shareLink')}
        onPress={() =>
          shareChatChannel({
            chatChannelExternalId,
            channelName: name,
            channelImage: picture,
            sourceScreen: 'members-list',
          })
        }
      />
    </MembersHead>
  );
}
