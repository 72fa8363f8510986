import { peopleDomain } from '.';
import type { Context } from '../../core/domain';
import { createWorld } from '../../core/world';
import { chatUserId } from '../chats/token';
import { directResolvers } from '../chats/direct';
import { privateChannelId } from '../chats/seeds';
import { belongs, channelById } from '../chats/state';
import { storyResolvers } from '../feed/stories';
import { friendsDomain } from '../friends';
import { friendshipStatus } from '../friends/state';
import { viewersDomain } from '../viewers';
import { people } from './state';
import { publicProfile } from './view';

const RAVI = 1001;
const { followProfile, unfollowProfile } = peopleDomain.resolvers!.Mutation!;
const { follows } = peopleDomain.resolvers!.PublicProfile!;

test('a repeated change is accepted, and a list continues after somebody who has left it', () => {
  const world = createWorld('');
  const context = { world, account: { profileIds: [RAVI] } } as unknown as Context;
  people(world).blocks.clear();
  const everybody = [...people(world).byId.keys()].filter((id) => id !== RAVI);
  const follow = () => followProfile!(null, { input: { profileId: RAVI, followeeIds: everybody } }, context);
  const read = (cursor: number): { data: { profileId: number }[]; total: number } =>
    follows!({ id: RAVI }, { cursor, take: 20, direction: 'Following' }, context) as never;

  expect([follow(), follow()]).toEqual([{ success: true }, { success: true }]);
  const first = read(0);
  expect(first.total).toBe(everybody.length);

  const last = first.data.at(-1)!.profileId;
  const unfollow = () => unfollowProfile!(null, { input: { profileId: RAVI, followeeId: last } }, context);
  expect([unfollow(), unfollow()]).toEqual([{ success: true }, { success: true }]);
  const ids = [...first.data, ...read(last).data].map(({ profileId }) => profileId);
  expect(ids).toEqual(everybody.slice(0, ids.length));
});

test('what somebody hides reaches nobody else', () => {
  const world = createWorld('');
  const ravi = people(world).byId.get(RAVI)!;
  Object.assign(ravi, { showAge: false, showFriendsCount: false, showLocation: false });

  const seenBy = (viewer: number) => {
    const context = { world, account: { profileIds: [viewer] } } as unknown as Context;
    const { birthday, city, statistics } = publicProfile(ravi, context);
    const friends = friendsDomain.resolvers!.ProfileStatistics!.friends!(statistics, {}, context);
    return [birthday, city, friends].map(Boolean);
  };
  expect(seenBy(RAVI)).toEqual([true, true, true]);
  expect(seenBy(RAVI + 1)).toEqual([false, false, false]);
});

const AMARA = 1003;

test.each([
  [
    'on their profile',
    (context: Context) =>
      peopleDomain.resolvers!.Mutation!.blockProfile!(
        null,
        { input: { profileId: RAVI, blockedProfileId: AMARA } },
        context,
      ),
  ],
  [
    'in answer to their request',
    (context: Context) =>
      directResolvers.Mutation.respondDirectMessageRequest(
        null,
        { input: { decision: 'Block', profileId: RAVI, chatRoomId: privateChannelId(RAVI, AMARA) } },
        context,
      ),
  ],
])('people blocked %s disappear from friends, stories, viewers and chats', (_, block) => {
  const world = createWorld('');
  const context = { world, account: { profileIds: [RAVI] } } as unknown as Context;
  const look = () => {
    const stories = storyResolvers.Query.getStories(null, {}, context) as { profile: { id: number } }[];
    const viewers = viewersDomain.resolvers!.Profile!.topViewers!({ id: RAVI }, {}, context);
    return [
      friendshipStatus(world, RAVI, AMARA) === 'MUTUAL',
      stories.some(({ profile }) => profile.id === AMARA),
      (viewers as { profileId: number }[]).some(({ profileId }) => profileId === AMARA),
      belongs(channelById(world, privateChannelId(RAVI, AMARA))!, chatUserId(RAVI)),
    ];
  };
  expect(look()).toEqual([true, true, true, true]);
  block(context);
  expect(look()).toEqual([false, false, false, false]);
});
