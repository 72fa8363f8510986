import { ScrollView, StyleSheet } from 'react-native';

import { MusicFeedPostRatingStars } from '#/components/feed/MusicFeedPostRatingStars';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { getMusicFeedPostMainTypeConfig } from '#/transformers/feed/musicFeedPostType';
import type { PhotoPostContext, TrackPostContext } from '#/transformers/home/types';
import { CardMedia } from './CardMedia';
import { CardPage, type CardPageProps } from './CardPage';
import { MusicMeetBlurContainer } from './MusicMeetBlurContainer';

interface Props extends CardPageProps {
  feedTrackPosts: TrackPostContext[];
  feedPhotoPosts: PhotoPostContext[];
}

export function MusicMeetProfileCardFeedPost({ feedTrackPosts, feedPhotoPosts, ...page }: Props) {
  const [trackPost] = feedTrackPosts;
  const [photoPost] = feedPhotoPosts;
  return (
    <CardPage {...page}>
      {trackPost ? (
        <FeedTrackPostContent {...trackPost} />
      ) : (
        photoPost && <FeedPhotoPostContent {...photoPost} />
      )}
    </CardPage>
  );
}

const FeedTrackPostContent = ({ postType, pictureUrl, name, artistName, rating, text }: TrackPostContext) => (
  <MusicMeetBlurContainer>
    <FeedPostCategoryText postType={postType} />
    <CardMedia picture={pictureUrl} title={name} subtitle={artistName} />
    {typeof rating === 'number' && <MusicFeedPostRatingStars rating={rating} color={Color.WHITE_95_SOLID} />}
    <FeedPostText text={text} />
  </MusicMeetBlurContainer>
);

const FeedPhotoPostContent = ({ photos, text }: PhotoPostContext) => (
  <MusicMeetBlurContainer>
    {photos.length === 1 && <ObluneImage source={photos[0]} style={styles.photo} />}
    {photos.length > 1 && (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.photos}>
        {photos.map((photo) => (
          <ObluneImage key={photo} source={photo} style={styles.photo} />
        ))}
      </ScrollView>
    )}
    <FeedPostText text={text} />
  </MusicMeetBlurContainer>
);

function FeedPostCategoryText({ postType }: Pick<TrackPostContext, 'postType'>) {
  const { t } = useLocalization();
  const config = getMusicFeedPostMainTypeConfig(postType);
  return config && <OBText variant="14BoldParagraph">{t(config.label)}</OBText>;
}

const FeedPostText = ({ text }: { text: string }) => !!text && <OBText numberOfLines={5}>{text}</OBText>;

const styles = StyleSheet.create({
  photos: { gap: 8 },
  photo: { width: 180, height: 200, borderRadius: 12 },
});
