import {
  CreateItemPostDocument,
  useCreateItemPostMutation,
  type CreateItemPostInput,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { useSendOnce } from '#/hooks/query/useSendOnce';
import {
  useInvalidateGetItemPosts,
  useInvalidateGetMusicFeedPosts,
  useInvalidateGetPublicProfilePage,
  useInvalidateItemTrackPage,
} from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';

/** Sends the review of a release, and waits until the backend has accepted it. */
export function useCreateItemPost() {
  const profileId = useActiveProfileId();
  const sendOnce = useSendOnce();
  const { mutateAsync, isPending } = useCreateItemPostMutation({
    mutationFn: async (variables) =>
      sendOnce(variables, (requestId) => obluneFetch(CreateItemPostDocument, variables, { requestId })()),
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
