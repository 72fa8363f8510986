import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { ObluneSquareButton } from '#/components/buttons/ObluneSquareButton';
import { useConversation } from '#/components/chats/ConversationContext';
import { OBText } from '#/components/text/OBText';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { isArtistChannel } from '#/transformers/chat-channel/channelKinds';
import { useChannelJoinState } from './useChannelJoinState';

const TEXTS = 'channel.sendDisallowed.joining';

/** Replaces the composer until the chat service has made the joining person a member. */
export function ChannelJoiningIndicator() {
  const { t } = useLocalization();
  const { channel } = useConversation();
  const { isChecking, recheck } = useChannelJoinState(channel);
  const name = useChannelState(channel, ({ data }) => data.name) || t(`${TEXTS}.fallbackName`);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.badge}>
          <ObluneActivityIndicator size="small" />
        </View>
        <View style={styles.texts}>
          <OBText variant="14BoldParagraph" numberOfLines={1}>
            {t(`${TEXTS}.title`)}
          </OBText>
          <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
            {t(`${TEXTS}.${isArtistChannel(channel.cid) ? 'artistBody' : 'communityBody'}`, { name })}
          </OBText>
        </View>
      </View>
      <ObluneSquareButton
        haptic="selection"
        label={t(`${TEXTS}.retry.${isChecking ? 'loading' : 'label'}`)}
        disabled={isChecking}
        onPress={() => void recheck()}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginHorizontal: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: Color.WHITE_10,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_5,
  },
  row: { flexDirection: 'row', gap: 12 },
  badge: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.PURPLE_15,
  },
  texts: { flex: 1, gap: 2 },
  button: { alignSelf: 'flex-end', minWidth: 112 },
});
