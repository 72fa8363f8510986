import { actingProfile } from '../../core/acting';
import type { Context } from '../../core/domain';
import { notFound } from '../../core/errors';
import type { World } from '../../core/world';
import { friendshipStatus } from '../friends/state';
import { releases } from '../music/state';
import { itemOf } from '../music/view';
import { areParted, musicScore } from '../people/state';
import { isClosed, publicProfile, requirePerson } from '../people/view';
import { withHandles } from './mentions';
import { feed, postById, replyById, type FeedSong, type Post, type Reply } from './state';

const POLL_HOURS = 24;

export const describeSong = ({ id: feedSongId, ...song }: FeedSong) => ({ feedSongId, ...song });

export const isPollOver = (world: World, { createdAt }: Post) =>
  world.clock.now().getTime() - Date.parse(createdAt) >= POLL_HOURS * 3_600_000;

export const votedOption = ({ poll }: Post, voter: number) => poll?.find(({ voters }) => voters.has(voter));

function describePoll(post: Post, { world }: Context, viewer: number) {
  if (!post.poll) return null;
  const voted = votedOption(post, viewer);
  return {
    status: isPollOver(world, post) ? 'Closed' : voted ? 'Voted' : 'Open',
    songs: post.poll.map((option) => ({
      ...describeSong(feed(world).songs.get(option.songId)!),
      status: option === voted ? 'Voted' : 'NotVoted',
      votes: option.voters.size + option.moreVotes,
    })),
  };
}

/** How a post came to be recommended, for the people who work on the ranking. */
export function explain(post: Post, context: Context) {
  const { world, account } = context;
  if (account?.roleLevel !== 'ADMIN') return null;
  const viewer = actingProfile(context);
  const hours = (world.clock.now().getTime() - Date.parse(post.createdAt)) / 3_600_000;
  const scores: Record<string, [value: number, weight: number]> = {
    RecencyScore: [1 / (1 + hours / 24), 0.25],
    QualityScore: [Math.min(1, (post.likes.size + post.moreLikes) / 60), 0.2],
    MusicScore: [post.songId || post.poll ? 1 : 0.2, 0.15],
    SubstanceScore: [Math.min(1, post.text.length / 120), 0.1],
    CompatScore: [musicScore(world, viewer, post.authorId), 0.15],
    FriendScore: [friendshipStatus(world, viewer, post.authorId) === 'MUTUAL' ? 1 : 0, 0.1],
    ProductScore: [post.type === 'PRODUCT_UPDATE' ? 1 : 0, 0.05],
  };
  const total = Object.values(scores).reduce((sum, [value, weight]) => sum + value * weight, 0);
  return {
    Type: post.type,
    Score: total.toFixed(4),
    Impressions: (post.likes.size + post.moreLikes) * 12,
    ...Object.fromEntries(
      Object.entries(scores).flatMap(([name, [value, weight]]) => [
        [`${name}_Value`, value.toFixed(3)],
        [`${name}_Weight`, String(weight)],
      ]),
    ),
  };
}

/** A quote is a post of its own, and no repost. */
export const isRepostBy = (profileId: number, feedPostId: number) => (post: Post) =>
  post.repostOf === feedPostId && post.authorId === profileId && !post.text;

/** A post as the signed-in person sees it. Of a deleted one nothing is left but who wrote it, and when. */
export function describePost(post: Post, context: Context): object {
  const { world } = context;
  const viewer = actingProfile(context);
  const state = feed(world);
  const deletedAt = post.deletedAt ?? (isClosed(context, post.authorId) ? post.createdAt : null);
  const isDeleted = deletedAt !== null;
  const reposts = state.posts.filter((other) => other.repostOf === post.id && !other.deletedAt);
  const song = post.songId !== null && state.songs.get(post.songId);
  const release = post.releaseId !== null && releases(world).get(post.releaseId);
  const original = post.repostOf !== null && postById(world, post.repostOf);
  return {
    feedPostId: post.id,
    text: isDeleted ? '' : withHandles(world, post.text),
    createdAt: post.createdAt,
    deletedAt,
    author: () => publicProfile(requirePerson(context, post.authorId), context),
    likeCount: post.likes.size + post.moreLikes,
    isLiked: post.likes.has(viewer),
    replyCount: state.replies.filter(
      (reply) =>
        reply.postId === post.id &&
        reply.parentId === null &&
        !reply.deletedAt &&
        !areParted(world, viewer, reply.authorId),
    ).length,
    repostCount: reposts.length + post.moreReposts,
    isReposted: reposts.some(isRepostBy(viewer, post.id)),
    explain: null,
    rating: isDeleted ? null : post.rating,
    isBlurred: false,
    release: release ? { itemId: release.id, itemReleaseId: release.itemReleaseId } : null,
    item: release && !isDeleted ? itemOf(world, release) : null,
    song: song && !isDeleted ? describeSong(song) : null,
    photos: isDeleted ? [] : post.photos,
    videos: isDeleted ? [] : post.videos,
    poll: isDeleted ? null : describePoll(post, context, viewer),
    postType: post.type,
    artists: () => post.artistIds.map((id) => publicProfile(requirePerson(context, id), context)),
    originalPost: () => (original ? describePost(original, context) : null),
  };
}

export function describeReply(reply: Reply, context: Context) {
  const viewer = actingProfile(context);
  return {
    feedPostReplyId: reply.id,
    feedPostId: reply.postId,
    parentFeedPostReplyId: reply.parentId,
    text: reply.deletedAt ? '' : withHandles(context.world, reply.text),
    createdAt: reply.createdAt,
    deletedAt: reply.deletedAt,
    author: publicProfile(requirePerson(context, reply.authorId), context),
    likeCount: reply.likes.size + reply.moreLikes,
    isLiked: reply.likes.has(viewer),
    replyCount: feed(context.world).replies.filter(
      ({ parentId, authorId, deletedAt }) =>
        parentId === reply.id && !deletedAt && !areParted(context.world, viewer, authorId),
    ).length,
  };
}

/** What a notification says about a post or a reply: how to open it, and a picture. */
export function newsAbout(world: World, said: Post | Reply) {
  const { id, songId, photos, videos } = 'postId' in said ? postById(world, said.postId)! : said;
  const reply = 'postId' in said && {
    highlightedReplyId: said.id,
    feedPostReplyId: said.parentId ?? undefined,
  };
  const cover = songId === null ? undefined : feed(world).songs.get(songId)?.pictureUrl;
  return {
    data: { feedPostId: id, ...reply },
    about: cover ?? photos[0] ?? videos[0]?.posterUrl ?? undefined,
  };
}

export function requirePost(context: Context, id: number) {
  const post = postById(context.world, id);
  if (!post || isClosed(context, post.authorId)) throw notFound(`There is no post ${id}`);
  return post;
}

export function requireReply(context: Context, id: number) {
  const reply = replyById(context.world, id);
  if (!reply || isClosed(context, reply.authorId)) throw notFound(`There is no reply ${id}`);
  return reply;
}
