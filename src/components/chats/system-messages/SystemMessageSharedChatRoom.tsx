import { StyleSheet, View } from 'react-native';

import { CHANNEL_PLACEHOLDER } from '#/components/chats/channelPlaceholder';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { useNavigateArtistChatChannel } from '#/hooks/chats/useNavigateChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { isCommunityChannel } from '#/transformers/chat-channel/channelKinds';
import type { SystemMessageOf } from '#/transformers/chat-channel/chatMessageData';
import { SharedCard } from './SharedCard';

export function SystemMessageSharedChatRoom(props: SystemMessageOf<'SharedChatRoom'>) {
  const { t } = useLocalization();
  const { channelId, channelName, channelImage } = props;
  const openRoom = useNavigateArtistChatChannel();
  return (
    <SharedCard
      {...props}
      label={t('labels.join', { name: channelName })}
      onPress={() => void openRoom({ chatChannelExternalId: channelId, defaultImage: channelImage })}
    >
      <ObluneImage source={channelImage ?? CHANNEL_PLACEHOLDER} style={styles.picture} />
      <View style={styles.texts}>
        <OBText variant="14BoldParagraph" numberOfLines={2}>
          {channelName}
        </OBText>
        <OBText variant="12RegularParagraph">
          {isCommunityChannel(channelId) ? 'Community Chatroom' : 'Artist Chatroom'}
        </OBText>
      </View>
      <View style={styles.join}>
        <OBText variant="10MonoButton" color={Color.BLACK_90_SOLID} transform="uppercase">
          Join
        </OBText>
      </View>
    </SharedCard>
  );
}

const styles = StyleSheet.create({
  picture: { width: 60, height: 60, borderRadius: 4 },
  texts: { flexShrink: 1, flexGrow: 1, gap: 2 },
  join: { paddingHorizontal: 10, paddingVertical: 6, borderRadius: 48, backgroundColor: '#FF99F0' },
});
