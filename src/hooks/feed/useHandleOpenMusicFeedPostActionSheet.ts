import type { MusicFeedPost } from '#/transformers/feed/types';
import { useDeleteFeedPost } from './useDeleteFeedPost';
import { useDeletionSheet } from './useDeletionSheet';

export function useHandleOpenMusicFeedPostActionSheet() {
  const { deleteFeedPost } = useDeleteFeedPost();
  return useDeletionSheet('musicFeed.actions.deleteLabel', ({ feedPostId, item }: MusicFeedPost, profileId) =>
    deleteFeedPost({ input: { feedPostId, profileId }, itemId: item?.itemId }),
  );
}
