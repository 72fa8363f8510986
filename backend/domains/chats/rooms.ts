import { randomUUID } from 'node:crypto';

import { actingProfile } from '../../core/acting';
import type { Context } from '../../core/domain';
import { badRequest, businessError, forbidden, notFound } from '../../core/errors';
import { pageOf, paginated } from '../../core/lists';
import type { Answer } from '../../core/resolver';
import type {
  ChatRoom,
  ChatroomJoinConditionInput,
  ChatRoomJoinRequest,
  Resolvers,
} from '../../core/schemaTypes';
import type { World } from '../../core/world';
import { collectedBy, supportBy } from '../collectables/state';
import { countryByCode } from '../people/cities';
import { people } from '../people/state';
import { publicProfile, requirePerson } from '../people/view';
import { releases } from '../music/state';
import { bringNews } from '../notifications/news';
import {
  addMember,
  addMessage,
  banMember,
  deleteConversation,
  isBanLength,
  removeMember,
  tellOfChannel,
  updateMember,
} from './changes';
import {
  addChannel,
  belongs,
  channelById,
  chats,
  isBanned,
  isModerator,
  mayKnowMembers,
  nextNumber,
  partnerOf,
  type Channel,
  type JoinCondition,
  type Member,
  type Room,
} from './state';
import { chatRoomCreated, itemCollected, memberJoined } from './systemMessages';
import { BLOCKED_WORDS } from './seeds';
import { chatUserId, profileIdOf } from './token';

const TYPES = { artist: 'ARTIST', community: 'COMMUNITY', private: 'PRIVATE' } as const;

const typeOf = ({ data }: Channel) => TYPES[data.channel_type!];

const isJoined = ({ members }: Channel, profileId: number) =>
  members.get(chatUserId(profileId))?.status === 'member';

const all = (world: World) => [...chats(world).channels.values()];

/** The service's id is a text, the product's own a number. */
function requireChannel(world: World, id?: string | number | null): Channel {
  const channel =
    typeof id === 'string' ? channelById(world, id) : all(world).find(({ number }) => number === id);
  if (!channel) throw businessError('ChatRoomError', 'CHAT_CHANNEL_DELETED', 'This chat channel is gone');
  return channel;
}

function requireRoom(world: World, id?: string | number | null): Channel & { room: Room } {
  const channel = requireChannel(world, id);
  if (!channel.room) throw badRequest('A conversation is no room');
  return channel as Channel & { room: Room };
}

/** How a condition's value reads, and whether a profile meets it. */
function viewValue({ world }: Context, type: JoinCondition['type'], value: string, profileId: number) {
  if (type === 'LOCATION') {
    const country = countryByCode(value);
    const own = people(world).byId.get(profileId)?.city?.country.isoCode;
    return {
      text: country ? `${country.emoji} ${country.name}` : value,
      picture: null,
      satisfied: own === value,
    };
  }
  if (type === 'FOLLOW_ARTIST') {
    const artist = people(world).byId.get(Number(value));
    const satisfied = people(world).follows.has(`${profileId}:${value}`);
    return { text: artist?.name ?? '', picture: artist?.picture ?? null, satisfied };
  }
  const release = releases(world).get(Number(value));
  const satisfied = supportBy(world, profileId, Number(value)) !== undefined;
  return { text: release?.name ?? '', picture: release?.artworkUrl ?? null, satisfied };
}

const isMet = ({ satisfied }: { satisfied: boolean }) => satisfied;

function viewConditions(context: Context, { conditions }: Room, profileId: number) {
  if (conditions.length === 0) return null;
  const groups = conditions.map(({ type, combinator, values }, order) => {
    const items = values.map((value) => ({ value, ...viewValue(context, type, value, profileId) }));
    return {
      id: `${type}-${order}`,
      order,
      type,
      combinator,
      items,
      // Nobody lives in two countries.
      satisfied: type === 'LOCATION' ? items.some(isMet) : items.every(isMet),
    };
  });
  return { satisfied: groups[0]!.combinator === 'OR' ? groups.some(isMet) : groups.every(isMet), groups };
}

export function viewChatRoom(channel: Channel, context: Context): Answer<ChatRoom> {
  const { world } = context;
  const viewer = actingProfile(context);
  const { id, number, data, room, members, moreMembers } = channel;
  const other = partnerOf(channel, chatUserId(viewer));
  const partner = other && people(world).byId.get(profileIdOf(other.user_id));
  return {
    __typename: 'ChatRoom',
    externalChannelId: id,
    chatChannelId: number,
    name: data.name ?? partner?.name ?? '',
    picture: data.image ?? partner?.picture ?? null,
    metadata: data,
    chatChannelType: typeOf(channel),
    joined: isJoined(channel, viewer) || channel.entering.has(chatUserId(viewer)),
    tagColour: room?.tagColour ?? '#FFE07A',
    description: room?.description ?? null,
    isPubliclyVisible: room?.isPublic ?? false,
    artistProfiles: (room?.artistIds ?? []).map((profileId) => {
      const { name, picture, avatarColourMix } = requirePerson(context, profileId);
      return { profileId, displayName: name, picture, avatarColourMix };
    }),
    joinRequestStatus: room?.requests.get(viewer)?.status ?? null,
    memberCount: members.size + moreMembers,
    conditions: room && viewConditions(context, room, viewer),
  };
}

/** In the order that the profile has given them; those that it hasn't placed follow. */
export function joinedChannels(world: World, profileId: number, type?: string) {
  const order = chats(world).positions.get(profileId) ?? [];
  const placeOf = ({ number }: Channel) => (order.includes(number) ? order.indexOf(number) : order.length);
  return all(world)
    .filter((channel) => channel.room && isJoined(channel, profileId) && (!type || typeOf(channel) === type))
    .sort((one, other) => placeOf(one) - placeOf(other));
}

/** The rooms of a profile that the viewer shares come first. */
function byCommonality(channels: Channel[], viewer: number) {
  const isShared = (channel: Channel) => Number(isJoined(channel, viewer));
  return channels.toSorted((one, other) => isShared(other) - isShared(one));
}

const isOf = ({ data }: Channel, world: World, itemId: number) =>
  data.profile_id === releases(world).get(itemId)!.artistId;

/** What stands on the badge beside somebody's name: how many releases of the room's artist they have collected. */
const badgeOf = (world: World, channel: Channel, profileId: number) => ({
  supported_count: collectedBy(world, profileId).filter(({ itemId }) => isOf(channel, world, itemId)).length,
});

/** Shows in the rooms of its artist that somebody has collected a release. */
export function tellOfCollected(world: World, profileId: number, itemId: number, spent: number) {
  const userId = chatUserId(profileId);
  const oblune_data = itemCollected(world, people(world).byId.get(profileId)!, itemId, spent);
  for (const channel of all(world)) {
    const member = channel.members.get(userId);
    if (!member || !isOf(channel, world, itemId)) continue;
    const badge = badgeOf(world, channel, profileId);
    updateMember(world, channel, member, { oblune_data: { ...member.oblune_data, ...badge } });
    addMessage(world, channel, { userId, type: 'system', oblune_data, isQuiet: true });
  }
}

function enter(world: World, channel: Channel, profileId: number) {
  const userId = chatUserId(profileId);
  const person = people(world).byId.get(profileId)!;
  channel.entering.add(userId);
  const add = () => {
    channel.entering.delete(userId);
    if (channel.members.get(userId)?.status === 'member') return;
    addMember(world, channel, userId, { oblune_data: badgeOf(world, channel, profileId) });
    const oblune_data = memberJoined(person);
    addMessage(world, channel, { userId, type: 'system', oblune_data });
  };
  const { joinDelayMs } = chats(world);
  if (joinDelayMs > 0) setTimeout(add, joinDelayMs).unref();
  else add();
}

/** Does nothing for an artist who has no room yet. */
export function joinArtistRoom(world: World, artistId: number, profileId: number) {
  const room = all(world).find(
    (channel) => typeOf(channel) === 'ARTIST' && channel.room?.artistIds.includes(artistId),
  );
  if (room) enter(world, room, profileId);
}

/** The room, for those who keep order in it. */
function requireModerated(context: Context, id: string | number) {
  const channel = requireRoom(context.world, id);
  const own = chatUserId(actingProfile(context));
  if (!isModerator(context.world, channel, own)) throw forbidden('Only moderators may do this');
  return channel;
}

function checkConditions(context: Context, { room }: Channel & { room: Room }, profileId: number) {
  if (viewConditions(context, room, profileId)?.satisfied === false)
    throw forbidden('The conditions are not met');
}

/** A community always has somebody who lets others in: whoever has belonged to it longest takes over, the banned last. */
export function letGo(world: World, channel: Channel, member: Member, by?: string) {
  removeMember(world, channel, member, by);
  if (typeOf(channel) !== 'COMMUNITY') return;
  const banned = ({ user_id }: Member) => Number(isBanned(world, channel, user_id));
  const left = [...channel.members.values()].sort(
    (one, other) => banned(one) - banned(other) || one.created_at.localeCompare(other.created_at),
  );
  if (left.some(({ channel_role }) => channel_role === 'channel_moderator')) return;
  if (left[0]) updateMember(world, channel, left[0], { channel_role: 'channel_moderator' });
  else if (channel.moreMembers === 0) chats(world).channels.delete(channel.cid);
}

function requireMember(channel: Channel, profileId: number) {
  const member = channel.members.get(chatUserId(profileId));
  if (!member) throw notFound(`${profileId} is no member`);
  return member;
}

const viewRequest = (
  context: Context,
  channel: Channel & { room: Room },
  profileId: number,
): Answer<ChatRoomJoinRequest> => ({
  chatChannelId: channel.number,
  ...channel.room.requests.get(profileId)!,
  profile: publicProfile(requirePerson(context, profileId), context),
});

const readConditions = (conditions: readonly ChatroomJoinConditionInput[] | null | undefined) =>
  (conditions ?? []).map(({ type, conditions: values, combinator = null }) => ({
    type,
    values: [...values],
    combinator,
  }));

const LONGEST_NAME = 100;

interface RoomTexts {
  name: string;
  description?: string | null;
  artistProfileIds: readonly number[];
}

/** Rooms are named in front of everybody. */
function checkRoom(context: Context, { name, description, artistProfileIds }: RoomTexts) {
  if (!name || name.length > LONGEST_NAME) throw badRequest('The name is empty or too long');
  artistProfileIds.forEach((id) => requirePerson(context, id));
  for (const [field, text] of Object.entries({ NAME: name, DESCRIPTION: description })) {
    if (BLOCKED_WORDS.some((word) => text?.toLowerCase().includes(word)))
      throw businessError('ContentModerationError', 'CONTENT_MODERATION_FAILED', `${field}_OFFENSIVE`);
  }
}

export const roomResolvers = {
  Query: {
    getChatChannel: (_, { chatChannelExternalId, chatChannelId }, context) => {
      const channel = requireChannel(context.world, chatChannelExternalId || chatChannelId);
      if (!channel.room && !belongs(channel, chatUserId(actingProfile(context))))
        throw notFound('There is no such channel');
      return viewChatRoom(channel, context);
    },
    getChatChannels: (_, { type, artistProfileIds, sortBy, ...page }, context) => {
      const found = all(context.world).filter(
        (channel) =>
          channel.room &&
          typeOf(channel) === type &&
          (!artistProfileIds || channel.room.artistIds.some((id) => artistProfileIds.includes(id))),
      );
      const sizeOf = ({ members, moreMembers }: Channel) => members.size + moreMembers;
      found.sort((one, other) =>
        sortBy === 'MEMBER_COUNT' ? sizeOf(other) - sizeOf(one) : other.number - one.number,
      );
      return paginated(found, page, (channel) => viewChatRoom(channel, context));
    },
    getChatChannelMembers: (_, { chatChannelExternalId, chatChannelId, ...page }, context) => {
      const channel = requireRoom(context.world, chatChannelExternalId || chatChannelId);
      if (!mayKnowMembers(context.world, channel, chatUserId(actingProfile(context))))
        throw forbidden('Only members see who belongs to a private room');
      const members = [...channel.members.values()].filter(({ status }) => status === 'member');
      members.sort((one, other) => other.created_at.localeCompare(one.created_at));
      const data = pageOf(members, page).map(({ user_id, created_at, channel_role }) => {
        const person = requirePerson(context, profileIdOf(user_id));
        const role = channel_role === 'channel_moderator' ? 'MODERATOR' : null;
        return {
          joinedAt: created_at,
          channelRole: person.roleLevel === 'ADMIN' ? 'ADMIN' : role,
          profile: publicProfile(person, context),
        };
      });
      return { data, total: members.length };
    },
    getChatChannelJoinRequests: (_, { chatChannelId, status, ...page }, context) => {
      const channel = requireModerated(context, chatChannelId);
      const wanted = status?.length ? status : ['PENDING'];
      const found = [...channel.room.requests].filter(([, request]) => wanted.includes(request.status));
      return paginated(found, page, ([profileId]) => viewRequest(context, channel, profileId));
    },
    getJoinedChatChannels: (_, { profileId, type, sortBy, ...page }, context) => {
      const viewer = actingProfile(context);
      const joined = joinedChannels(context.world, profileId ?? viewer, type).filter((channel) =>
        mayKnowMembers(context.world, channel, chatUserId(viewer)),
      );
      const ordered = sortBy === 'COMMONALITY' ? byCommonality(joined, viewer) : joined;
      return paginated(ordered, page, (channel) => viewChatRoom(channel, context));
    },
    getMemoryChatroom: (_, { chatRoomId }, context) =>
      viewChatRoom(requireRoom(context.world, chatRoomId), context),
    searchChatRooms: (_, { query, ...page }, context) => {
      const text = query.trim().toLowerCase();
      const found = all(context.world).filter(
        ({ room, data }) => room && data.name?.toLowerCase().includes(text),
      );
      return pageOf(found, page).map((channel) => viewChatRoom(channel, context));
    },
  },
  Mutation: {
    joinChatRoom: (_, { input }, context) => {
      const own = actingProfile(context, input.profileId);
      const channel = requireRoom(context.world, input.chatRoomId);
      if (!isJoined(channel, own)) {
        if (!channel.room.isPublic) throw forbidden('This room is joined by request');
        checkConditions(context, channel, own);
        enter(context.world, channel, own);
      }
      return { ...viewChatRoom(channel, context), joined: true };
    },
    leaveChatRoom: (_, { input }, context) => {
      const own = actingProfile(context, input.profileId);
      const channel = requireChannel(context.world, input.chatRoomId);
      const member = channel.members.get(chatUserId(own));
      // Whoever asks again, because an answer was lost, has left.
      if (!member || !belongs(channel, member.user_id)) return { success: true };
      const isLastArtist =
        typeOf(channel) === 'ARTIST' && joinedChannels(context.world, own, 'ARTIST').length === 1;
      if (isLastArtist)
        throw businessError(
          'ChatRoomError',
          'MINIMUM_ARTIST_CHAT_CHANNELS_REQUIRED',
          'One artist has to stay',
        );
      if (channel.room) letGo(context.world, channel, member);
      else deleteConversation(context.world, channel, member);
      return { success: true };
    },
    requestToJoinChatChannel: (_, { input }, context) => {
      const own = actingProfile(context, input.profileId);
      const channel = requireRoom(context.world, input.chatChannelId);
      if (isJoined(channel, own)) throw badRequest('The profile belongs to the room already');
      checkConditions(context, channel, own);
      if (channel.room.requests.get(own)?.status === 'PENDING') return viewRequest(context, channel, own);
      const createdAt = context.world.clock.now().toISOString();
      channel.room.requests.set(own, { status: 'PENDING', createdAt });
      for (const { user_id, channel_role } of channel.members.values())
        if (channel_role === 'channel_moderator')
          bringNews(context.world, 'wantsToJoin', {
            by: own,
            to: profileIdOf(user_id),
            data: { chatChannelExternalId: channel.id },
          });
      return viewRequest(context, channel, own);
    },
    respondChatChannelJoinRequest: (_, { input }, context) => {
      const channel = requireModerated(context, input.chatChannelId);
      const request = channel.room.requests.get(input.requesterProfileId);
      if (!request) throw notFound('There is no such request');
      request.status = input.decision;
      if (input.decision === 'ACCEPTED') {
        enter(context.world, channel, input.requesterProfileId);
        bringNews(context.world, 'letIn', {
          by: actingProfile(context),
          to: input.requesterProfileId,
          data: { chatChannelExternalId: channel.id },
        });
      }
      return viewRequest(context, channel, input.requesterProfileId);
    },
    changeChatChannelsPosition: (_, { input }, context) => {
      chats(context.world).positions.set(actingProfile(context), [...input.chatChannelIds]);
      return { success: true };
    },
    createCommunityChatChannel: (_, { input }, context) => {
      const { world } = context;
      const own = actingProfile(context, input.profileId);
      const name = input.name.trim();
      checkRoom(context, { ...input, name });
      const id = `community-channel-${randomUUID()}`;
      const number = nextNumber(world);
      const channel = addChannel(world, {
        id,
        number,
        data: {
          channel_type: 'community',
          name,
          image: input.image || undefined,
          avatarColourMix: number % 256,
        },
        room: {
          tagColour: '#FFD9A0',
          description: input.description,
          isPublic: input.isPubliclyVisible,
          artistIds: [...input.artistProfileIds],
          conditions: readConditions(input.conditions),
          requests: new Map(),
        },
      });
      const userId = chatUserId(own);
      addMember(world, channel, userId, { channel_role: 'channel_moderator' });
      const oblune_data = chatRoomCreated(requirePerson(context, own));
      addMessage(world, channel, { userId, type: 'system', oblune_data });
      return viewChatRoom(channel, context);
    },
    updateCommunityChatChannel: (_, { input }, context) => {
      const channel = requireModerated(context, input.chatChannelId);
      const name = input.name?.trim() || channel.data.name!;
      checkRoom(context, { ...input, name });
      channel.data = { ...channel.data, name, image: input.image ?? channel.data.image };
      Object.assign(channel.room, {
        description: input.description ?? channel.room.description,
        artistIds: [...input.artistProfileIds],
        conditions: readConditions(input.conditions),
      });
      tellOfChannel(context.world, channel);
      return viewChatRoom(channel, context);
    },
    kickChatChannelMember: (_, { input }, context) => {
      const channel = requireModerated(context, input.chatRoomId);
      const member = channel.members.get(chatUserId(input.profileId));
      if (member) letGo(context.world, channel, member, chatUserId(actingProfile(context)));
      return { success: true };
    },
    muteChatChannelMember: (_, { input }, context) => {
      const channel = requireModerated(context, input.chatRoomId);
      if (input.profileId === actingProfile(context)) throw forbidden('Nobody changes their own ban');
      if (!isBanLength(input.timeoutMinutes)) throw badRequest('This is no length for a ban');
      banMember(context.world, channel, requireMember(channel, input.profileId), input.timeoutMinutes);
      return { success: true };
    },
  },
  PublicProfilePage: {
    chatChannels: ({ profile }: { profile: { id: number } }, _args, context) => {
      const joined = joinedChannels(context.world, profile.id, 'ARTIST');
      return paginated(joined, {}, (channel) => viewChatRoom(channel, context));
    },
  },
  PublicProfile: {
    topChatChannels: ({ id }: { id: number }, _args, context) => {
      const joined = joinedChannels(context.world, id, 'ARTIST');
      return byCommonality(joined, actingProfile(context))
        .slice(0, 6)
        .map((channel) => viewChatRoom(channel, context));
    },
    chatRoom: ({ id }: { id: number }, _args, context) => {
      const own = all(context.world).find(({ data }) => data.profile_id === id);
      return own ? viewChatRoom(own, context) : null;
    },
  },
} satisfies Resolvers;
