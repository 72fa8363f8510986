import type { ReactNode } from 'react';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { getTextHeight } from '#/theme/FontStyles';
import type { EarnCard } from '#/transformers/credits/earnPage';
import { EarnCreditsHeaderCard } from '../cards/EarnCreditsHeaderCard';
import { ChallengeTask } from './ChallengeTask';
import { EarnCreditsSection } from './EarnCreditsSection';
import { EarnCreditsTask } from './EarnCreditsTask';
import type { EarnPage } from './useEarnPageScreen';

interface Props extends Pick<EarnPage, 'isLoading' | 'onboardingTasks' | 'onboardingChecklist'> {
  card?: EarnCard;
  hasCard?: boolean;
}

const ROW_HEIGHT = 2 * 16 + getTextHeight(14) + getTextHeight(12);

const EmptyTasksList = () =>
  Array.from({ length: 5 }, (_, place) => <Skeleton key={place} height={ROW_HEIGHT} radius={12} />);

/** The first steps: the tasks that pay for them, or the checklist for people without such tasks. */
export function OnboardingRewardsSection({
  card,
  hasCard,
  isLoading,
  onboardingTasks,
  onboardingChecklist,
}: Props) {
  const { t } = useLocalization();
  const rows: ReactNode[] | undefined =
    onboardingTasks?.map((task) => <EarnCreditsTask key={task.title} task={task} />) ??
    onboardingChecklist?.tasks.map((task, index) => (
      <ChallengeTask key={`challenge-task-${index}`} {...task} />
    ));
  if (!rows) return null;
  return (
    <EarnCreditsSection title={t('earnCredits.list.onboardingTitle')}>
      {hasCard && <EarnCreditsHeaderCard card={card} isLoading={isLoading} />}
      {rows.length > 0 ? rows : <EmptyTasksList />}
    </EarnCreditsSection>
  );
}
