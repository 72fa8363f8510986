import { StyleSheet, View } from 'react-native';

import { ChatChannelTag } from '#/components/chats/ChatChannelTag';
import type { TaggedChatChannel } from '#/transformers/friend/types';

/** A person's room behind their name. Where there is too little room for it, the name has it. */
export const RoomTag = ({ room }: { room: TaggedChatChannel }) => (
  <View style={styles.line}>
    <View />
    <ChatChannelTag name={room.name} tagColour={room.tagColour} picture={room.picture} textMaxWidth={140} />
  </View>
);

const styles = StyleSheet.create({
  // What doesn't fit beside the empty view wraps, and the second line is hidden.
  line: { flexShrink: 1000, flexDirection: 'row', flexWrap: 'wrap', height: 22, overflow: 'hidden' },
});
