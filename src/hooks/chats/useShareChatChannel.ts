import { getTranslation } from '#/localization/translator';
import { navigateToShare } from '#/navigation/navigateTo';

interface SharedChannel {
  chatChannelExternalId: string;
  channelName: string;
  channelImage?: string | null;
  /** "channel" from a conversation, "members-list" from its members. */
  sourceScreen: string;
}

const shareChatChannel = ({
  chatChannelExternalId,
  channelName,
  channelImage,
  sourceScreen,
}: SharedChannel) =>
  navigateToShare({
    contentVariant: 'chatChannel',
    sourceScreen,
    deeplinkGenerationData: { chatChannelId: chatChannelExternalId },
    deeplinkShareData: {
      shareTitle: getTranslation('channel.members.actions.shareChannel.title', { channelName }),
      shareDescription: getTranslation('channel.members.actions.shareChannel.description'),
      shareImage: channelImage ?? '',
    },
  });

/** The one way in which a channel is shared. */
export const useShareChatChannel = () => shareChatChannel;
