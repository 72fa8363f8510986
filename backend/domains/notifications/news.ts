import type { World } from '../../core/world';
import { asRead } from '../feed/mentions';
import { areParted, people } from '../people/state';
import { wantsPush, type Notification } from '../settings/preferences';
import type { News } from './seeds';
import { addMessage, messageOf, notifications, pushMessage } from './state';

interface Kind extends Omit<News, 'data'> {
  /** The preference that turns its pushes off. */
  preference?: Notification;
  /** The notification centre has no place for it. */
  isOnlyPushed?: boolean;
  /** Can be taken back and done again, which is no news. */
  isToggled?: boolean;
}

const KINDS = {
  postLiked: {
    text: '{name} liked your post',
    type: 'FEED_POST_LIKED',
    icon: 'heartFilled',
    screen: 'Feed_Post',
    preference: 'feedPostLikes',
    isToggled: true,
  },
  replyLiked: {
    text: '{name} liked your reply',
    type: 'COMMENT_LIKED',
    icon: 'heartFilled',
    screen: 'Feed_Post',
    preference: 'feedPostLikes',
    isToggled: true,
  },
  postAnswered: {
    text: '{name} replied to your post',
    type: 'FEED_POST_COMMENTED',
    icon: 'messageBubble',
    screen: 'Feed_Post',
    preference: 'feedPostComments',
  },
  replyAnswered: {
    text: '{name} replied to you',
    type: 'FEED_POST_COMMENT_REPLIED',
    icon: 'messageBubble',
    screen: 'Feed_Post',
    preference: 'feedPostCommentReplies',
  },
  mentioned: {
    text: '{name} mentioned you',
    type: 'FEED_POST_MENTIONED',
    icon: 'edit',
    screen: 'Feed_Post',
    preference: 'feedPostMentions',
  },
  reposted: {
    text: '{name} reposted you',
    type: 'FEED_POST_REPOSTED',
    icon: 'repost',
    screen: 'Feed_Post',
    preference: 'feedPostReposts',
    isToggled: true,
  },
  followed: {
    text: '{name} followed you',
    type: 'PROFILE_FOLLOW',
    icon: 'addFriend',
    screen: 'Profile_Landing',
    isToggled: true,
  },
  wantsToJoin: {
    text: '{name} wants to join your chatroom',
    type: 'CHAT_CHANNEL_JOIN_REQUEST',
    icon: 'messageBubble',
    screen: 'Chat',
    preference: 'chatChannelJoinRequests',
    isToggled: true,
  },
  letIn: {
    text: '{name} let you into their chatroom',
    type: 'CHAT_CHANNEL_JOIN_REQUEST_RESPONDED',
    icon: 'messageBubble',
    screen: 'Chat',
    preference: 'chatChannelJoinRequestResponses',
  },
  askedForFriendship: {
    text: '{name} wants to be your friend',
    type: 'FRIEND_REQUEST',
    screen: 'Friends',
    preference: 'friendRequest',
    isOnlyPushed: true,
    isToggled: true,
  },
  becameFriend: {
    text: '{name} is now your friend',
    type: 'FRIEND_REQUEST_ACCEPTED',
    screen: 'Profile_Landing',
    preference: 'friendAcceptance',
    isOnlyPushed: true,
  },
  askedToChat: {
    text: '{name} wants to chat with you',
    type: 'PRIVATE_MESSAGE_REQUEST',
    screen: 'Chat_Requests',
    preference: 'privateMessageRequest',
    isOnlyPushed: true,
  },
} satisfies Record<string, Kind>;

interface Deed {
  by: number;
  to: number;
  /** What was said, which follows the text. */
  said?: string;
  data?: Record<string, unknown>;
  /** The address of a picture of what it is about. */
  about?: string;
}

const LONGEST_QUOTE = 80;

function quote(said: string) {
  const text = asRead(said);
  return `: “${text.length > LONGEST_QUOTE ? `${text.slice(0, LONGEST_QUOTE).trimEnd()}…` : text}”`;
}

/** Tells somebody what another person did. */
export function bringNews(world: World, name: keyof typeof KINDS, { by, to, said, data, about }: Deed) {
  const { preference, isOnlyPushed, isToggled, ...kind }: Kind = KINDS[name];
  const person = people(world).byId.get(by);
  if (!person || by === to || areParted(world, by, to)) return;
  const { told } = notifications(world);
  const key = JSON.stringify([name, by, to, data]);
  if (isToggled && told.has(key)) return;
  told.add(key);

  // An answer to a reply has a screen of its own.
  const screen = data?.feedPostReplyId ? 'Feed_Post_Reply' : kind.screen;
  const news = { ...kind, screen, data, about, text: kind.text + (said ? quote(said) : '') };
  const message = isOnlyPushed
    ? messageOf(person, news, ++notifications(world).lastId, world.clock.ago({}))
    : addMessage(world, to, person, news);
  if (!preference || wantsPush(world, to, preference)) pushMessage(world, to, message);
}
