import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { InviteFriends } from '#/components/sharing/InviteFriends';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { EarnCreditsHeaderCard } from '../cards/EarnCreditsHeaderCard';
import { DailyRewardsSection } from '../daily-rewards/DailyRewardsSection';
import { PurchasableProductsSection } from '../products/PurchasableProductsSection';
import { EarnCreditsSection } from './EarnCreditsSection';
import { EarnCreditsTask } from './EarnCreditsTask';
import { OnboardingRewardsSection } from './OnboardingRewardsSection';
import { TopUpSection } from './TopUpSection';
import type { EarnPage } from './useEarnPageScreen';

/** The ways to earn credits. Newcomers see the first tasks above the others. */
export function EarnSections({ page }: { page: EarnPage }) {
  const { t } = useLocalization();
  if (page.hasFailed) {
    return (
      <>
        <ErrorPlaceholder onRetry={page.refresh} />
        <PurchasableProductsSection />
      </>
    );
  }

  const { card, isLoading, inviteFriends, adTasks } = page;
  const tasks = {
    isLoading,
    onboardingTasks: page.onboardingTasks,
    onboardingChecklist: page.onboardingChecklist,
  };
  const dailyRewards = <DailyRewardsSection dailyRewards={page.dailyRewards} onRefresh={page.refresh} />;
  const watchToEarn = page.canShowAds && (
    <EarnCreditsSection title={t('earnCredits.list.adsTitle')}>
      {adTasks.map((task) => (
        <EarnCreditsTask key={task.title} task={task} />
      ))}
    </EarnCreditsSection>
  );
  const products = <PurchasableProductsSection />;
  const topUp = adTasks[0] && (
    <EarnCreditsSection title={t('earnCredits.topUp.sectionTitle')}>
      <TopUpSection adTask={adTasks[0]} />
    </EarnCreditsSection>
  );
  const invite = inviteFriends && (
    <EarnCreditsSection
      title={t('earnCredits.inviteFriends.sectionTitle')}
      rightSideLabel={t('earnCredits.inviteFriends.inviteCount', { count: inviteFriends.inviteCount })}
    >
      <InviteFriends {...inviteFriends} />
    </EarnCreditsSection>
  );

  return page.showOnboardingTasksOnTop ? (
    <>
      <EarnCreditsHeaderCard card={card} isLoading={isLoading} />
      <OnboardingRewardsSection {...tasks} />
      {dailyRewards}
      {watchToEarn}
      {products}
      {topUp}
      {invite}
    </>
  ) : (
    <>
      {dailyRewards}
      {watchToEarn}
      {products}
      {topUp}
      <OnboardingRewardsSection {...tasks} card={card} hasCard />
      {invite}
    </>
  );
}
