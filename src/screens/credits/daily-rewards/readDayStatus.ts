import {
  getActiveTask,
  getOpenDay,
  type Challenge,
  type ChallengeTask,
} from '#/transformers/credits/challenge';

export type DailyRewardItemStatus = 'ACTIVE' | 'INACTIVE' | 'CLAIMED' | 'UPCOMING';

/** Once today's reward is claimed, the next day is upcoming until midnight. */
export function readDayStatus(
  task: ChallengeTask,
  dailyRewards: Challenge,
  today: number,
): DailyRewardItemStatus {
  if (task.reward?.state === 'CLAIMED') return 'CLAIMED';
  if (task !== getActiveTask(dailyRewards)) return 'INACTIVE';
  return task === getOpenDay(dailyRewards, today) ? 'ACTIVE' : 'UPCOMING';
}
