import { peopleDomain } from '.';
import type { Context } from '../../core/domain';
import { createWorld } from '../../core/world';
import { cardSection } from '../discovery/cards';
import { chatUserId } from '../chats/token';
import { directResolvers } from '../chats/direct';
import { privateChannelId } from '../chats/seeds';
import { belongs, channelById } from '../chats/state';
import { feedDomain } from '../feed';
import { storyResolvers } from '../feed/stories';
import { friendsDomain } from '../friends';
import { friendshipStatus } from '../friends/state';
import { verificationDomain } from '../verification';
import { verification } from '../verification/state';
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

test('what somebody hides, and a picture that was refused, reaches nobody else', () => {
  const world = createWorld('http://here');
  const ravi = people(world).byId.get(RAVI)!;
  Object.assign(ravi, { showAge: false, showFriendsCount: false, showLocation: false });

  const as = (viewer: number) => ({ world, account: { profileIds: [viewer] } }) as unknown as Context;
  const pictures = ['http://here/files/uploads/spicy', ...ravi.pictures];
  verification(world).nextPictureVerdicts.push({ failureReason: 'NSFW' });
  verificationDomain.resolvers!.Mutation!.updateProfilePictures!(
    null,
    { input: { profileId: RAVI, pictures, analyse: true } },
    as(RAVI),
  );

  const seenBy = (viewer: number) => {
    const { birthday, city, statistics, pictures: seen } = publicProfile(ravi, as(viewer));
    const friends = friendsDomain.resolvers!.ProfileStatistics!.friends!(statistics, {}, as(viewer));
    return [birthday, city, friends, seen.includes(pictures[0]!)].map(Boolean);
  };
  expect(seenBy(RAVI)).toEqual([true, true, true, true]);
  expect(seenBy(RAVI + 1)).toEqual([false, false, false, false]);
  expect(cardSection(as(RAVI + 1), RAVI + 1, ravi, 'CardMusicMeetProfile').data).toMatchObject({
    picture: pictures[1],
    pictures: pictures.slice(1),
  });
});

const AMARA = 1003;
const THEO = 1005;
const ORIGINAL = 183;
/** Theo’s repost of a post of Amara’s. */
const REPOST = 184;

function postsOf(profileId: number, context: Context) {
  const { publicProfileFeedPosts } = feedDomain.resolvers!.Query!;
  const page = publicProfileFeedPosts!(null, { profileId, take: 20 }, context);
  return (page as { data: { feedPostId: number }[] }).data.map(({ feedPostId }) => feedPostId);
}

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
])('people blocked %s disappear from friends, stories, viewers, chats and others’ reposts', (_, block) => {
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
      postsOf(THEO, context).includes(REPOST),
    ];
  };
  expect(look()).toEqual([true, true, true, true, true]);
  block(context);
  expect(look()).toEqual([false, false, false, false, false]);
});

test.each([
  ['whoever has passed it on and blocked its author', THEO, [THEO, AMARA], THEO, REPOST],
  ['an administrator whom its author has blocked', RAVI, [AMARA, RAVI], AMARA, ORIGINAL],
])('%s still finds a post', (_, viewer, [by, blocked], profileId, feedPostId) => {
  const world = createWorld('');
  const account = { profileIds: [viewer], roleLevel: viewer === RAVI ? 'ADMIN' : 'USER' };
  people(world).blocks.add(`${by}:${blocked}`);
  expect(postsOf(profileId, { world, account } as unknown as Context)).toContain(feedPostId);
});
