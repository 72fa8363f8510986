import { RepostFeedPostDocument, UnrepostFeedPostDocument } from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change, operation } from '#/services/changes/change';
import { refreshFeedPost } from '#/services/feed/feedPostActions';
import { getFeedPostChanges, getListedRemovals } from '#/transformers/feed/feedPostQueries';
import { setReposted } from '#/transformers/feed/feedPostUpdates';

interface Repost {
  feedPostId: number;
  /** Makes it a quote, which is a post of its own. */
  text?: string;
}

/** Under which the form of a quote keeps its text. */
export const quoteDraft = (feedPostId?: number) => `quote of ${feedPostId}`;

/** Takes it out of one's own profile, which also shows what one has passed on. */
const getRepostRemovals = (feedPostId: number, profileId: number) =>
  getListedRemovals(
    (post) =>
      post.feedPostId === feedPostId &&
      post.repost?.isQuotedRepost === false &&
      post.repost.repostedBy?.id === profileId,
  );

function useChangeRepost(isReposted: boolean) {
  const profileId = useActiveProfileId();
  return async ({ feedPostId, text = '' }: Repost) => {
    if (profileId === undefined) throw new Error('Nobody is signed in');
    const document = isReposted ? RepostFeedPostDocument : UnrepostFeedPostDocument;
    const quote = text.trim();
    const input = { feedPostId, profileId, ...(quote && { text: quote }) };
    await change({
      of: `reposts of post ${feedPostId}`,
      ...operation<unknown, { input: typeof input }>(document, { input }),
      ...(quote ? { draft: quoteDraft(feedPostId) } : { isRepeatable: true }),
      show: quote
        ? []
        : [
            ...getFeedPostChanges(feedPostId, setReposted(isReposted)),
            ...(isReposted ? [] : getRepostRemovals(feedPostId, profileId)),
          ],
      refresh: () => refreshFeedPost(feedPostId),
    });
  };
}

/** Passes a post on, with or without a text of one's own. Rejects when the backend didn't accept it. */
export const useRepostFeedPost = () => ({ repostFeedPost: useChangeRepost(true) });

export const useUnrepostFeedPost = () => ({ unrepostFeedPost: useChangeRepost(false) });
