import type { ChannelData, ChatMember } from '../../../src/platform/chat/types';
import { readSeeds } from '../../core/seeds';
import type { World } from '../../core/world';
import { releases } from '../music/state';
import { demoIdOf, TEXTS } from '../people/seeds';
import { demoPerson, pictureUrl, type Person } from '../people/state';
import { newChannel, newMember } from './records';
import type { Channel, JoinCondition, JoinRequest, Member, Message } from './state';
import {
  chatRoomCreated,
  itemCollected,
  memberJoined,
  promptLiked,
  sharedChatRoom,
  sharedFeedPost,
  sharedItem,
  sharedProfile,
  statusReplied,
  storyReplied,
} from './systemMessages';
import { chatUserId } from './token';

interface MessageSeed {
  minutesAgo: number;
  by: string;
  text?: string;
  photos?: string[];
  reactions?: Record<string, string[]>;
  /** What others answer it by. */
  id?: string;
  replyTo?: string;
  /** Marks a system message; the fields below say what it is about. */
  kind?: string;
  of?: string;
  prompt?: number;
  release?: number;
  spent?: number;
  status?: string;
  person?: string;
  artist?: string;
  room?: string;
  post?: { id: number; by: string; minutesAgo: number; text: string; photos: string[] };
}

interface Talk {
  messages: MessageSeed[];
  unread?: Record<string, number>;
}

interface DirectSeed extends Talk {
  between: [string, string];
  pinnedBy?: string[];
  streak?: number;
  /** Who hasn't accepted yet. */
  pending?: string;
  left?: string;
  trigger?: string;
  artistTag?: string;
}

interface RoomSeed extends Talk {
  id: string;
  artist?: string;
  name: string;
  picture: string;
  tagColour: string;
  about?: string;
  isPublic?: boolean;
  artists?: string[];
  memberCount: number;
  moderators: string[];
  members: string[];
  badges?: Record<string, { streak?: number; supported?: number; tier?: string }>;
  conditions?: { type: JoinCondition['type']; values: (string | number)[]; combinator?: 'AND' | 'OR' }[];
  requests?: { by: string; daysAgo: number; status: JoinRequest['status'] }[];
}

export interface AnswerRule {
  hears?: string[];
  says?: string[];
  reacts?: string;
}

interface Answers {
  people: Record<string, { accepts?: boolean; when?: AnswerRule[]; otherwise: string[] }>;
  anybody: string[];
  rooms: Record<string, (AnswerRule & { by: string })[]>;
}

interface ChatSeeds {
  blockedWords: string[];
  onboarding: { artists: string[]; fewest: number; matches: string[] };
  answers: Answers;
  direct: DirectSeed[];
  rooms: RoomSeed[];
}

const SEEDS = readSeeds<ChatSeeds>(__dirname, 'chats');
export const { answers: ANSWERS, blockedWords: BLOCKED_WORDS, onboarding: ONBOARDING } = SEEDS;

const FIRST_NUMBER = 4001;
const OLDEST_MEMBERSHIP_DAYS = 300;

export const privateChannelId = (one: number, other: number) =>
  `private-channel-${Math.min(one, other)}-${Math.max(one, other)}`;

const mentionedIn = (text: string) =>
  [...text.matchAll(/@([a-z0-9_]+(?:\.[a-z0-9_]+)*)/gi)].flatMap(([, handle]) => {
    const id = demoIdOf(handle!);
    return id ? [chatUserId(id)] : [];
  });

function trackOf(world: World, id: number) {
  const { name, artistName: artist, artworkUrl: imageUrl } = releases(world).get(id)!;
  return { name, artist, imageUrl };
}

function systemData(world: World, by: Person, { kind, ...about }: MessageSeed) {
  const named = (handle = '') => demoPerson(world, handle);
  const room = SEEDS.rooms.find(({ id }) => id === about.room);
  switch (kind) {
    case 'ChatRoomCreated':
      return chatRoomCreated(by);
    case 'MemberMessageFailed':
      return memberJoined(by);
    case 'ItemCollected':
      return itemCollected(world, by, about.release!, about.spent!);
    case 'PromptLiked':
      return promptLiked(
        by,
        TEXTS.promptCatalogue.find(({ id }) => id === about.prompt)!,
        trackOf(world, about.release!),
      );
    case 'PersonalStatusReplied':
      return statusReplied(by, named(about.of), about.status!);
    case 'StoryReplied':
      return storyReplied(world, by, about.release!);
    case 'SharedItem':
      return sharedItem(world, by, about.release!);
    case 'SharedChatRoom':
      return sharedChatRoom(by, { ...room!, image: pictureUrl(world, room!.picture) });
    case 'SharedFeedPost': {
      const { minutesAgo, photos, by: author, ...post } = about.post!;
      return sharedFeedPost(by, {
        ...post,
        author: named(author),
        photos: photos.map((file) => pictureUrl(world, file)),
        createdAt: world.clock.ago({ minutes: minutesAgo }),
      });
    }
    default:
      return sharedProfile(world, by, named(about.person ?? about.artist));
  }
}

type Badges = NonNullable<ChatMember['oblune_data']>;

function buildMessages(world: World, id: string, { messages }: Talk, badgesOf: (handle: string) => Badges) {
  const idOf = (index: number) => `${id}-${index}`;
  const places = new Map(messages.map((message, index) => [message.id, idOf(index)]));
  return messages.map((seed, index): Message => {
    const by = demoPerson(world, seed.by);
    const { text = '', photos = [], reactions = {}, kind } = seed;
    return {
      id: idOf(index),
      type: kind ? 'system' : 'regular',
      text,
      attachments: photos.map((file) => ({ type: 'image', image_url: pictureUrl(world, file) })),
      created_at: world.clock.ago({ minutes: seed.minutesAgo }),
      userId: chatUserId(by.id),
      mentionedUserIds: mentionedIn(text),
      quotedMessageId: seed.replyTo && places.get(seed.replyTo),
      reactions: Object.entries(reactions).flatMap(([type, handles]) =>
        handles.map((handle) => ({ type, userId: chatUserId(demoIdOf(handle)) })),
      ),
      fields: { oblune_data: kind ? systemData(world, by, seed) : badgesOf(seed.by) },
    };
  });
}

/** The moment up to which somebody has read, given how many of the others' messages are unread. */
function readUntil(messages: Message[], userId: string, unread = 0) {
  const others = messages.filter((message) => message.userId !== userId);
  const lastRead = unread ? others.at(-1 - unread) : messages.at(-1);
  return { readUntil: lastRead?.created_at ?? '', moreUnread: Math.max(0, unread - others.length) };
}

function buildDirect(world: World, seed: DirectSeed, number: number): Channel {
  const { between, pending, left, trigger, artistTag, streak, pinnedBy, unread } = seed;
  const pair = between.map((handle) => demoPerson(world, handle));
  const first = demoPerson(world, seed.messages[0]!.by);
  const other = pair.find((person) => person !== first)!;
  const id = privateChannelId(pair[0]!.id, pair[1]!.id);
  // A streak lasts as long as no day has passed without a message.
  const habits = streak ? { streak_count: streak, last_message_date: world.clock.ago({ hours: 20 }) } : {};
  const messages = buildMessages(world, id, seed, () => habits);
  if (trigger === 'onboarding')
    messages[0]!.fields = { oblune_data: { ...habits, messageTrigger: 'BulkDM' } };

  const tagged = SEEDS.rooms.find(({ artist }) => artist && artist === artistTag);
  const data: ChannelData = {
    channel_type: 'private',
    from_profile_id: first.id,
    to_profile_id: other.id,
    trigger,
    ...(tagged && {
      artist_chat_tag: {
        name: tagged.name,
        colour: tagged.tagColour,
        picture: pictureUrl(world, tagged.picture),
      },
    }),
  };
  const members = pair.map(({ id: profileId, handle }): [string, Member] => {
    const userId = chatUserId(profileId);
    const isPending = handle === pending;
    const member = newMember({
      user_id: userId,
      status: isPending ? 'pending' : handle === left ? 'left' : 'member',
      created_at: messages[0]!.created_at,
      pinned_at: pinnedBy?.includes(handle) ? world.clock.ago({ days: 1 }) : null,
      oblune_data: habits,
      ...readUntil(messages, userId, isPending ? messages.length : unread?.[handle]),
    });
    return [userId, member];
  });
  return newChannel({ id, number, data, members: new Map(members), messages });
}

function buildRoom(world: World, seed: RoomSeed, number: number): Channel {
  const { id, name, artist, badges = {}, unread = {} } = seed;
  const personOf = (handle: string) => demoPerson(world, handle);
  const badgesOf = (handle: string): Badges => {
    const { streak, supported = 0, tier = 'blue' } = badges[handle] ?? {};
    return {
      supported_count: supported,
      supported_tier: tier,
      ...(streak && { streak_count: streak, last_message_date: world.clock.ago({ hours: 20 }) }),
    };
  };
  const messages = buildMessages(world, id, seed, badgesOf);
  const members = seed.members.map((handle, index): [string, Member] => {
    const userId = chatUserId(personOf(handle).id);
    const days = OLDEST_MEMBERSHIP_DAYS * (1 - index / seed.members.length);
    const member = newMember({
      user_id: userId,
      channel_role: seed.moderators.includes(handle) ? 'channel_moderator' : 'channel_member',
      created_at: world.clock.ago({ days }),
      oblune_data: badgesOf(handle),
      ...readUntil(messages, userId, unread[handle]),
    });
    return [userId, member];
  });
  const mainArtist = artist && personOf(artist);
  const artistIds = (artist ? [artist] : (seed.artists ?? [])).map((handle) => personOf(handle).id);
  return newChannel({
    id,
    number,
    data: {
      channel_type: artist ? 'artist' : 'community',
      name,
      image: pictureUrl(world, seed.picture),
      avatarColourMix: 8 + ((number * 61) % 248),
      ...(mainArtist && { profile_id: mainArtist.id }),
    },
    members: new Map(members),
    moreMembers: seed.memberCount - seed.members.length,
    messages,
    room: {
      tagColour: seed.tagColour,
      description: seed.about ?? null,
      isPublic: seed.isPublic ?? true,
      artistIds,
      conditions: (seed.conditions ?? []).map(({ type: of, values, combinator = null }) => ({
        type: of,
        combinator,
        values: values.map((value) => String(of === 'FOLLOW_ARTIST' ? personOf(`${value}`).id : value)),
      })),
      requests: new Map(
        (seed.requests ?? []).map(({ by, daysAgo, status }) => [
          personOf(by).id,
          { status, createdAt: world.clock.ago({ days: daysAgo }) },
        ]),
      ),
    },
  });
}

export function seedChannels(world: World): Channel[] {
  const direct = SEEDS.direct.map((seed, index) => buildDirect(world, seed, FIRST_NUMBER + 100 + index));
  const rooms = SEEDS.rooms.map((seed, index) => buildRoom(world, seed, FIRST_NUMBER + index));
  return [...direct, ...rooms];
}
