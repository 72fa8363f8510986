import { worldState, type World } from '../../core/world';

const NOTIFICATIONS = [
  'friendRequest',
  'friendAcceptance',
  'profileView',
  'newMessage',
  'pendingMessageReply',
  'privateMessageRequest',
  'privateMessage',
  'artistRelease',
  'feedPostLikes',
  'feedPostComments',
  'feedPostCommentReplies',
  'feedPostReposts',
  'feedPostMentions',
  'chatChannelJoinRequests',
  'chatChannelJoinRequestResponses',
] as const;
export type Notification = (typeof NOTIFICATIONS)[number];

const fieldOf = <Name extends Notification>(name: Name) => `${name}NotificationsEnabled` as const;

/** Everybody is notified of everything until they choose otherwise. */
const ALL_ON = Object.fromEntries(NOTIFICATIONS.map((name) => [fieldOf(name), true]));

/** By profile; who has chosen nothing has no entry. */
export const notificationPreferences = worldState(() => new Map<number, Record<string, boolean | null>>());

export const preferencesOf = (world: World, profileId: number) => ({
  ...ALL_ON,
  ...notificationPreferences(world).get(profileId),
});

export const wantsPush = (world: World, profileId: number, name: Notification) =>
  preferencesOf(world, profileId)[fieldOf(name)] !== false;
