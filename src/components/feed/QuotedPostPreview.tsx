import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { MusicFeedPostCardHeader } from './MusicFeedPostCardHeader';
import { MusicFeedPostCardPhotos } from './MusicFeedPostCardPhotos';
import { MusicFeedPostCardText } from './MusicFeedPostCardText';
import { MusicFeedPostPressableContainer } from './MusicFeedPostPressableContainer';
import { MusicFeedPostRatingStars } from './MusicFeedPostRatingStars';
import { MusicFeedPostTrack } from './MusicFeedPostTrack';
import { SongPollCard } from './SongPollCard';

const PADDING = 12;
/** To the frame. */
const PHOTO_OVERFLOW = { left: PADDING, right: PADDING };

export function QuotedPostPreview({ post }: { post: MusicFeedPost }) {
  const { t } = useLocalization();
  const { feedPostId, author, createdAt, rating, track, item, photos, poll } = post;
  return (
    <MusicFeedPostPressableContainer
      feedPostId={feedPostId}
      numberOfReplies={post.replyCount}
      action="push"
      style={styles.frame}
    >
      {post.isDeleted ? (
        <OBText color={Color.WHITE_50}>{t('musicFeedPost.postDeleted')}</OBText>
      ) : (
        <View style={styles.author}>
          <Avatar
            size={24}
            imageAvatarProps={{ src: author.picture }}
            letterAvatarProps={{ text: author.handle, avatarColourMix: author.avatarColourMix, fontSize: 10 }}
          />
          <MusicFeedPostCardHeader
            author={author}
            createdAt={createdAt}
            collaborator={post.taggedArtists[0]}
            pressDisabled
          />
        </View>
      )}
      <MusicFeedPostCardText text={post.text} mentions={post.mentions} />
      {rating !== null && <MusicFeedPostRatingStars rating={rating} />}
      {track && <MusicFeedPostTrack track={track} item={item} playerContainerStyle={styles.track} />}
      {photos.length > 0 && <MusicFeedPostCardPhotos photos={photos} horizontalOverflow={PHOTO_OVERFLOW} />}
      {poll && <SongPollCard poll={poll} createdAt={createdAt} feedPostId={feedPostId} isReadOnly />}
    </MusicFeedPostPressableContainer>
  );
}

const styles = StyleSheet.create({
  frame: {
    gap: 8,
    padding: PADDING,
    borderWidth: 1,
    borderColor: Color.WHITE_10,
    borderRadius: 12,
    borderCurve: 'continuous',
    // Photos end at the frame.
    overflow: 'hidden',
  },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { borderRadius: 8 },
});
