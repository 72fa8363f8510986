import {
  FeedScope,
  GetProfileFeedPostRepliesDocument,
  GetPublicProfileFeedPostsDocument,
  type FeedPostMainType,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import {
  InvalidateQueryKeys,
  OWN_PROFILE_FEED_POSTS_INFINITE_TAG,
  PUBLIC_PROFILE_FEED_POSTS_INFINITE_TAG,
} from '#/core/query/queryKeys';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import { keepKnownPosts } from '#/transformers/feed/feedPostPages';
import {
  transformMusicFeedPost,
  transformProfileFeedPostReply,
} from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPost, ProfileFeedPostReply } from '#/transformers/feed/types';
import { DEFAULT_TAKE_LIST, getNextSkipOf } from '#/transformers/paging/paging';
import { readEach } from '#/transformers/readEach';

interface PostsPage {
  posts: MusicFeedPost[];
  total: number;
}

interface Posts {
  profileId?: number;
  take?: number;
  scope?: FeedScope;
  mainType?: FeedPostMainType[];
  enabled?: boolean;
}

function usePosts(
  key: readonly string[],
  { profileId = 0, take = DEFAULT_TAKE_LIST, scope, mainType, enabled = true }: Posts,
  complaint: string,
) {
  const variables = { profileId, take, ...(scope && { scope }), ...(mainType && { mainType }) };
  const query = usePagedList<PostsPage>({
    queryKey: [...key, variables],
    enabled: enabled && profileId > 0,
    async fetchPage(skip) {
      const { publicProfileFeedPosts: page } = await obluneFetch(GetPublicProfileFeedPostsDocument, {
        ...variables,
        skip,
      })();
      return { posts: readEach(page.data, (post) => transformMusicFeedPost({ post })), total: page.total };
    },
    getNextSkip(last, pages) {
      const loaded = pages.reduce((count, { posts }) => count + posts.length, 0);
      return loaded >= (pages[0]?.total ?? 0) || last.posts.length < take ? undefined : loaded;
    },
    complaint,
    structuralSharing: keepKnownPosts,
  });
  return { ...query, data: query.data?.pages.flatMap(({ posts }) => posts) ?? [] };
}

/** The user's own posts, which are kept apart from what others see of them. */
const useGetProfileFeedPosts = (wanted: Posts) =>
  usePosts(
    [InvalidateQueryKeys.GetMusicFeedPosts, OWN_PROFILE_FEED_POSTS_INFINITE_TAG],
    { scope: FeedScope.PROFILE, ...wanted },
    'Error fetching music feed posts',
  );

/** Somebody's posts as others see them. */
export const useInfinitePublicProfileFeedPosts = (wanted: Omit<Posts, 'scope'>) =>
  usePosts(
    [InvalidateQueryKeys.GetPublicProfileFeedPosts, PUBLIC_PROFILE_FEED_POSTS_INFINITE_TAG],
    wanted,
    'Error fetching public profile feed posts',
  );

/** Whichever of the two lists the profile has for the user. */
export function useProfilePosts(profileId?: number) {
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const own = useGetProfileFeedPosts({ profileId, enabled: isPrivateProfile });
  const others = useInfinitePublicProfileFeedPosts({ profileId, enabled: !isPrivateProfile });
  return { ...(isPrivateProfile ? own : others), isPrivateProfile };
}

/** What somebody has replied, each with the post that it answers. The list has no total. */
export function useGetProfileFeedPostReplies({ authorProfileId = 0 }: { authorProfileId?: number }) {
  const variables = { authorProfileId, take: DEFAULT_TAKE_LIST };
  const query = usePagedList<ProfileFeedPostReply[]>({
    queryKey: [InvalidateQueryKeys.GetProfileFeedPostReplies, variables],
    enabled: authorProfileId > 0,
    async fetchPage(skip) {
      const answer = await obluneFetch(GetProfileFeedPostRepliesDocument, { ...variables, skip })();
      return readEach(answer.profileFeedPostReplies, transformProfileFeedPostReply);
    },
    getNextSkip: getNextSkipOf(DEFAULT_TAKE_LIST),
    complaint: 'Error fetching profile feed post replies',
  });
  return { ...query, data: query.data?.pages.flat() ?? [] };
}
