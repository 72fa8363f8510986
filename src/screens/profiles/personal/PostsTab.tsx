import { MusicFeedItem } from '#/components/feed/MusicFeedItem';
import { useNavigateToAddPost } from '#/hooks/feed/useNavigateToAddPost';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { ProfileAnimatedList } from '../feed/ProfileAnimatedList';
import { ProfileFeedPostsLoading } from '../feed/ProfileFeedPostsLoading';
import type { PageInputs } from '../pager/PagerPage';
import { ListFailed } from '../ListFailed';
import { ProfileTabEmptyState } from '../ProfileTabEmptyState';
import { useProfilePosts } from '../useProfilePosts';

/** What somebody has posted. */
export function PostsTab(page: PageInputs) {
  const { t } = useLocalization();
  const { profileId } = useRouteProfileParams();
  const { data, isLoading, isError, isPaused, refetch, fetchNextPage, isFetchingNextPage, isPrivateProfile } =
    useProfilePosts(profileId);
  const createPost = useNavigateToAddPost();

  const renderEmpty = () => {
    if (isLoading) return <ProfileFeedPostsLoading />;
    if (isError || isPaused) return <ListFailed onRetry={refetch} />;
    return (
      <ProfileTabEmptyState
        emoji="💬"
        title={t('profile.postsTab.empty.title')}
        description={t('profile.postsTab.empty.description')}
        buttonLabel={t('profile.postsTab.empty.buttonLabel')}
        onButtonPress={createPost}
        isPrivateProfile={isPrivateProfile}
      />
    );
  };
  return (
    <ProfileAnimatedList
      {...page}
      data={data}
      keyExtractor={({ listKey }) => listKey}
      renderItem={({ item, index }) => <MusicFeedItem item={item} hideDivider={index === data.length - 1} />}
      ListEmptyComponent={renderEmpty()}
      fetchNextPage={fetchNextPage}
      isFetchingNextPage={isFetchingNextPage}
      hasQuickMessages={!isPrivateProfile}
    />
  );
}
