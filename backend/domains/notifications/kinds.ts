import type { Notification } from '../settings/preferences';

/** What a message says, and where it leads. */
export interface News {
  /** `{name}` is the username of whoever did it, if they are to be known. */
  text: string;
  type: string;
  icon?: string;
  screen?: string;
  data?: Record<string, unknown>;
  /** The address of a picture of what it is about. */
  about?: string;
}

export interface Kind extends Omit<News, 'data'> {
  /** The preference that turns its pushes off. */
  preference?: Notification;
  /** The notification centre has no place for it. */
  isOnlyPushed?: boolean;
  /** Can be taken back and done again, which is no news. */
  isToggled?: boolean;
}

/** What people do about which others are told. */
export const KINDS = {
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
  profileViewed: {
    text: '{name} looked at your profile',
    type: 'PROFILE_VIEWED',
    screen: 'Profile_Viewers',
    preference: 'profileView',
    isOnlyPushed: true,
    isToggled: true,
  },
  wantsToJoin: {
    text: '{name} wants to join your chatroom',
    type: 'CHAT_CHANNEL_JOIN_REQUEST',
    icon: 'messageBubble',
    screen: 'Chat',
    preference: 'chatChannelJoinRequests',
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
  joinedByInvitation: {
    text: '{name} joined by your invitation',
    type: 'REFERRAL_FRIENDSHIP',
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
