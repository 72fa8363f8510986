import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { MentionText } from '#/components/chats/MentionText';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useTimedText } from '#/hooks/state/useTimedText';
import { navigateToMusicFeedPost, navigateToProfile } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import type { SystemMessageOf } from '#/transformers/chat-channel/chatMessageData';
import { formatDateDistance } from '#/transformers/formatting/moments';
import { SharedCard } from './SharedCard';
import { PlayChip } from './SystemMessageSharedItem';

const SHARED_FEED_POST_PREVIEW_WIDTH = 218;
const SHARED_FEED_POST_PREVIEW_HEIGHT = 244;

const INSET = 12;

interface PhotosProps {
  photos: readonly string[];
  onPress(): void;
}

const SharedFeedPostPhotosPreview = ({ photos, onPress }: PhotosProps) => (
  <ScrollView
    horizontal
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    style={[styles.row, photos.length > 1 && styles.strip]}
    contentContainerStyle={styles.photos}
  >
    {photos.map((photo) => (
      <Pressable key={photo} accessible={false} tabIndex={-1} onPress={onPress}>
        <ObluneImage source={photo} optimizedSize="sm" style={styles.preview} />
      </Pressable>
    ))}
  </ScrollView>
);

const SharedFeedPostVideoPreview = ({ posterUrl }: { posterUrl: string }) => (
  <View style={[styles.preview, styles.video]}>
    <ObluneImage source={posterUrl} style={StyleSheet.absoluteFill} />
    <PlayChip colour={Color.BLACK_60} />
  </View>
);

const openPerson = (profileId: number) => navigateToProfile({ profileId });

export function SystemMessageSharedFeedPost(props: SystemMessageOf<'SharedFeedPost'>) {
  const { t } = useLocalization();
  const { feedPostId, handle, picture, feedPostText, feedPostPhotos, feedPostVideo, message } = props;
  const openPost = () => navigateToMusicFeedPost({ feedPostId, action: 'push' });
  const age = useTimedText(() => formatDateDistance({ date: props.feedPostDate }));
  return (
    <SharedCard
      {...props}
      isNoteFirst
      label={t('labels.postBy', { handle })}
      ownColour={Color.BLACK_81_SOLID}
      onPress={openPost}
      style={styles.card}
      note={<MentionText variant="15RegularParagraph" text={message} onMentionPress={openPerson} />}
    >
      <View style={styles.header}>
        <ObluneImage source={picture} style={styles.author} />
        <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.handle}>
          {`=${handle}`}
        </OBText>
        <OBText color={Color.WHITE_50}>{age}</OBText>
      </View>
      {!!feedPostText && (
        <MentionText
          variant="14RegularParagraph"
          text={feedPostText}
          numberOfLines={3}
          onMentionPress={openPerson}
        />
      )}
      {feedPostVideo ? (
        <SharedFeedPostVideoPreview posterUrl={feedPostVideo} />
      ) : (
        feedPostPhotos.length > 0 && (
          <SharedFeedPostPhotosPreview photos={feedPostPhotos} onPress={openPost} />
        )
      )}
    </SharedCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'column', alignItems: 'flex-start', gap: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  author: { width: 20, height: 20, borderRadius: 10, backgroundColor: Color.GRAY },
  handle: { flexShrink: 1 },
  // It would grow as high as all messages together.
  row: { flexGrow: 0 },
  strip: { marginRight: -INSET },
  photos: { gap: 8 },
  preview: {
    width: SHARED_FEED_POST_PREVIEW_WIDTH,
    height: SHARED_FEED_POST_PREVIEW_HEIGHT,
    borderRadius: 16,
    backgroundColor: Color.GRAY,
  },
  video: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
