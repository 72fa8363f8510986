import { max } from 'date-fns/max';
import { startOfDay } from 'date-fns/startOfDay';

import {
  ProfileRewardState,
  type ChallengeActionType,
  type ChallengeCampaign,
  type ChallengeFragment,
  type ChallengeRewardFragment,
  RewardType,
} from '#/api/oblune/graphql/generated';

export interface ChallengeReward {
  type: RewardType;
  state: ProfileRewardState | null;
  /** Of credits their number. */
  quantity: number;
  validUntil: Date | null;
  claimedAt: Date | null;
  /** Names a Blast or a Vuviv that was won. */
  rewardId: number | null;
}

export interface ChallengeTask {
  challengeTaskId: number;
  actionType: ChallengeActionType;
  goal: number;
  progress: number;
  /** In daily rewards the number of the day. */
  position: number;
  reward: ChallengeReward | null;
}

export interface Challenge {
  challengeCampaignId: ChallengeCampaign;
  name: string;
  tasks: ChallengeTask[];
  reward: ChallengeReward | null;
}

const toDate = (text: string | null | undefined) => (text ? new Date(text) : null);

/**
 * Each date has one reward. Where a journey west has set the clock back, the time that it showed then counts; UTC tells
 * nothing of that clock.
 */
const toClaimDate = (text: string | null | undefined) =>
  text ? max([new Date(text), new Date(text.replace(/[+-](?!00:00)\d\d:\d\d$/, ''))]) : null;

const transformReward = (reward: ChallengeRewardFragment | null | undefined): ChallengeReward | null =>
  reward
    ? {
        type: reward.type ?? RewardType.CREDIT,
        state: reward.state ?? null,
        quantity: reward.quantity,
        validUntil: toDate(reward.validUntil),
        claimedAt: toClaimDate(reward.claimedAt),
        rewardId: reward.rewardId ?? null,
      }
    : null;

export const transformChallenge = ({
  challengeCampaignId,
  name,
  tasks,
  reward,
}: ChallengeFragment): Challenge => ({
  challengeCampaignId,
  name,
  tasks: tasks.map((task) => ({
    challengeTaskId: task.challengeTaskId,
    actionType: task.actionType,
    goal: task.goal,
    progress: task.progress ?? 0,
    position: task.position,
    reward: transformReward(task.reward),
  })),
  reward: transformReward(reward),
});

/** The same with the days in their order. */
export function transformDailyRewardsChallenge(record: ChallengeFragment): Challenge {
  const challenge = transformChallenge(record);
  return { ...challenge, tasks: [...challenge.tasks].sort((one, other) => one.position - other.position) };
}

/** The first task whose reward isn't claimed; in daily rewards the day that comes next. */
export const getActiveTask = (challenge: Challenge | null | undefined) =>
  challenge?.tasks.find(({ reward }) => reward?.state !== ProfileRewardState.CLAIMED);

/** The day that can be claimed today. Once one has been, the next opens at midnight. */
export function getOpenDay(dailyRewards: Challenge | null | undefined, today: number) {
  const isClaimedToday = dailyRewards?.tasks.some(
    ({ reward }) => reward?.claimedAt && reward.claimedAt >= startOfDay(today),
  );
  return isClaimedToday ? undefined : getActiveTask(dailyRewards);
}
