/*
 * Checks what Ravi hears of other people's deeds: as a push on his phone, as a row in his inbox,
 * or as both. The tests call the domains' mutations in the name of one person or another, then
 * look at what the connected phone received and what was added to the inbox. A new world is built
 * for each test, so nothing told in one test silences another. Within a test the order of the
 * deeds counts, because the world remembers what was told, who is blocked and which pushes are
 * wanted.
 */
import type { Resolver } from '../../core/resolver';
import { createWorld } from '../../core/world';
import { accounts, actorOf } from '../accounts/state';
import { directResolvers } from '../chats/direct';
import { roomResolvers } from '../chats/rooms';
import { channelById, chats } from '../chats/state';
import { feedDomain } from '../feed';
import { addPost, feed } from '../feed/state';
import { friendsDomain } from '../friends';
import { addMessage } from '../chats/changes';
import { chatUserId } from '../chats/token';
import { people } from '../people/state';
import { demoIdOf } from '../people/seeds';
import { peopleDomain } from '../people';
import { postsDomain } from '../posts';
import { settingsDomain } from '../settings';
import { viewersDomain } from '../viewers';
import { connectDevice, inboxOf } from './state';

const RAVI = 1001;
const INES = 1002;
/**
 * Puts the mutations of several domains into one table, so that a test can call them by name. If
 * two domains had a mutation of the same name, the later one in this list would win.
 */
const MUTATIONS = Object.assign(
  {},
  ...[feedDomain, friendsDomain, peopleDomain, postsDomain, settingsDomain, viewersDomain].map(
    ({ resolvers }) => resolvers!.Mutation,
  ),
  directResolvers.Mutation,
  roomResolvers.Mutation,
) as Record<string, Resolver<object, unknown>>;

/** Ravi listens, and others act. */
function start() {
  const world = createWorld('');
  chats(world).isAnswering = false;
  const account = actorOf(world, people(world).byId.get(RAVI)!);
  // sendPush goes through the devices registered here and picks those of the profile's account.
  // Connecting the phone alone wouldn't be enough to receive anything.
  accounts(world).devices.set('phone', { accountId: account.id, sid: '' });
  const pushes: Record<string, string>[] = [];
  // Flattens each push, so that a test can compare body, screen and ids side by side. The data
  // arrives as texts, which is why ids are compared as strings or turned back into numbers.
  connectDevice(world, 'phone', (message: any) => pushes.push({ body: message.body, ...message.data }));
  // Has to be read before anybody acts. Ravi's inbox starts with demo messages, and this count
  // tells them from the new ones.
  const before = inboxOf(world, RAVI).messages.length;
  const act = (by: number, name: string, input: object) =>
    MUTATIONS[name]!(
      null,
      { input: { profileId: by, ...input } },
      { world, account: actorOf(world, people(world).byId.get(by)!) },
    );
  // New messages go to the front, so cutting the first `before` ones off the end leaves what the
  // test caused. This needs a count above 0: slice(0, -0) would give an empty list whatever was
  // added.
  const rows = () => inboxOf(world, RAVI).messages.slice(0, -before);
  const { id: feedPostId } = addPost(world, { authorId: RAVI, text: 'Mine' });
  return { world, pushes, act, rows, feedPostId };
}

test('what somebody does reaches the person whom it is about, once', () => {
  const { world, pushes, act, rows, feedPostId } = start();
  const post = { feedPostId };
  act(INES, 'likeFeedPost', post);
  act(INES, 'unlikeFeedPost', post);
  // The second like has the same name, people and data as the first, so its key is in `told`
  // already and it brings nothing.
  act(INES, 'likeFeedPost', post);
  // Nobody gets news of their own deeds: bringNews returns when `by` equals `to`.
  act(RAVI, 'likeFeedPost', post);
  act(INES, 'unfollowProfile', { followeeId: RAVI });
  act(INES, 'followProfile', { followeeIds: [RAVI] });
  // The reply answers Ravi's post and mentions him too, yet one push is expected for it, the one
  // about the reply.
  act(INES, 'createFeedPostReply', { ...post, text: `Yes, =[${RAVI}:ravi.wav]!` });
  const highlightedReplyId = feed(world).replies.at(-1)!.id;
  // The id in a mention decides who is meant, not the name beside it: `the.team` is read as Ravi's
  // present handle, `ravi.wav`, in the push below.
  act(INES, 'createFeedPost', { text: `=[${RAVI}:the.team] was right`, postType: 'POST' });

  // Eight deeds lead to four pushes. toMatchObject lets a push have further fields, but the length
  // of the list has to match, so a surplus push fails the test.
  expect(pushes).toMatchObject([
    { body: '=ines liked your post', screen: 'Feed_Post', feedPostId: String(feedPostId) },
    { body: '=ines followed you', screen: 'Profile_Landing', profileId: String(INES) },
    {
      body: '=ines replied to your post: “Yes, =ravi.wav!”',
      notificationType: 'FEED_POST_COMMENTED',
      highlightedReplyId: String(highlightedReplyId),
    },
    { body: '=ines mentioned you: “=ravi.wav was right”', notificationType: 'FEED_POST_MENTIONED' },
  ]);
  // Both lists hold the same texts in opposite order: the inbox has the newest first, the phone
  // received the oldest first.
  expect(rows().map(({ message }) => message)).toEqual(pushes.map(({ body }) => body).reverse());
});

test('friends and conversations are only pushed, and preferences hold', () => {
  const { pushes, act, rows, feedPostId } = start();
  const STRANGERS = [1030, 1020] as const;
  const [one, other] = STRANGERS;
  // Ends any friendship from the demo data, so that the requests below start from nothing.
  for (const id of STRANGERS) act(RAVI, 'removeFriend', { friendProfileId: id });
  act(one, 'addFriend', { friendProfileId: RAVI });
  // The two strangers take opposite parts: `one` asks Ravi, while `other` answers a request from
  // him. Ravi's own request isn't pushed to him.
  act(RAVI, 'addFriend', { friendProfileId: other });
  act(other, 'addFriend', { friendProfileId: RAVI });
  expect(pushes.map(({ screen, profileId }) => [screen, Number(profileId)])).toEqual([
    ['Friends', one],
    ['Profile_Landing', other],
  ]);
  // Both deeds were pushed, but neither left a row in the inbox.
  expect(rows()).toEqual([]);

  // A preference holds back the push alone. bringNews adds the row before it asks wantsPush, so
  // the like raises the rows to 1 while the pushes stay at 2.
  act(RAVI, 'updateNotificationPreferences', { feedPostLikesNotificationsEnabled: false });
  act(one, 'likeFeedPost', { feedPostId });
  expect(pushes).toHaveLength(2);
  expect(rows()).toHaveLength(1);
});

test('messages and visits are pushed as far as they are wanted, and a locked visitor stays unnamed', () => {
  const { world, pushes, act } = start();
  const STRANGER = demoIdOf('mirasol');
  // Empties the list as it reads it, so each expectation sees just what came since the last call.
  // Anything else to be checked about a push has to be checked before this.
  const hear = () => pushes.splice(0).map(({ body }) => body);
  const write = (by: number, message: string) =>
    act(by, 'sendDirectMessageRequest', { recipientProfileId: RAVI, message });
  // Any room will do that has both Ravi and Ines as members; the test relies on the demo data
  // having one.
  const room = [...chats(world).channels.values()].find(
    (one) => one.room && [RAVI, INES].every((id) => one.members.has(chatUserId(id))),
  )!;
  const writeToRoom = (by = INES) => addMessage(world, room, { userId: chatUserId(by), text: 'Tonight?' });

  write(INES, 'Hello');
  writeToRoom();
  expect(pushes.map(({ chatChannelExternalId }) => chatChannelExternalId)).toContain(room.id);
  expect(hear()).toEqual(['Hello', '=ines: Tonight?']);
  // Ravi's own message in the room isn't pushed to him, so it is missing from the next
  // expectation.
  writeToRoom(RAVI);
  write(STRANGER, 'Hello');
  // Two messages from a stranger make one push, which tells of the wish to chat instead of quoting
  // them.
  write(STRANGER, 'Anybody there?');
  expect(hear()).toEqual([expect.stringContaining('wants to chat with you')]);

  const view = (by: number) => act(by, 'profileView', { viewedProfileId: RAVI, viewedFrom: 'Profile' });
  view(INES);
  view(INES);
  view(demoIdOf('celeste'));
  // Searches the whole pushes, not just their bodies, since a handle could also slip out through
  // the data or the address of a picture. It comes before hear, which empties the list.
  expect(JSON.stringify(pushes)).not.toContain('celeste');
  // Three visits make two pushes, because the second one by Ines repeats the first.
  expect(hear()).toEqual(['=ines looked at your profile', 'Somebody looked at your profile']);

  const wantRoomMessages = (newMessageNotificationsEnabled: boolean) =>
    act(RAVI, 'updateNotificationPreferences', { newMessageNotificationsEnabled });
  wantRoomMessages(false);
  writeToRoom();
  // Switched on again before the block, so that the silence after the next message is due to the
  // block and not to the preference.
  wantRoomMessages(true);
  act(RAVI, 'blockProfile', { blockedProfileId: INES });
  writeToRoom();
  // Covers both room messages at once, as nothing has emptied the list between them.
  expect(pushes).toEqual([]);
});

test('whoever asks to join again after a refusal is heard again, but not for each press', () => {
  const { world, pushes, act } = start();
  const chatChannelId = channelById(world, 'community-channel-bass-end')!.number;
  const ask = () => act(INES, 'requestToJoinChatChannel', { chatChannelId });
  ask();
  ask();
  expect(pushes).toHaveLength(1);
  // The refusal makes the next request news again. Without it, the third request would stay as
  // silent as the second.
  act(RAVI, 'respondChatChannelJoinRequest', {
    chatChannelId,
    requesterProfileId: INES,
    decision: 'REJECTED',
  });
  ask();
  expect(pushes).toHaveLength(2);
});
