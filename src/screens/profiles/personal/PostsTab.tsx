import { MusicFeedItem } from '#/components/feed/MusicFeedItem';
import { useNavigateToAddPost } from '#/hooks/feed/useNavigateToAddPost';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { ProfileAnimatedList } from '../feed/ProfileAnimatedList';
import type { PageInputs } from '../pager/PagerPage';
import { ProfileTabEmptyState } from '../ProfileTabEmptyState';
import { useProfilePosts } from '../useProfilePosts';

/** What somebody has posted. */
export function PostsTab(page: PageInputs) {
  const { t } = useLocalization();
  const { profileId } = useRouteProfileParams();
  const posts = useProfilePosts(profileId);
  const createPost = useNavigateToAddPost();
  const { isPrivateProfile } = posts;
  return (
    <ProfileAnimatedList
      {...page}
      feed={posts}
      renderItem={({ item, index }) => (
        <MusicFeedItem item={item} hideDivider={index === posts.data.length - 1} />
      )}
      emptyState={
        <ProfileTabEmptyState
          emoji="💬"
          title={t('profile.postsTab.empty.title')}
          description={t('profile.postsTab.empty.description')}
          buttonLabel={t('profile.postsTab.empty.buttonLabel')}
          onButtonPress={createPost}
          isPrivateProfile={isPrivateProfile}
        />
      }
      hasQuickMessages={!isPrivateProfile}
    />
  );
}
