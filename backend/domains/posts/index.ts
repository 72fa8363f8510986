import { actingProfile } from '../../core/acting';
import type { Context, Domain } from '../../core/domain';
import { badRequest, forbidden, notFound } from '../../core/errors';
import { isMadeBy, madeBy } from '../../core/repeats';
import type { World } from '../../core/world';
import { mentionedIn } from '../feed/mentions';
import { addPost, addReply, feed, livingPosts, type Post, type Reply } from '../feed/state';
import { describePost, describeSong, newsAbout, requirePost, requireReply } from '../feed/view';
import { releases, withWords } from '../music/state';
import { bringNews } from '../notifications/news';
import { requirePerson } from '../people/view';

const LONGEST_TEXT = 12_000;
const POLL_SONGS = { least: 2, most: 3 };
const SONGS_FOUND = 30;

function readText(text: string) {
  const words = text.trim();
  if (!words) throw badRequest('The text is empty');
  if (words.length > LONGEST_TEXT) throw badRequest('The text is too long');
  return words;
}

function readRating(rating: number | null | undefined) {
  if (typeof rating !== 'number') return null;
  if (rating < 0.5 || rating > 5 || rating % 0.5 !== 0) throw badRequest('A rating has 0.5 to 5 stars');
  return rating;
}

function readSong(world: World, id: number) {
  if (!feed(world).songs.has(id)) throw notFound(`There is no song ${id}`);
  return id;
}

function readPoll(world: World, ids: readonly number[] | null | undefined) {
  if (!ids?.length) return null;
  const { least, most } = POLL_SONGS;
  if (ids.length < least || ids.length > most || new Set(ids).size < ids.length) {
    throw badRequest(`A poll has ${least} or ${most} different songs`);
  }
  return ids.map((id) => ({ songId: readSong(world, id), voters: new Set<number>(), moreVotes: 0 }));
}

/** Only what was uploaded here may be shown to others. */
function readFiles(world: World, addresses: readonly string[] | null | undefined) {
  const isOurs = (address: string) => address.startsWith(`${world.origin}/files/uploads/`);
  if (!addresses?.every(isOurs)) {
    if (addresses) throw badRequest('A file was not uploaded here');
    return [];
  }
  return [...addresses];
}

/** Those who are mentioned hear of it, unless they have heard of the same words already. */
function tellMentioned(world: World, said: Post | Reply, informed: number[] = []) {
  const { authorId: by, text } = said;
  for (const to of mentionedIn(text))
    if (!informed.includes(to))
      bringNews(world, 'mentioned', { by, to, said: text, ...newsAbout(world, said) });
}

function accepted(post: Post, context: Context) {
  madeBy(context, post);
  tellMentioned(context.world, post);
  return { success: true, post: describePost(post, context) };
}

/** The songs that are talked about most. */
function trendingSongs(world: World) {
  const { songs } = feed(world);
  const mentions = new Map<number, number>();
  const count = (id: number) => mentions.set(id, (mentions.get(id) ?? 0) + 1);
  for (const { songId, poll } of livingPosts(world)) {
    if (songId !== null) count(songId);
    poll?.forEach((option) => count(option.songId));
  }
  return [...songs.values()].toSorted(
    (one, other) => (mentions.get(other.id) ?? 0) - (mentions.get(one.id) ?? 0),
  );
}

export const postsDomain: Domain = {
  name: 'posts',
  resolvers: {
    Query: {
      searchFeedSongs: (_, { text }, { world }) =>
        withWords(trendingSongs(world), text)
          .filter(({ multimediaUrl }) => multimediaUrl)
          .slice(0, SONGS_FOUND)
          .map(describeSong),
    },
    Mutation: {
      createFeedPost(_, { input }, context) {
        const { world } = context;
        const authorId = actingProfile(context, input.profileId);
        // The app sends a new post again by itself after a restart: it stays deleted.
        if (feed(world).posts.some((post) => post.deletedAt && isMadeBy(context, post))) {
          return { success: true, post: null };
        }
        if (input.postType === 'PRODUCT_UPDATE' && context.account?.roleLevel !== 'ADMIN') {
          throw forbidden('Only administrators tell of the product');
        }
        const post = addPost(world, {
          authorId,
          text: readText(input.text),
          type: input.postType,
          rating: readRating(input.rating),
          artistIds: (input.artistProfileIds ?? []).map((id) => requirePerson(context, id).id),
          songId: input.feedSongId ? readSong(world, input.feedSongId) : null,
          photos: readFiles(world, input.photos),
          videos: readFiles(world, input.videos).map((url) => ({ url, posterUrl: null })),
          poll: readPoll(world, input.pollSongs),
        });
        return accepted(post, context);
      },
      createItemPost(_, { input }, context) {
        const release = releases(context.world).get(input.itemId);
        if (!release) throw notFound(`There is no release ${input.itemId}`);
        const post = addPost(context.world, {
          authorId: actingProfile(context, input.profileId),
          text: readText(input.text),
          type: input.postType,
          rating: readRating(input.rating),
          releaseId: release.id,
          songId: release.id,
        });
        return accepted(post, context);
      },
      createFeedPostReply(_, { input }, context) {
        // People may keep talking below a deleted post.
        const { world } = context;
        const post = requirePost(context, input.feedPostId);
        const parent = input.feedPostReplyId ? requireReply(context, input.feedPostReplyId) : null;
        const by = actingProfile(context, input.profileId);
        const text = readText(input.text);
        const place = { postId: post.id, parentId: parent?.id ?? null };
        const reply = madeBy(context, addReply(world, { authorId: by, text, ...place }));
        const to = (parent ?? post).authorId;
        const deed = { by, to, said: text, ...newsAbout(world, reply) };
        bringNews(world, parent ? 'replyAnswered' : 'postAnswered', deed);
        tellMentioned(world, reply, [to]);
        return { success: true };
      },
    },
  },
};
