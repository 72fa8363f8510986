import { actingProfile } from '../../core/acting';
import type { Context, Domain } from '../../core/domain';
import { badRequest, forbidden } from '../../core/errors';
import { pageOf, paginated, serveInBatches } from '../../core/lists';
import { forgetRequest, madeBy } from '../../core/repeats';
import type { Resolver } from '../../core/resolver';
import type { World } from '../../core/world';
import { collectingOf } from '../collectables/sales';
import { friendshipStatus } from '../friends/state';
import { bringNews } from '../notifications/news';
import { areParted, isOutOfReach } from '../people/state';
import { isClosed, publicProfile, requirePerson } from '../people/view';
import { FOR_YOU } from './seeds';
import {
  addPost,
  feed,
  isAboutArtist,
  isSeeded,
  livingPosts,
  postById,
  postsOfProfile,
  postsOfRelease,
  type Post,
  type Reply,
} from './state';
import { storyResolvers } from './stories';
import {
  describePost,
  describeReply,
  explain,
  isPollOver,
  isRepostBy,
  newsAbout,
  requirePost,
  requireReply,
  votedOption,
} from './view';

const BATCH = 10;
/** How many a page of a profile or a track shows at first. */
const SHOWN = 5;
/** On a track's page. */
const REVIEWS_SHOWN = 2;

/** Administrators see whoever has blocked them, but may block people themselves. */
const isHidden = (context: Context, profileId: number) =>
  isClosed(context, profileId) || isOutOfReach(context.world, profileId, actingProfile(context));

/** Of a post that is only passed on, the original is what people see. Whoever passed it on can still take that back. */
const isOpen = ({ authorId, text, repostOf }: Post, context: Context): boolean =>
  authorId === actingProfile(context) ||
  (!isHidden(context, authorId) &&
    (text !== '' || repostOf === null || isOpen(postById(context.world, repostOf)!, context)));

const pagesOf = (posts: readonly Post[], page: Parameters<typeof paginated>[1], context: Context) =>
  paginated(
    posts.filter((post) => isOpen(post, context)),
    page,
    (post) => describePost(post, context),
  );

/** A plain repost says nothing new. */
const newsIn = (world: World) => livingPosts(world).filter(({ repostOf, text }) => !repostOf || text);

/** What others wrote: first what was chosen, then all the rest, the newest first. */
function recommended({ world }: Context, own: number) {
  const posts = newsIn(world).filter(({ authorId }) => authorId !== own && !areParted(world, own, authorId));
  const place = ({ id }: Post) => (FOR_YOU.includes(id) ? FOR_YOU.indexOf(id) : FOR_YOU.length);
  return posts.toSorted((one, other) => place(one) - place(other));
}

/** Leads every batch, since nothing tells a refresh from a next page. */
function justWritten({ world }: Context, own: number) {
  const yesterday = world.clock.ago({ days: 1 });
  return newsIn(world).filter(
    ({ id, authorId, createdAt }) => authorId === own && !isSeeded(id) && createdAt > yesterday,
  );
}

const likesOf = ({ likes, moreLikes }: Reply) => likes.size + moreLikes;

const likersOf = (
  likes: Set<number>,
  page: { skip?: number | null; take?: number | null },
  context: Context,
) =>
  pageOf([...likes].filter((id) => !isHidden(context, id)).toReversed(), page).map((id) =>
    publicProfile(requirePerson(context, id), context),
  );

/** The viewer's own replies come first, then those that most people like. */
const ranked = (replies: Reply[], own: number) =>
  replies
    .toReversed()
    .toSorted(
      (one, other) =>
        Number(other.authorId === own) - Number(one.authorId === own) || likesOf(other) - likesOf(one),
    );

/** Likes or unlikes, which may arrive twice. */
const like =
  <Id>(
    find: (context: Context, id: Id) => Post | Reply,
    isLiked: boolean,
  ): Resolver<{ input: Id & { profileId: number } }, { success: boolean }> =>
  (_, { input }, context) => {
    const said = find(context, input);
    const own = actingProfile(context, input.profileId);
    said.likes[isLiked ? 'add' : 'delete'](own);
    if (isLiked)
      bringNews(context.world, 'postId' in said ? 'replyLiked' : 'postLiked', {
        by: own,
        to: said.authorId,
        ...newsAbout(context.world, said),
      });
    return { success: true };
  };

const findPost = (context: Context, { feedPostId }: { feedPostId: number }) => {
  const post = requirePost(context, feedPostId);
  if (post.deletedAt) throw badRequest('The post was deleted');
  return post;
};
const findReply = (context: Context, { feedPostReplyId }: { feedPostReplyId: number }) =>
  requireReply(context, feedPostReplyId);

/** The author deletes, and administrators do so in the author's name. */
function remove(said: { authorId: number; deletedAt: string | null }, context: Context, profileId: number) {
  if (actingProfile(context, profileId) !== said.authorId) throw forbidden('Somebody else wrote this');
  said.deletedAt ??= context.world.clock.now().toISOString();
  forgetRequest(context.world, said);
  return { success: true };
}

/** By half stars: those that were given before the start, and all since. */
function ratingsOf({ world }: Context, releaseId: number) {
  const before = collectingOf(releaseId).ratings ?? [];
  const since = postsOfRelease(world, releaseId, ['REVIEW']).filter(({ id }) => !isSeeded(id));
  const scores = Array.from({ length: 10 }, (_, place) => {
    const score = (place + 1) / 2;
    return { score, value: (before[place] ?? 0) + since.filter(({ rating }) => rating === score).length };
  });
  const count = scores.reduce((sum, { value }) => sum + value, 0);
  const stars = scores.reduce((sum, { score, value }) => sum + score * value, 0);
  return count === 0 ? null : { average: stars / count, scores };
}

/** The feed's first posts about a profile or by it. */
const profilePosts: Resolver<object, any> = ({ profile }, _args, context) =>
  pagesOf(postsOfProfile(context.world, profile.id), { take: SHOWN }, context);

export const feedDomain: Domain = {
  name: 'feed',
  resolvers: {
    Query: {
      ...storyResolvers.Query,
      feedPost: (_, { feedPostId }, context) => describePost(requirePost(context, feedPostId), context),
      recommendedPosts: (_, _args, context) => {
        const own = actingProfile(context);
        const next = serveInBatches(context.world, `for you ${own}`, recommended(context, own), BATCH);
        return [...justWritten(context, own), ...next].map((post) => ({
          ...describePost(post, context),
          explain: explain(post, context),
        }));
      },
      feedPosts: (_, { scope, artistProfileId, mainType, ...page }, context) => {
        const { world } = context;
        const own = actingProfile(context);
        const posts = livingPosts(world).filter(
          (post) =>
            (!mainType?.length || mainType.includes(post.type)) &&
            (!artistProfileId || isAboutArtist(world, post, artistProfileId)) &&
            (scope !== 'FRIENDS' || friendshipStatus(world, own, post.authorId) === 'MUTUAL') &&
            (scope !== 'PROFILE' || post.authorId === own) &&
            !areParted(world, own, post.authorId) &&
            isOpen(post, context),
        );
        return pageOf(posts, page).map((post) => describePost(post, context));
      },
      publicProfileFeedPosts: (_, { profileId, mainType, scope, ...page }, context) => {
        const posts = postsOfProfile(context.world, profileId, mainType);
        const own = scope === 'PROFILE' ? posts.filter(({ authorId }) => authorId === profileId) : posts;
        return pagesOf(own, page, context);
      },
      itemPosts: (_, { itemId, mainType, ...page }, context) =>
        pagesOf(postsOfRelease(context.world, itemId, mainType), page, context),
      feedPostReplies: (_, { feedPostId, feedPostReplyId, replyIds, ...page }, context) => {
        const own = actingProfile(context);
        const replies = feed(context.world).replies.filter(
          ({ id, postId, parentId, authorId, deletedAt }) =>
            postId === feedPostId &&
            !areParted(context.world, own, authorId) &&
            parentId === (feedPostReplyId ?? null) &&
            (!replyIds || replyIds.includes(id)) &&
            // A reply that was answered keeps its place.
            (!deletedAt || feed(context.world).replies.some((other) => other.parentId === id)),
        );
        return pageOf(ranked(replies, own), page).map((reply) => describeReply(reply, context));
      },
      feedPostReply: (_, { feedPostReplyId }, context) =>
        describeReply(requireReply(context, feedPostReplyId), context),
      feedPostLikes: (_, { feedPostId, ...page }, context) =>
        likersOf(requirePost(context, feedPostId).likes, page, context),
      feedPostReplyLikes: (_, { feedPostReplyId, ...page }, context) =>
        likersOf(requireReply(context, feedPostReplyId).likes, page, context),
      profileFeedPostReplies: (_, { authorProfileId, ...page }, context) => {
        const replies = feed(context.world).replies.filter(({ authorId, deletedAt, postId }) => {
          const post = postById(context.world, postId)!;
          const isShown =
            authorId === actingProfile(context) ? !isClosed(context, post.authorId) : isOpen(post, context);
          return authorId === authorProfileId && !deletedAt && !post.deletedAt && isShown;
        });
        return pageOf(replies.toReversed(), page).map((reply) => ({
          post: describePost(requirePost(context, reply.postId), context),
          reply: describeReply(reply, context),
        }));
      },
    },
    Mutation: {
      ...storyResolvers.Mutation,
      likeFeedPost: like(findPost, true),
      unlikeFeedPost: like(findPost, false),
      likeFeedPostReply: like(findReply, true),
      unlikeFeedPostReply: like(findReply, false),
      viewFeedPost: (_, { input }, context) => ({ success: Boolean(findPost(context, input)) }),
      repostFeedPost: (_, { input: { feedPostId, profileId, text } }, context) => {
        const authorId = actingProfile(context, profileId);
        const original = findPost(context, { feedPostId });
        const quote = text?.trim() ?? '';
        const isKnown = livingPosts(context.world).some(
          (post) => post.repostOf === feedPostId && post.authorId === authorId && post.text.trim() === quote,
        );
        if (isKnown) return { success: true };
        const repost = madeBy(
          context,
          addPost(context.world, { authorId, repostOf: feedPostId, text: quote }),
        );
        bringNews(context.world, 'reposted', {
          by: authorId,
          to: original.authorId,
          said: quote,
          ...newsAbout(context.world, quote ? repost : original),
        });
        return { success: true };
      },
      unrepostFeedPost: (_, { input: { feedPostId, profileId } }, context) => {
        const authorId = actingProfile(context, profileId);
        const deletedAt = context.world.clock.now().toISOString();
        for (const post of livingPosts(context.world)) {
          if (isRepostBy(authorId, feedPostId)(post)) post.deletedAt = deletedAt;
        }
        return { success: true };
      },
      deleteFeedPost: (_, { input }, context) =>
        remove(requirePost(context, input.feedPostId), context, input.profileId),
      deleteFeedPostReply: (_, { input }, context) =>
        remove(requireReply(context, input.feedPostReplyId), context, input.profileId),
      voteFeedPostPoll: (_, { input: { feedPostId, profileId, votedOptionId } }, context) => {
        const own = actingProfile(context, profileId);
        const post = findPost(context, { feedPostId });
        const option = post.poll?.find(({ songId }) => songId === votedOptionId);
        if (!option || isPollOver(context.world, post)) throw badRequest('This poll takes no such vote');
        if (!votedOption(post, own)) option.voters.add(own);
        return { success: true, post: describePost(post, context) };
      },
    },
    PublicProfilePage: { posts: profilePosts, feedPosts: profilePosts },
    ItemTrackPage: {
      posts: ({ id }, _args, context) =>
        pagesOf(postsOfRelease(context.world, id, ['REVIEW']), { take: REVIEWS_SHOWN }, context),
      ratings: ({ id }, _args, context) => ratingsOf(context, id),
    },
  },
};
