import type { QueryKey } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';

import type { PublicProfileFragment } from '#/api/oblune/graphql/generated';
import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { PressableList } from '#/components/lists/PressableList';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { PressableListItemSkeletonWithAvatar } from '#/components/lists/PressableListItemSkeletonWithAvatar';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { ObluneButtonSkeleton } from '#/components/skeletons/ObluneButtonSkeleton';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { formatHandle } from '#/transformers/formatting/names';
import { formatMusicScore, getHasMusicScore } from '#/transformers/formatting/numbers';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';
import { readEach } from '#/transformers/readEach';
import { ArrayUtils } from '#/utils/ArrayUtils';
import { AddFriendButton } from './AddFriendButton';
import { transformPublicProfileToMusicPostLike, type MusicPostLike } from './musicPostLike';

/** More would be below the screen's edge. */
const MOST_SKELETONS = 12;

interface Props {
  queryKey: QueryKey;
  fetchLikes(page: { skip: number; take: number }): Promise<PublicProfileFragment[]>;
  /** The log message for a page that failed. */
  failure: string;
  /** As many as were known before these have loaded. */
  likesCount?: number;
  /** Where friends are added, for the analytics. */
  source: string;
}

export function LikesList({ queryKey, fetchLikes, failure, likesCount = 5, source }: Props) {
  const { t } = useLocalization();
  const query = usePagedList<MusicPostLike[]>({
    queryKey,
    fetchPage: async (skip) =>
      readEach(await fetchLikes({ skip, take: DEFAULT_TAKE_LIST }), transformPublicProfileToMusicPostLike),
    // A page can be short because some of its people can't be shown.
    getNextSkip: (lastPage, pages) => (lastPage.length === 0 ? undefined : pages.length * DEFAULT_TAKE_LIST),
    complaint: failure,
    refreshDelayMs: 0,
  });
  return (
    <PressableList
      data={ArrayUtils.uniqueBy(query.data?.pages.flat() ?? [], ({ profileId }) => profileId)}
      keyExtractor={({ profileId }) => String(profileId)}
      renderItem={(like) => <MusicFeedPostLikesRowItem like={like} source={source} />}
      getItemLabel={({ name }) => name}
      onPressItem={({ profileId }) => navigateToProfile({ profileId })}
      of={query}
      EmptyListComponent={
        <Placeholder
          glyph="heart"
          title={t('musicFeedPostLikes.emptyTitle')}
          subtitle={t('musicFeedPostLikes.emptyContent')}
        />
      }
      LoadingItem={MusicFeedPostLikesRowItemSkeleton}
      numberOfLoaders={Math.min(likesCount, MOST_SKELETONS)}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const MusicFeedPostLikesRowItem = ({ like, source }: { like: MusicPostLike; source: string }) => (
  <PressableListItem.Row>
    <AvatarWithDetails
      {...like}
      topText={formatHandle(like.handle)}
      bottomText={like.name}
      hasMusicScore={getHasMusicScore(like.musicScore)}
      formattedMusicScore={formatMusicScore(like.musicScore)}
    />
    <AddFriendButton like={like} source={source} />
  </PressableListItem.Row>
);

const MusicFeedPostLikesRowItemSkeleton = () => (
  <PressableListItemSkeletonWithAvatar rightElement={<ObluneButtonSkeleton width={59} height={26} />} />
);

const styles = StyleSheet.create({ content: { paddingTop: 8 } });
