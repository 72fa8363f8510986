import { ChallengeActionType } from '#/api/oblune/graphql/generated';
import { Icon } from '#/components/icons/Icon';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ActionableChallengeTask } from '#/transformers/credits/earnPage';
import { TaskRow } from './TaskRow';

const TASKS = 'earnCredits.onboardingCheckList.tasks';

const toTexts = <Task extends string>(icon: string, task: Task) =>
  ({ icon, textKey: `${TASKS}.${task}.text`, progressKey: `${TASKS}.${task}.progress` }) as const;

/** The steps of the onboarding checklist, by the backend's type. Others have no row. */
export const OnboardingChallengeTaskTexts = {
  [ChallengeActionType.ADD_PROFILE_BIO]: toTexts('✍️', 'addBio'),
  [ChallengeActionType.ADD_PROFILE_FRIEND]: toTexts('🤝', 'addFriends'),
  [ChallengeActionType.ADD_PROFILE_PICTURE]: toTexts('📸', 'addProfilePicture'),
  [ChallengeActionType.SEND_ARTIST_CHAT_CHANNEL_MESSAGE]: toTexts('💬', 'artistChatChannelMessages'),
  [ChallengeActionType.SEND_PRIVATE_CHAT_CHANNEL_MESSAGE]: toTexts('👋', 'privateChatChannelMessages'),
} satisfies Partial<Record<ChallengeActionType, object>>;

const hasTexts = (actionType: ChallengeActionType): actionType is keyof typeof OnboardingChallengeTaskTexts =>
  Object.hasOwn(OnboardingChallengeTaskTexts, actionType);

export function ChallengeTask({ actionType, progress, goal, action }: ActionableChallengeTask) {
  const { t } = useLocalization();
  if (!hasTexts(actionType)) return null;
  const { icon, textKey, progressKey } = OnboardingChallengeTaskTexts[actionType];
  const isDone = progress >= goal;
  return (
    <TaskRow
      icon={icon}
      title={t(textKey, { goal })}
      progress={t(progressKey, { progress, goal })}
      isDone={isDone}
      onPress={action}
    >
      <Icon name={isDone ? 'available' : 'undoneCheck'} size={16} />
    </TaskRow>
  );
}
