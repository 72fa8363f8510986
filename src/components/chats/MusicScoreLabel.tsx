import { StyleSheet, View } from 'react-native';

import { OBLoadingText } from '#/components/text/OBLoadingText';
import { OBText, type OBTextProps } from '#/components/text/OBText';
import { TOP_JOINED_COMMON_CHAT_CHANNELS_TAKE } from '#/hooks/chats/usePaginatedJoinedChatChannels';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { ChatChannelTag, ChatChannelTagSkeleton } from './ChatChannelTag';

interface LabelProps {
  formattedMusicScore?: string | null;
  isLoading?: boolean;
  musicScoreTextProps?: OBTextProps;
  similarTextProps?: OBTextProps;
}

/** How alike two tastes are, in words. */
export function MusicScoreLabel({
  formattedMusicScore,
  isLoading,
  musicScoreTextProps,
  similarTextProps,
}: LabelProps) {
  const { t } = useLocalization();
  if (isLoading) return <OBLoadingText loading width={120} variant="24ExtendedUltra" />;
  if (!formattedMusicScore) return null;
  return (
    <OBText variant="24ExtendedUltra" {...musicScoreTextProps}>
      {formattedMusicScore}
      <OBText variant="16RegularParagraph" {...similarTextProps}>
        {` ${t('musicScore.similar')}`}
      </OBText>
    </OBText>
  );
}

type TaggedChannel = Pick<ChatChannel, 'chatChannelExternalId' | 'tagColour' | 'name' | 'picture'> &
  Partial<Pick<ChatChannel, 'metadata'>>;

interface TagsProps {
  isLoading?: boolean;
  chatChannels: readonly TaggedChannel[];
}

export const MusicScoreChannelTags = ({ isLoading, chatChannels }: TagsProps) => (
  <View style={styles.tags}>
    {isLoading
      ? Array.from({ length: TOP_JOINED_COMMON_CHAT_CHANNELS_TAKE }, (_, place) => (
          <ChatChannelTagSkeleton key={place} width={60} />
        ))
      : chatChannels.map(({ chatChannelExternalId, metadata, ...channel }) => (
          <ChatChannelTag
            key={chatChannelExternalId}
            {...channel}
            avatarColourMix={metadata?.avatarColourMix}
          />
        ))}
  </View>
);

const styles = StyleSheet.create({ tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 } });
