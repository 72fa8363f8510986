import type { Context } from '../../core/domain';
import type { Answer } from '../../core/resolver';
import type { CardContext, CardMeetProfileMusicMatch, CardMusicMeetProfile } from '../../core/schemaTypes';
import { joinedChannels, viewChatRoom } from '../chats/rooms';
import { asRead } from '../feed/mentions';
import { feed, postsOfProfile } from '../feed/state';
import { between, friendships } from '../friends/state';
import { ageOf } from '../people/ages';
import { CITIES } from '../people/cities';
import { asShown, musicScore, type Person } from '../people/state';
import { answersOf } from '../profile-editing/prompts';
import { describeSubject, QUESTIONS, resultsByRank, subjectOf } from '../quiz/state';

const ROOMS = 5;
const COMMON_ROOMS = 3;

function locationOf({ city }: Person) {
  const seed = city && CITIES[city.key];
  return seed ? `${seed.name}, ${seed.country.name}` : null;
}

const artistRoomsOf = ({ world }: Context, profileId: number) => joinedChannels(world, profileId, 'ARTIST');

function commonRooms(context: Context, viewer: number, other: number) {
  const own = new Set(artistRoomsOf(context, viewer));
  return artistRoomsOf(context, other)
    .filter((room) => own.has(room))
    .slice(0, COMMON_ROOMS);
}

const promptsOf = ({ world }: Context, person: Person): Answer<CardContext>[] =>
  answersOf(world, person.id).map(({ id, emoji, prompt, track }) => ({
    __typename: 'CardContextPromptTrack',
    emoji,
    promptText: prompt,
    profilePromptId: id,
    promptTrackId: id,
    trackArtist: track.artist,
    trackCover: track.imageUrl,
    trackName: track.name,
    trackUrl: track.previewUrl,
  }));

function bestQuizOf({ world }: Context, { id }: Person): Answer<CardContext>[] {
  const [best] = resultsByRank(world, id);
  if (!best) return [];
  const { result, rank } = best;
  const { name, picture, colour } = describeSubject(world, subjectOf(result.subjectId)!);
  return [
    {
      __typename: 'CardContextQuizScoreResult',
      quizSubjectId: result.subjectId,
      name,
      picture,
      colour,
      maximumScore: QUESTIONS,
      score: result.score,
      timeSpentMilliseconds: result.milliseconds,
      ranking: rank.global,
      percentile: rank.topPercentile,
    },
  ];
}

function postsOf({ world }: Context, { id }: Person): Answer<CardContext>[] {
  return postsOfProfile(world, id)
    .filter(({ repostOf }) => repostOf === null)
    .flatMap((post): Answer<CardContext>[] => {
      const song = post.songId === null ? undefined : feed(world).songs.get(post.songId);
      const text = asRead(world, post.text);
      if (song) {
        const { name, artistName, pictureUrl, multimediaUrl } = song;
        const { rating, type: postType } = post;
        const track = { name, artistName, pictureUrl, multimediaUrl };
        return [{ __typename: 'CardContextTrackPost', ...track, rating, text, postType }];
      }
      return post.photos.length > 0
        ? [{ __typename: 'CardContextPhotoPost', photos: post.photos, text }]
        : [];
    });
}

/** White letters can be read on every such colour. */
const colourOf = ({ id }: Person) => `hsl(${(220 + ((id * 47) % 145)) % 360}, 55%, 40%)`;

/** On a card an open request is always the other person's. */
const requestTo = ({ world }: Context, viewer: number, other: number) =>
  between(friendships(world), viewer, other)?.status ?? null;

/** How a card was ranked, for the people who work on the ranking. */
function explain({ world, account }: Context, viewer: number, { id, isOnline }: Person) {
  if (account?.roleLevel !== 'ADMIN') return null;
  const score = musicScore(world, viewer, id);
  return {
    RankScore: (score * 0.7 + (isOnline ? 0.3 : 0.1)).toFixed(3),
    MusicScore_Value: score.toFixed(3),
    MusicScore_Weight: '0.7',
    RecencyScore_Value: isOnline ? '1.000' : '0.333',
    RecencyScore_Weight: '0.3',
  };
}

const commonFields = (context: Context, viewer: number, person: Person) => ({
  profileId: person.id,
  name: person.name,
  handle: person.handle,
  description: person.description || null,
  age: ageOf(asShown(person), context.world.clock.now()),
  location: locationOf(asShown(person)),
  picture: person.picture,
  isOnline: person.isOnline,
  isVerified: person.isVerified,
  friendshipStatus: requestTo(context, viewer, person.id),
});

const musicMeetCard = (context: Context, viewer: number, person: Person): Answer<CardMusicMeetProfile> => ({
  __typename: 'CardMusicMeetProfile',
  ...commonFields(context, viewer, person),
  pictures: asShown(person).pictures,
  personalStatus: person.personalStatus,
  backgroundColour: colourOf(person),
  chatChannels: artistRoomsOf(context, person.id)
    .slice(0, ROOMS)
    .map((room) => viewChatRoom(room, context)),
  context: [
    {
      __typename: 'CardContextMusicScore',
      profileId: person.id,
      musicScore: musicScore(context.world, viewer, person.id),
      chatChannels: commonRooms(context, viewer, person.id).map((room) => viewChatRoom(room, context)),
    },
    ...promptsOf(context, person),
    ...bestQuizOf(context, person),
    ...postsOf(context, person),
  ],
});

const musicMatchCard = (
  context: Context,
  viewer: number,
  person: Person,
): Answer<CardMeetProfileMusicMatch> => ({
  __typename: 'CardMeetProfileMusicMatch',
  ...commonFields(context, viewer, person),
  score: musicScore(context.world, viewer, person.id),
  context: commonRooms(context, viewer, person.id).map(({ id, number, data, room }) => ({
    __typename: 'CardContextCommonChatroom' as const,
    externalChannelId: id,
    chatChannelId: number,
    name: data.name ?? '',
    picture: data.image ?? null,
    tagColour: room?.tagColour ?? '#FFE07A',
  })),
});

const CARDS = { CardMusicMeetProfile: musicMeetCard, CardMeetMusicMatch: musicMatchCard };
export type CardKind = keyof typeof CARDS;

export const cardSection = (context: Context, viewer: number, person: Person, kind: CardKind) => ({
  explain: explain(context, viewer, person),
  data: CARDS[kind](context, viewer, person),
});
