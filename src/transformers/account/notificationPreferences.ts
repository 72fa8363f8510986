import type { GetNotificationPreferencesQuery } from '#/api/oblune/graphql/generated';

/** The choices in the order of the screen, each with its name in analytics. */
const ANALYTICS_NAMES = {
  friendRequestNotificationsEnabled: 'friend_requests',
  friendAcceptanceNotificationsEnabled: 'friend_acceptances',
  profileViewNotificationsEnabled: 'profile_views',
  newMessageNotificationsEnabled: 'new_messages',
  pendingMessageReplyNotificationsEnabled: 'pending_message_replies',
  privateMessageRequestNotificationsEnabled: 'private_message_requests',
  privateMessageNotificationsEnabled: 'private_messages',
  artistReleaseNotificationsEnabled: 'artist_releases',
  feedPostLikesNotificationsEnabled: 'feed_post_likes',
  feedPostCommentsNotificationsEnabled: 'feed_post_comments',
  feedPostCommentRepliesNotificationsEnabled: 'feed_post_comment_replies',
  feedPostRepostsNotificationsEnabled: 'feed_post_reposts',
  feedPostMentionsNotificationsEnabled: null,
  chatChannelJoinRequestsNotificationsEnabled: 'chat_channel_join_requests',
  chatChannelJoinRequestResponsesNotificationsEnabled: 'chat_channel_join_request_responses',
} as const;

export type NotificationKey = keyof typeof ANALYTICS_NAMES;
export type NotificationPreferences = Record<NotificationKey, boolean>;

export const NOTIFICATION_KEYS = Object.keys(ANALYTICS_NAMES) as NotificationKey[];

/** Somebody who has never chosen is notified of everything. */
export function transformNotificationPreferences(answer: GetNotificationPreferencesQuery | undefined) {
  const stored = answer?.profile?.notificationPreferences;
  return Object.fromEntries(
    NOTIFICATION_KEYS.map((key) => [key, stored?.[key] ?? true]),
  ) as NotificationPreferences;
}

export const toAnalyticsProperties = (preferences: NotificationPreferences) =>
  Object.fromEntries(
    NOTIFICATION_KEYS.flatMap((key) => {
      const name = ANALYTICS_NAMES[key];
      return name ? [[name, preferences[key]]] : [];
    }),
  );
