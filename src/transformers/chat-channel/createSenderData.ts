import type { ChatMember } from '#/platform/chat/types';
import { getStreakCount } from './streak';

/** What each message tells of its sender, for the badges beside their name. */
export function createSenderData({ oblune_data }: Pick<ChatMember, 'oblune_data'>, now = new Date()) {
  const { supported_count = 0, supported_tier = 'blue', streak_count, last_message_date } = oblune_data ?? {};
  const moment = now.toISOString();
  return {
    supported_count,
    supported_tier,
    streak_count: getStreakCount(streak_count, last_message_date, moment, true),
    last_message_date: moment,
  };
}
