import { ChallengeActionType } from '#/api/oblune/graphql/generated';
import { Icon } from '#/components/icons/Icon';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ActionableChallengeTask } from '#/transformers/credits/earnPage';
import { TaskRow } from './TaskRow';

/** The steps of the onboarding checklist, by the backend's type. Others have no row. */
export const OnboardingChallengeTaskTexts = {
  [ChallengeActionType.ADD_PROFILE_BIO]: { icon: '✍️', key: 'addBio' },
  [ChallengeActionType.ADD_PROFILE_FRIEND]: { icon: '🤝', key: 'addFriends' },
  [ChallengeActionType.ADD_PROFILE_PICTURE]: { icon: '📸', key: 'addProfilePicture' },
  [ChallengeActionType.SEND_ARTIST_CHAT_CHANNEL_MESSAGE]: { icon: '💬', key: 'artistChatChannelMessages' },
  [ChallengeActionType.SEND_PRIVATE_CHAT_CHANNEL_MESSAGE]: { icon: '👋', key: 'privateChatChannelMessages' },
} as const satisfies Partial<Record<ChallengeActionType, object>>;

const hasTexts = (actionType: ChallengeActionType): actionType is keyof typeof OnboardingChallengeTaskTexts =>
  Object.hasOwn(OnboardingChallengeTaskTexts, actionType);

export function ChallengeTask({ actionType, progress, goal, action }: ActionableChallengeTask) {
  const { t } = useLocalization();
  if (!hasTexts(actionType)) return null;
  const { icon, key } = OnboardingChallengeTaskTexts[actionType];
  const isDone = progress >= goal;
  return (
    <TaskRow
      icon={icon}
      title={t(`earnCredits.onboardingCheckList.tasks.${key}.text`, { goal })}
      progress={t(`earnCredits.onboardingCheckList.tasks.${key}.progress`, { progress, goal })}
      isDone={isDone}
      onPress={action}
    >
      <Icon name={isDone ? 'available' : 'undoneCheck'} size={16} />
    </TaskRow>
  );
}
