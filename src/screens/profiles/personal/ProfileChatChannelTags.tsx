import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { ChatChannelTag } from '#/components/chats/ChatChannelTag';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';

const SHOWN = 6;
const TEXT_WIDTH = 130;

interface Props {
  channels: ChatChannel[];
  height?: number;
  gap: number;
  justifyContent?: ViewStyle['justifyContent'];
  /** Stands behind the last tag, never on a line of its own. */
  children?: ReactNode;
}

/** The first of the artists in whose rooms somebody is. */
export function ProfileChatChannelTags({ channels, height, gap, justifyContent, children }: Props) {
  const tags = channels
    .slice(0, SHOWN)
    .map(({ metadata, ...channel }) => (
      <ChatChannelTag
        key={channel.chatChannelExternalId}
        {...channel}
        avatarColourMix={metadata.avatarColourMix}
        textMaxWidth={TEXT_WIDTH}
        height={height}
      />
    ));
  const last = tags.pop();
  return (
    <View style={[styles.tags, { gap, justifyContent }]}>
      {tags}
      <View style={[styles.end, { gap }]}>
        {last}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap' },
  end: { flexDirection: 'row' },
});
