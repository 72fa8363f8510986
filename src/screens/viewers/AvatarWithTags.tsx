import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { ChatChannelTag } from '#/components/chats/ChatChannelTag';
import { TagBase } from '#/components/tags/TagBase';
import { OBText } from '#/components/text/OBText';
import { useIsSmallDevice } from '#/hooks/layout/deviceSize';
import type { SecretAdmirerRequest } from '#/transformers/viewers/secretAdmirers';

interface Props {
  picture?: string;
  bottomContent: string;
  tags: SecretAdmirerRequest['tags'];
  chatChannelTag?: SecretAdmirerRequest['chatChannel'];
  avatarSize?: number;
  avatarColourMix?: number;
}

/** Somebody by what they like. */
export function AvatarWithTags({
  picture,
  bottomContent,
  tags,
  chatChannelTag,
  avatarSize = 48,
  avatarColourMix,
}: Props) {
  const isSmallDevice = useIsSmallDevice();
  const room = chatChannelTag && (
    <ChatChannelTag {...chatChannelTag} height={20} textMaxWidth={isSmallDevice ? 200 : 130} />
  );
  return (
    <View style={styles.row}>
      <Avatar
        size={avatarSize}
        imageAvatarProps={{ src: picture }}
        letterAvatarProps={{ text: bottomContent, avatarColourMix }}
      />
      <View style={styles.details}>
        <View style={styles.tags}>
          {tags.map(({ name, emoji }, place) => (
            <TagBase key={`${name}-${place}`} isSmall label={name} icon={emoji} />
          ))}
          {!isSmallDevice && room}
        </View>
        {isSmallDevice && <View style={styles.tags}>{room}</View>}
        <OBText variant="12RegularParagraph" numberOfLines={1}>
          {bottomContent}
        </OBText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  details: { flex: 1, gap: 4 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
});
