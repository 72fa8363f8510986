import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ChatMessage } from '#/platform/chat/types';
import { Color } from '#/theme/Color';
import {
  transformSystemMessageData,
  type SystemMessageData,
} from '#/transformers/chat-channel/chatMessageData';
import { SystemMessageItemCollected } from './SystemMessageItemCollected';
import { SystemMessagePromptLiked } from './SystemMessagePromptLiked';
import { SystemMessageStatusReaction, SystemMessageStoryReplied } from './SystemMessageReplies';
import { SystemMessageSharedChatRoom } from './SystemMessageSharedChatRoom';
import { SystemMessageSharedFeedPost } from './SystemMessageSharedFeedPost';
import { SystemMessageSharedItem } from './SystemMessageSharedItem';
import { SystemMessageSharedArtist, SystemMessageSharedProfile } from './SystemMessageSharedPeople';

const Line = ({ children }: { children: string }) => (
  <OBText variant="12RegularParagraph" color={Color.WHITE_50} align="center">
    {children}
  </OBText>
);

function Content({ data }: { data: SystemMessageData }) {
  const { t } = useLocalization();
  switch (data.type) {
    case 'ChatRoomCreated':
      return <Line>{t('channel.systemMessages.chatCreated')}</Line>;
    case 'MemberMessageFailed':
      return <Line>{t('channel.systemMessages.userJoined', { handle: data.senderHandle })}</Line>;
    case 'ItemCollected':
      return <SystemMessageItemCollected {...data} />;
    case 'PromptLiked':
      return <SystemMessagePromptLiked {...data} />;
    case 'PersonalStatusReplied':
      return <SystemMessageStatusReaction {...data} />;
    case 'StoryReplied':
      return <SystemMessageStoryReplied {...data} />;
    case 'SharedProfile':
      return <SystemMessageSharedProfile {...data} />;
    case 'SharedArtist':
      return <SystemMessageSharedArtist {...data} />;
    case 'SharedItem':
      return <SystemMessageSharedItem {...data} />;
    case 'SharedChatRoom':
      return <SystemMessageSharedChatRoom {...data} />;
    case 'SharedFeedPost':
      return <SystemMessageSharedFeedPost {...data} />;
  }
}

/** What the product itself posts. What this version can't read has no row. */
export function ChannelMessageSystem({ message }: { message: ChatMessage }) {
  const data = transformSystemMessageData(message);
  return (
    data && (
      <View style={styles.row}>
        <Content data={data} />
      </View>
    )
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 12, paddingVertical: 6 } });
