import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ActivitySectionTitle } from '#/components/collectables/ActivitySectionTitle';
import { toReviewedTrack } from '#/components/collectables/toReviewedTrack';
import { MusicFeedPostCardHeader } from '#/components/feed/MusicFeedPostCardHeader';
import { MusicFeedPostCardPressableAvatar } from '#/components/feed/MusicFeedPostCardPressableAvatar';
import { MusicFeedPostCardText } from '#/components/feed/MusicFeedPostCardText';
import { MusicFeedPostRatingStars } from '#/components/feed/MusicFeedPostRatingStars';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { PlayableItem } from '#/states/Player/playlistItems';
import { Color } from '#/theme/Color';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { PlayerPreviewHighlightedContainer } from '../preview/PlayerPreviewHighlightedContainer';
import type { PlayerSheetParamList } from '../sheet/playerSheetRoutes';
import { MusicFeedAddReviewButton } from './MusicFeedAddReviewButton';

const SHOWN_WITHOUT_LIST = 2;

interface Props {
  reviews?: readonly MusicFeedPost[];
  totalPostsCount: number;
  isLoading: boolean;
  playableItem: PlayableItem;
}

export function PlayerReviews({ reviews = [], totalPostsCount, isLoading, playableItem }: Props) {
  const { t } = useLocalization();
  const navigation = useNavigation<NavigationProp<PlayerSheetParamList>>();
  const { itemId, itemReleaseId } = playableItem;
  const shown = reviews.filter(({ isDeleted }) => !isDeleted);
  return (
    <PlayerPreviewHighlightedContainer isLoading={isLoading} loadingLayoutHeight={200}>
      <ActivitySectionTitle
        title={t('player.sections.reviews.title')}
        enableShowAll={totalPostsCount > SHOWN_WITHOUT_LIST}
        onShowAllPress={() => navigation.navigate('PlayerReviews', { itemId, itemReleaseId })}
      />
      <View style={styles.reviews}>
        {shown.map((review, index) => (
          <View key={review.listKey} style={[styles.review, index < shown.length - 1 && styles.divided]}>
            <Review {...review} />
          </View>
        ))}
        {shown.length === 0 && (
          <OBText align="center" color={Color.WHITE_80}>
            {t('player.sections.reviews.empty')}
          </OBText>
        )}
        <MusicFeedAddReviewButton {...toReviewedTrack(playableItem)} />
      </View>
    </PlayerPreviewHighlightedContainer>
  );
}

const Review = ({ author, createdAt, text, mentions, rating }: MusicFeedPost) => (
  <>
    <View style={styles.author}>
      <MusicFeedPostCardPressableAvatar author={author} size={36} />
      <MusicFeedPostCardHeader author={author} createdAt={createdAt} />
    </View>
    <MusicFeedPostCardText text={text} mentions={mentions} />
    {typeof rating === 'number' && <MusicFeedPostRatingStars rating={rating} />}
  </>
);

const styles = StyleSheet.create({
  reviews: { gap: 16 },
  review: { gap: 8 },
  divided: { paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: Color.WHITE_10 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
