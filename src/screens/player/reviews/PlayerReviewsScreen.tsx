import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { FeedPostMainType } from '#/api/oblune/graphql/generated';
import { CloseableActivitySectionTitle } from '#/components/collectables/ActivitySectionTitle';
import { toReviewedTrack } from '#/components/collectables/toReviewedTrack';
import { MusicFeedItem, MusicFeedItemSkeleton } from '#/components/feed/MusicFeedItem';
import { MusicFeedList } from '#/components/feed/MusicFeedList';
import { MusicFeedPostDeletedPost } from '#/components/feed/MusicFeedPostDeleted';
import { ListSpinner } from '#/components/lists/ListSpinner';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { useGetItem } from '#/hooks/collectables/useGetItem';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { MainStyles } from '#/theme/layout';
import { isTrackItem } from '#/transformers/item/itemTypes';
import { PlayerSheetList } from '../sheet/PlayerSheetList';
import type { PlayerSheetParamList } from '../sheet/playerSheetRoutes';
import { MUSIC_FEED_ADD_REVIEW_BUTTON_HEIGHT, MusicFeedAddReviewButton } from './MusicFeedAddReviewButton';
import { useGetItemPosts } from './useGetItemPosts';

const REVIEWS = [FeedPostMainType.REVIEW];

export function PlayerReviewsScreen() {
  const { t } = useLocalization();
  const { params: release } = useRoute<RouteProp<PlayerSheetParamList, 'PlayerReviews'>>();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { bottom } = useVerticalInsets();
  const { item } = useGetItem(release);
  const reviews = useGetItemPosts({ ...release, mainType: REVIEWS });

  return (
    <View style={MainStyles.fill}>
      <MusicFeedList
        Component={PlayerSheetList}
        isActive={isFocused}
        data={reviews.data}
        renderItem={({ item: review }) =>
          review.isDeleted ? (
            <MusicFeedPostDeletedPost />
          ) : (
            <MusicFeedItem item={review} hideTrack hideMainType canSendFriendRequest={false} />
          )
        }
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <CloseableActivitySectionTitle
            title={t('player.sections.reviews.title')}
            onClose={navigation.goBack}
            style={styles.title}
          />
        }
        ListEmptyComponent={
          <Loaded
            of={reviews}
            size="list"
            waiting={<WaitingRows row={MusicFeedItemSkeleton} />}
            empty={<Placeholder glyph="edit" title={t('player.sections.reviews.empty')} />}
          />
        }
        ListFooterComponent={reviews.isFetchingNextPage ? <ListSpinner /> : null}
        onEndReached={() => void reviews.fetchNextPage()}
        refreshing={reviews.isRefetching}
        onRefresh={() => void reviews.refresh()}
        contentContainerStyle={{
          paddingTop: 16,
          paddingBottom: bottom + MUSIC_FEED_ADD_REVIEW_BUTTON_HEIGHT,
        }}
      />
      {isTrackItem(item) && (
        <View style={[styles.button, { bottom }]}>
          <MusicFeedAddReviewButton {...toReviewedTrack(item)} />
        </View>
      )}
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  title: { marginHorizontal: 16 },
  gap: { height: 16 },
  button: { position: 'absolute', left: 16, right: 16 },
});
