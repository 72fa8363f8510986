import {
  CreateItemPostDocument,
  useCreateItemPostMutation,
  type CreateItemPostInput,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { useRequestId } from '#/hooks/feed/useRequestId';
import {
  useInvalidateGetItemPosts,
  useInvalidateGetMusicFeedPosts,
  useInvalidateGetPublicProfilePage,
  useInvalidateItemTrackPage,
} from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';

/** Sends the review of a release, and waits until the backend has taken it. */
export function useCreateItemPost() {
  const profileId = useActiveProfileId();
  const getRequestId = useRequestId();
  const { mutateAsync, isPending } = useCreateItemPostMutation({
    mutationFn: async (variables) =>
      obluneFetch(CreateItemPostDocument, variables, { requestId: getRequestId(variables) })(),
  });
  const invalidateTrackPage = useInvalidateItemTrackPage();
  const invalidateItemPosts = useInvalidateGetItemPosts();
  const invalidateProfilePosts = useInvalidateGetMusicFeedPosts();
  const invalidateProfilePage = useInvalidateGetPublicProfilePage();

  async function createItemPost({ text, ...review }: Omit<CreateItemPostInput, 'profileId'>) {
    if (profileId === undefined) throw new Error('Nobody is signed in');
    const { itemId } = review;
    try {
      await mutateAsync({ input: { profileId, ...review, text: text.trim() } });
    } finally {
      invalidateTrackPage({ itemId });
      invalidateItemPosts({ itemId });
      invalidateProfilePosts(profileId);
      invalidateProfilePage();
    }
  }
  return { createItemPost, isPending };
}
