import { CreateItemPostDocument, type CreateItemPostInput } from '#/api/oblune/graphql/generated';
import {
  useInvalidateGetItemPosts,
  useInvalidateGetMusicFeedPosts,
  useInvalidateGetPublicProfilePage,
  useInvalidateItemTrackPage,
} from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change, operation } from '#/services/changes/change';

/** Under which the form keeps its text. */
export const reviewDraft = (itemId?: number) => `review of ${itemId ?? 'any track'}`;

/** Sends the review of a release, and waits until the backend has accepted it. */
export function useCreateItemPost() {
  const profileId = useActiveProfileId()!;
  const invalidateTrackPage = useInvalidateItemTrackPage();
  const invalidateItemPosts = useInvalidateGetItemPosts();
  const invalidateProfilePosts = useInvalidateGetMusicFeedPosts();
  const invalidateProfilePage = useInvalidateGetPublicProfilePage();

  const createItemPost = ({ text, itemId, ...review }: Omit<CreateItemPostInput, 'profileId'>) =>
    change({
      of: `review of ${itemId}`,
      ...operation(CreateItemPostDocument, { input: { profileId, itemId, ...review, text: text.trim() } }),
      draft: reviewDraft(itemId),
      refresh() {
        invalidateTrackPage({ itemId });
        invalidateItemPosts({ itemId });
        invalidateProfilePosts(profileId);
        invalidateProfilePage();
      },
    });
  return { createItemPost };
}
