import { actingProfile } from '../../core/acting';
import type { Context } from '../../core/domain';
import { notFound } from '../../core/errors';
import type { Resolvers } from '../../core/schemaTypes';
import { worldState, type World } from '../../core/world';
import { writeTo } from '../chats/direct';
import { storyReplied } from '../chats/systemMessages';
import { friendshipsOf, otherOf } from '../friends/state';
import { playsOf } from '../music/listening';
import { demoHandleOf, demoIdOf } from '../people/seeds';
import { areParted, artColours } from '../people/state';
import { publicProfile, requirePerson } from '../people/view';
import { isGateMet } from '../sharing';
import { blurredPicture } from '../viewers/blurredPicture';
import { STORIES, type StorySeed } from './seeds';
import { feed, songIdOf } from './state';

interface Story {
  id: number;
  title: string;
  artist: string;
  imageUrl: string;
  coverColour: string;
  playedAt: string;
  itemId: number | null;
  hasSeen: boolean;
  isBlurred: boolean;
  provider: string | null;
  providerItemId: string | null;
}

interface Author {
  profileId: number;
  stories: Story[];
}

const FIRST_STORY = 90_001;
const PLAYS_SHOWN = 4;
const NO_COLOUR = '#2E2E33';

const stories = worldState((world: World) => {
  let id = FIRST_STORY;

  const toStory = ({ minutesAgo, seen = false, locked = false, service, ...heard }: StorySeed): Story => {
    const song = feed(world).songs.get(songIdOf(heard)!)!;
    const provider = service ?? song.provider;
    return {
      id: id++,
      title: song.name,
      artist: song.artistName,
      imageUrl: song.pictureUrl,
      coverColour: artColours.get(song.pictureUrl.split('/files/')[1] ?? '') ?? NO_COLOUR,
      playedAt: world.clock.ago({ minutes: minutesAgo }),
      itemId: heard.release ?? null,
      hasSeen: seen,
      isBlurred: locked,
      provider,
      providerItemId: `track-${song.id}`,
    };
  };
  const written = (viewer: string): Author[] | undefined =>
    STORIES[viewer]?.map(({ by, stories: own }) => ({
      profileId: demoIdOf(by),
      stories: own.map(toStory),
    }));
  const heardByFriends = (viewer: number): Author[] =>
    friendshipsOf(world, viewer, 'MUTUAL')
      .map((friendship) => otherOf(friendship, viewer))
      .map((profileId) => ({
        profileId,
        stories: playsOf(world, profileId)
          .slice(0, PLAYS_SHOWN)
          .map(({ itemId, streamedAt }) => ({
            ...toStory({ release: itemId, minutesAgo: 0, service: 'SPOTIFY' }),
            playedAt: streamedAt,
          })),
      }))
      .filter((author) => author.stories.length > 0);

  const byViewer = new Map<number, Author[]>();
  return (viewer: number) => {
    const known = byViewer.get(viewer) ?? written(demoHandleOf(viewer)) ?? heardByFriends(viewer);
    byViewer.set(viewer, known);
    return known.filter(({ profileId }) => !areParted(world, viewer, profileId));
  };
});

const hidden = (text: string) => text.replace(/[\p{L}\p{N}]/gu, 'n');

/** What is locked never leaves the backend; only its dimensions and colours do. */
const withoutSecrets = (world: World, story: Story) => ({
  ...story,
  title: hidden(story.title),
  artist: hidden(story.artist),
  imageUrl: async () => (await blurredPicture(world, story.imageUrl)) ?? '',
  itemId: null,
  providerItemId: null,
});

/** Enough invited friends open everything. */
const isLocked = (context: Context, { isBlurred }: Story) =>
  isBlurred && !isGateMet(context.world, actingProfile(context), 'DspRecentlyPlayed');

function storyOf(context: Context, storyId: number) {
  for (const { profileId, stories: own } of stories(context.world)(actingProfile(context))) {
    const story = own.find(({ id }) => id === storyId);
    if (story && !isLocked(context, story)) return { profileId, itemId: story.itemId };
  }
  throw notFound('There is no such story');
}

export const storyResolvers = {
  Query: {
    getStories: (_, _args, context) =>
      stories(context.world)(actingProfile(context)).map(({ profileId, stories: own }) => ({
        profile: publicProfile(requirePerson(context, profileId), context),
        stories: own.map((story) =>
          isLocked(context, story) ? withoutSecrets(context.world, story) : { ...story, isBlurred: false },
        ),
      })),
  },
  Mutation: {
    markStoriesAsSeen: (_, { input: { storyIds } }, context) => {
      const own = stories(context.world)(actingProfile(context)).flatMap((author) => author.stories);
      for (const story of own) story.hasSeen ||= storyIds.includes(story.id);
      return { success: true };
    },
    sendStoryReplyMessage: (_, { input: { profileId, storyId, message } }, context) => {
      const own = actingProfile(context, profileId);
      const { profileId: recipientProfileId, itemId } = storyOf(context, storyId);
      const reply = { profileId: own, recipientProfileId, message };
      return itemId
        ? writeTo(context, reply, (person) => storyReplied(context.world, person, itemId))
        : writeTo(context, reply);
    },
  },
} satisfies Resolvers;
