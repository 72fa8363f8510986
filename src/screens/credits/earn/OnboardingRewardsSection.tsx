import type { PropsWithChildren, ReactNode } from 'react';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { getTextHeight } from '#/theme/FontStyles';
import { ChallengeTask } from './ChallengeTask';
import { EarnCreditsSection } from './EarnCreditsSection';
import { EarnCreditsTask } from './EarnCreditsTask';
import type { EarnPage } from './useEarnPageScreen';

const ROW_HEIGHT = 2 * 16 + getTextHeight(14) + getTextHeight(12);

const EmptyTasksList = () =>
  Array.from({ length: 5 }, (_, place) => <Skeleton key={place} height={ROW_HEIGHT} radius={12} />);

interface Props {
  page: Pick<EarnPage, 'onboardingActionableTasks' | 'onboardingChecklist'>;
}

/**
 * The first steps: the tasks that pay for them, or the checklist for people without such tasks. Children stand
 * above them.
 */
export function OnboardingRewardsSection({ page, children }: PropsWithChildren<Props>) {
  const { t } = useLocalization();
  const rows: ReactNode[] | undefined =
    page.onboardingActionableTasks?.map((task) => <EarnCreditsTask key={task.title} task={task} />) ??
    page.onboardingChecklist?.tasks.map((task, index) => (
      <ChallengeTask key={`challenge-task-${index}`} {...task} />
    ));
  if (!rows) return null;
  return (
    <EarnCreditsSection title={t('earnCredits.list.onboardingTitle')}>
      {children}
      {rows.length > 0 ? rows : <EmptyTasksList />}
    </EarnCreditsSection>
  );
}
