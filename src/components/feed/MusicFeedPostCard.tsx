import { StyleSheet, View } from 'react-native';

import { FeedPostMainType } from '#/api/oblune/graphql/generated';
import { OBLoadingText } from '#/components/text/OBLoadingText';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { getMusicFeedPostMainTypeConfig } from '#/transformers/feed/musicFeedPostType';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { MusicFeedItemVideo } from './MusicFeedItemVideo';
import { MusicFeedPostCardPhotos, type PhotoOverflow } from './MusicFeedPostCardPhotos';
import { MusicFeedPostCardText } from './MusicFeedPostCardText';
import { MusicFeedPostRatingStars, MusicFeedPostRatingStarsSkeleton } from './MusicFeedPostRatingStars';
import { MusicFeedPostReactionsRow, type PostReactions } from './MusicFeedPostReactionsRow';
import { MusicFeedPostReactionsRowSkeleton } from './MusicFeedPostReactionsRowBase';
import { MusicFeedPostTrack, MusicFeedPostTrackSkeleton } from './MusicFeedPostTrack';
import { QuotedPostPreview } from './QuotedPostPreview';
import { SongPollCard } from './SongPollCard';

interface Props extends PostReactions {
  item: MusicFeedPost;
  hideTrack?: boolean;
  hideMainType?: boolean;
  hideReactions?: boolean;
  photoHorizontalOverflow?: PhotoOverflow;
  isTextExpandable?: boolean;
}

/** What a post says and shows, below its author's name. */
export function MusicFeedPostCard({
  item: post,
  hideTrack = false,
  hideMainType = false,
  hideReactions = false,
  photoHorizontalOverflow,
  isTextExpandable = true,
  ...reactions
}: Props) {
  const { feedPostId, repost, rating, track, item, photos, poll, postType } = post;
  const [video] = post.videos;
  const isReview = postType === FeedPostMainType.REVIEW && !repost?.isQuotedRepost;
  return (
    <View style={styles.column}>
      <MusicFeedPostCardText text={post.text} mentions={post.mentions} isExpandable={isTextExpandable} />
      {repost?.isQuotedRepost && <QuotedPostPreview post={repost.originalPost} />}
      {rating !== null && <MusicFeedPostRatingStars rating={rating} />}
      {track && !hideTrack && <MusicFeedPostTrack track={track} item={item} />}
      {photos.length > 0 && (
        <MusicFeedPostCardPhotos photos={photos} horizontalOverflow={photoHorizontalOverflow} />
      )}
      {video && <MusicFeedItemVideo video={video} />}
      {poll && <SongPollCard poll={poll} createdAt={post.createdAt} feedPostId={feedPostId} />}
      {isReview && !hideMainType && <MainTypeLabel type={postType} />}
      {!hideReactions && <MusicFeedPostReactionsRow post={post} {...reactions} />}
    </View>
  );
}

export function MainTypeLabel({ type }: { type: FeedPostMainType }) {
  const { t } = useLocalization();
  const config = getMusicFeedPostMainTypeConfig(type);
  return (
    config && (
      <OBText variant="12BoldParagraph" color={config.color}>
        {t(config.label)}
      </OBText>
    )
  );
}

export const MusicFeedPostCardSkeleton = ({ hidePlayer = false }: { hidePlayer?: boolean }) => (
  <View style={styles.column}>
    <OBLoadingText loading width="80%" />
    <MusicFeedPostRatingStarsSkeleton />
    {!hidePlayer && <MusicFeedPostTrackSkeleton />}
    <MusicFeedPostReactionsRowSkeleton />
  </View>
);

const styles = StyleSheet.create({ column: { gap: 8 } });
