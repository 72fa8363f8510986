import {
  ChallengeActionType,
  ProfileTaskState,
  ProfileTaskType,
  type EarnPageQuery,
  type ProfileTaskFragment,
} from '#/api/oblune/graphql/generated';
import {
  transformChallenge,
  transformDailyRewardsChallenge,
  type Challenge,
  type ChallengeTask,
} from './challenge';

export type EarnCard =
  { type: 'in-progress'; goal: number; progress: number } | { type: 'completed' } | { type: 'collected' };

export interface EarnTask {
  type: ProfileTaskType;
  title: string;
  /** One emoji. */
  icon: string;
  done: number;
  /** 0 for a task without an end. */
  goal: number;
  /** In credits. */
  reward: number;
  completed: boolean;
  actionName?: string;
}

export interface EarnPageData {
  card?: EarnCard;
  tasks: EarnTask[] | null;
  inviteFriends: { inviteCount: number; inviteCreditAmount: number };
  dailyRewards: Challenge | null;
  onboardingChecklist: Challenge | null;
}

const ACTION_NAMES: Partial<Record<ProfileTaskType, string>> = {
  [ProfileTaskType.ARTIST_CHANNEL_MESSAGE]: 'sent',
  [ProfileTaskType.DIRECT_MESSAGE]: 'sent',
  [ProfileTaskType.PROFILE_BIO]: 'added',
  [ProfileTaskType.PROFILE_FRIENDS]: 'added',
  [ProfileTaskType.PROFILE_PICTURE]: 'added',
  [ProfileTaskType.PROFILE_FOLLOW]: 'followed',
  [ProfileTaskType.ADS_WATCHED]: 'watched',
};

function transformCard(card: EarnPageQuery['earnPage']['card']): EarnCard | undefined {
  switch (card.__typename) {
    case 'InitialEarnCard':
      return { type: 'in-progress', goal: card.targetProgress, progress: card.currentProgress };
    case 'CompletedEarnCard':
      return { type: 'completed' };
    case 'CollectedEarnCard':
      return { type: 'collected' };
    default:
      return undefined;
  }
}

const transformEarnPageTask = (task: ProfileTaskFragment): EarnTask => ({
  type: task.type,
  title: task.title,
  icon: task.icon,
  done: task.progress,
  goal: task.goal ?? 0,
  reward: task.creditAmount,
  completed: task.state === ProfileTaskState.COMPLETED,
  actionName: ACTION_NAMES[task.type],
});

export const transformEarnPageQuery = ({ earnPage }: EarnPageQuery): EarnPageData => ({
  card: transformCard(earnPage.card),
  tasks: earnPage.tasks?.map(transformEarnPageTask) ?? null,
  inviteFriends: earnPage.inviteFriends,
  dailyRewards: earnPage.dailyRewards ? transformDailyRewardsChallenge(earnPage.dailyRewards) : null,
  onboardingChecklist: earnPage.onboardingChecklist ? transformChallenge(earnPage.onboardingChecklist) : null,
});

/** What is explained by an animation, because it happens somewhere else in the app. */
export type TaskExplanation = 'follow' | 'friends' | 'artistChat' | 'directMessage';

export interface EarnActions {
  editProfile(): void;
  explain(explanation: TaskExplanation): void;
  watchAd(): void;
}

type Action = (actions: EarnActions) => void;

const editProfile: Action = (actions) => actions.editProfile();
const explain =
  (explanation: TaskExplanation): Action =>
  (actions) =>
    actions.explain(explanation);

const TASK_ACTIONS: Partial<Record<ProfileTaskType, Action>> = {
  [ProfileTaskType.PROFILE_PICTURE]: editProfile,
  [ProfileTaskType.PROFILE_BIO]: editProfile,
  [ProfileTaskType.PROFILE_FOLLOW]: explain('follow'),
  [ProfileTaskType.PROFILE_FRIENDS]: explain('friends'),
  [ProfileTaskType.ARTIST_CHANNEL_MESSAGE]: explain('artistChat'),
  [ProfileTaskType.DIRECT_MESSAGE]: explain('directMessage'),
  [ProfileTaskType.ADS_WATCHED]: (actions) => actions.watchAd(),
};

const CHALLENGE_ACTIONS: Partial<Record<ChallengeActionType, Action>> = {
  [ChallengeActionType.ADD_PROFILE_PICTURE]: editProfile,
  [ChallengeActionType.ADD_PROFILE_BIO]: editProfile,
  [ChallengeActionType.ADD_PROFILE_FRIEND]: explain('friends'),
  [ChallengeActionType.SEND_ARTIST_CHAT_CHANNEL_MESSAGE]: explain('artistChat'),
  [ChallengeActionType.SEND_PRIVATE_CHAT_CHANNEL_MESSAGE]: explain('directMessage'),
};

const bind = (action: Action | undefined, actions: EarnActions) => action && (() => action(actions));

export type ActionableEarnTask = EarnTask & { action?(): void };
export type ActionableChallengeTask = ChallengeTask & { action?(): void };

export const transformEarnCreditsActionsTasks = (
  { tasks }: EarnPageData,
  actions: EarnActions,
): ActionableEarnTask[] | null =>
  tasks?.map((task) => ({ ...task, action: bind(TASK_ACTIONS[task.type], actions) })) ?? null;

export const transformActionableChallengeTasks = (checklist: Challenge, actions: EarnActions) => ({
  ...checklist,
  tasks: checklist.tasks.map((task): ActionableChallengeTask => ({
    ...task,
    action: bind(CHALLENGE_ACTIONS[task.actionType], actions),
  })),
});
