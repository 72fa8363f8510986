import { StyleSheet, View } from 'react-native';

import { AvatarWithOnlineStatus } from '#/components/avatars/AvatarWithOnlineStatus';
import { ChatChannelTag } from '#/components/chats/ChatChannelTag';
import { MusicScoreSmallLabel } from '#/components/tags/MusicScoreSmallLabel';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import type { TaggedChatChannel } from '#/transformers/friend/types';

const AVATAR_SIZE = 48;

interface Props {
  avatarColourMix?: number;
  picture?: string | null;
  topText?: string;
  chatRoomTag?: TaggedChatChannel;
  isOnline?: boolean;
  formattedMusicScore?: string | null;
}

/** A person with the room that they share with the user, and below it how alike their tastes are. */
export const AvatarWithStackedDetails = ({
  avatarColourMix,
  picture,
  topText,
  chatRoomTag,
  isOnline,
  formattedMusicScore,
}: Props) => (
  <View style={styles.row}>
    <AvatarWithOnlineStatus
      size={AVATAR_SIZE}
      isOnline={isOnline}
      imageAvatarProps={{ src: picture }}
      letterAvatarProps={{ text: topText, avatarColourMix }}
    />
    <View style={styles.texts}>
      <View style={styles.line}>
        {!!topText && (
          <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.name}>
            {topText}
          </OBText>
        )}
        {chatRoomTag && <RoomTag room={chatRoomTag} />}
      </View>
      <MusicScoreSmallLabel formattedMusicScore={formattedMusicScore ?? '0%'} />
    </View>
  </View>
);

/** Where there is too little room for the tag, the name has it. */
const RoomTag = ({ room }: { room: TaggedChatChannel }) => (
  <View style={styles.tag}>
    <View />
    <ChatChannelTag name={room.name} tagColour={room.tagColour} picture={room.picture} textMaxWidth={140} />
  </View>
);

export const AvatarWithStackedDetailsSkeleton = () => (
  <View style={styles.row}>
    <Skeleton width={AVATAR_SIZE} height={AVATAR_SIZE} radius="round" />
    <View style={styles.texts}>
      <Skeleton width={120} height={14} radius={4} />
      <Skeleton width={48} height={12} radius={4} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flexShrink: 1, gap: 4 },
  line: { minHeight: 22, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  // What doesn't fit beside the empty view wraps onto a second line, which is hidden.
  tag: { flexShrink: 1000, flexDirection: 'row', flexWrap: 'wrap', height: 22, overflow: 'hidden' },
});
