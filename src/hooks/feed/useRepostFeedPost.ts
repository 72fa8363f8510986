import { RepostFeedPostDocument, UnrepostFeedPostDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { changeAtOnce } from '#/core/query/changeAtOnce';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { getFeedPostChanges } from '#/transformers/feed/feedPostQueries';
import { setReposted } from '#/transformers/feed/feedPostUpdates';
import { useMusicFeedPostCacheUpdater, type PostAddress } from './useMusicFeedPostCacheUpdater';

interface Repost {
  feedPostId: number;
  /** Makes it a quote. */
  text?: string;
}

function useChangeRepost(address: PostAddress, isReposted: boolean) {
  const profileId = useActiveProfileId();
  const { invalidateQueries } = useMusicFeedPostCacheUpdater(address);

  return async ({ feedPostId, text }: Repost) => {
    if (profileId === undefined) throw new Error('Nobody is signed in');
    const document = isReposted ? RepostFeedPostDocument : UnrepostFeedPostDocument;
    const input = { feedPostId, profileId, ...(text?.trim() && { text: text.trim() }) };
    try {
      await changeAtOnce({
        of: `reposts of post ${feedPostId}`,
        show: getFeedPostChanges(feedPostId, setReposted(isReposted)),
        takeBack: getFeedPostChanges(feedPostId, setReposted(!isReposted)),
        send: obluneFetch<unknown>(document, { input }),
      });
      LoggerService.debug(`${isReposted ? 'Reposted' : 'Unreposted'} feed post`, { feedPostId });
    } catch (error) {
      LoggerService.warn(`Failed to ${isReposted ? 'repost' : 'unrepost'} feed post`, { error });
      throw error;
    } finally {
      invalidateQueries(feedPostId, [profileId]);
    }
  };
}

/** Passes a post on, with or without a text of one's own. Rejects when the backend didn't accept it. */
export const useRepostFeedPost = (address: PostAddress) => ({
  repostFeedPost: useChangeRepost(address, true),
});

export const useUnrepostFeedPost = (address: PostAddress) => ({
  unrepostFeedPost: useChangeRepost(address, false),
});
