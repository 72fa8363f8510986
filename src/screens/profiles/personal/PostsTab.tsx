import { MusicFeedItem } from '#/components/feed/MusicFeedItem';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { ProfileAnimatedList } from '../feed/ProfileAnimatedList';
import type { PageInputs } from '../pager/PagerPage';
import { NoPosts } from '../ProfileTabEmptyState';
import { useProfilePosts } from '../useProfilePosts';

export function PostsTab(page: PageInputs) {
  const { profileId } = useRouteProfileParams();
  const posts = useProfilePosts(profileId);
  const { isPrivateProfile } = posts;
  return (
    <ProfileAnimatedList
      {...page}
      feed={posts}
      renderItem={({ item, index }) => (
        <MusicFeedItem item={item} hideDivider={index === posts.data.length - 1} />
      )}
      emptyState={<NoPosts isPrivateProfile={isPrivateProfile} />}
      hasQuickMessages={!isPrivateProfile}
    />
  );
}
