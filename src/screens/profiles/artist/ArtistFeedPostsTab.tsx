import { FeedPostMainType, FeedScope } from '#/api/oblune/graphql/generated';
import { MusicFeedItem } from '#/components/feed/MusicFeedItem';
import { useGetFeedPostsByScope } from '#/hooks/feed/useGetFeedPostsByScope';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import { ProfileAnimatedList } from '../feed/ProfileAnimatedList';
import type { PageInputs } from '../pager/PagerPage';
import { NoPosts, ProfileTabEmptyState } from '../ProfileTabEmptyState';
import { useInfinitePublicProfileFeedPosts } from '../useProfilePosts';

interface Props extends PageInputs {
  profileId: number;
  mainType: FeedPostMainType;
  emptyStateVariant: 'reviews' | 'posts';
}

/** The artist's own view is a feed about them, everybody else's what they have posted. */
function usePosts(profileId: number, mainType: FeedPostMainType) {
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const { posts, ...own } = useGetFeedPostsByScope({
    scope: FeedScope.ALL,
    artistProfileId: profileId,
    mainType,
    enabled: isPrivateProfile,
  });
  const others = useInfinitePublicProfileFeedPosts({
    profileId,
    mainType: [mainType],
    enabled: !isPrivateProfile,
  });
  return { ...(isPrivateProfile ? { ...own, data: posts } : others), isPrivateProfile };
}

export function ArtistFeedPostsTab({ profileId, mainType, emptyStateVariant, ...page }: Props) {
  const { t } = useLocalization();
  const posts = usePosts(profileId, mainType);
  const { isPrivateProfile } = posts;
  const lastKey = posts.data.at(-1)?.listKey;
  return (
    <ProfileAnimatedList
      {...page}
      feed={posts}
      renderItem={({ item }) => (
        <MusicFeedItem item={item} hideMainType hideDivider={item.listKey === lastKey} />
      )}
      emptyState={
        emptyStateVariant === 'reviews' ? (
          <ProfileTabEmptyState
            emoji="⭐"
            title={t('player.sections.reviews.empty')}
            isPrivateProfile={isPrivateProfile}
          />
        ) : (
          <NoPosts isPrivateProfile={isPrivateProfile} />
        )
      }
      hasQuickMessages={false}
    />
  );
}
