import { Avatar } from '#/components/avatars/Avatar';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { ChatChannelTypeBadge } from '#/components/chats/ChatChannelTypeBadge';
import { useShareChatChannel } from '#/hooks/chats/useShareChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { CommunityChatChannel } from '#/transformers/chat-channel/communityChatChannel';
import { MEMBERS_PICTURE_SIZE, MembersHead, MembersHeadSkeleton } from '../MembersHead';

const CORNERS = { borderRadius: 20, borderCurve: 'continuous' } as const;

/** The badge, and the button. */
const PARTS = [
  [72, 29],
  [116, 36],
] as const;

export const CommunityChannelMembersProfileSkeleton = () => (
  <MembersHeadSkeleton radius={CORNERS.borderRadius} parts={PARTS} />
);

/** Whose members are listed. */
export function CommunityChannelMembersProfile({ channel }: { channel: CommunityChatChannel }) {
  const { t } = useLocalization();
  const shareChatChannel = useShareChatChannel();
  const { externalChannelId: chatChannelExternalId, name, picture, visibility } = channel;
  const avatar = (
    <Avatar
      size={MEMBERS_PICTURE_SIZE}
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
