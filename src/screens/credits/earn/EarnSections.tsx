import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { InviteFriends } from '#/components/sharing/InviteFriends';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { canMakeLinks } from '#/hooks/sharing/makeContentLink';
import { refreshCredits } from '#/services/currency/refreshCredits';
import { EarnCreditsHeaderCard } from '../cards/EarnCreditsHeaderCard';
import { DailyRewardsSection } from '../daily-rewards/DailyRewardsSection';
import { PurchasableProductsSection } from '../products/PurchasableProductsSection';
import { EarnCreditsSection } from './EarnCreditsSection';
import { EarnCreditsTask } from './EarnCreditsTask';
import { OnboardingRewardsSection } from './OnboardingRewardsSection';
import { TopUpSection } from './TopUpSection';
import type { EarnPage } from './useEarnPageScreen';

const TASK_HEIGHT = 68;

interface Props {
  page: EarnPage;
}

export function EarnSections({ page }: Props) {
  if (page.hasFailed) {
    return (
      <>
        <ErrorPlaceholder size="section" onRetry={refreshCredits} />
        <PurchasableProductsSection />
      </>
    );
  }
  const Layout = page.showOnboardingTasksOnTop
    ? EarnCreditsOnboardTasksFocusLayout
    : EarnCreditsOnboardTasksDefaultLayout;
  return <Layout page={page} />;
}

/** For newcomers: the first tasks stand above everything else. */
const EarnCreditsOnboardTasksFocusLayout = ({ page }: Props) => (
  <>
    <EarnCreditsHeaderCard card={page.card} isLoading={page.isLoading} />
    <OnboardingRewardsSection page={page} />
    <EverydaySections page={page} />
    <InviteFriendsSection page={page} />
  </>
);

const EarnCreditsOnboardTasksDefaultLayout = ({ page }: Props) => (
  <>
    <EverydaySections page={page} />
    <OnboardingRewardsSection page={page}>
      <EarnCreditsHeaderCard card={page.card} isLoading={page.isLoading} />
    </OnboardingRewardsSection>
    <InviteFriendsSection page={page} />
  </>
);

function EverydaySections({ page }: Props) {
  const { t } = useLocalization();
  const { adsActionableTasks } = page;
  return (
    <>
      <DailyRewardsSection
        dailyRewards={page.dailyRewards}
        isLoading={page.isLoading}
        onRefresh={refreshCredits}
      />
      {(page.canShowAds || page.isAwaitingAds) && (
        <EarnCreditsSection title={t('earnCredits.list.adsTitle')}>
          {page.canShowAds ? (
            adsActionableTasks.map((task) => <EarnCreditsTask key={task.title} task={task} />)
          ) : (
            <Skeleton height={TASK_HEIGHT} radius={12} />
          )}
        </EarnCreditsSection>
      )}
      <PurchasableProductsSection />
      {adsActionableTasks[0] && <TopUpSection adTask={adsActionableTasks[0]} hasAd={page.canShowAds} />}
    </>
  );
}

function InviteFriendsSection({ page: { inviteFriends } }: Props) {
  const { t } = useLocalization();
  if (!inviteFriends || !canMakeLinks) return null;
  return (
    <EarnCreditsSection
      title={t('earnCredits.inviteFriends.sectionTitle')}
      rightSideLabel={t('earnCredits.inviteFriends.inviteCount', { count: inviteFriends.inviteCount })}
    >
      <InviteFriends {...inviteFriends} />
    </EarnCreditsSection>
  );
}
