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
  const lastKey = posts.data.at(-1)?.listKey;
  return (
    <ProfileAnimatedList
      {...page}
      feed={posts}
      renderItem={({ item }) => <MusicFeedItem item={item} hideDivider={item.listKey === lastKey} />}
      emptyState={<NoPosts isPrivateProfile={isPrivateProfile} />}
      hasQuickMessages={!isPrivateProfile}
    />
  );
}
