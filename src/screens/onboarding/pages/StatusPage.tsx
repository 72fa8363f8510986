import { LottieIcon } from '#/components/icons/LottieIcon';
import { StatusList } from '#/components/profiles/StatusList';
import { passPerhapsMade } from '#/core/session/currentSession';
import { useLocalization } from '#/hooks/localization/useLocalization';
import {
  useGetPersonalStatusOptions,
  useSelectStatusList,
  useUpdatePersonalStatus,
} from '#/hooks/profiles/personalStatus';
import { useActiveProfile } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { OnboardingContainer } from '../frame/OnboardingContainer';

export function StatusPage() {
  const { t } = useLocalization();
  const profile = useActiveProfile();
  const { data: statusOptions = [] } = useGetPersonalStatusOptions();
  const { selectedStatus, isCustomStatus, onSelectStatus } = useSelectStatusList();
  const { updatePersonalStatus } = useUpdatePersonalStatus();
  if (!profile) return null;

  const save = async () => {
    const status = { displayText: selectedStatus, isCustom: isCustomStatus };
    await updatePersonalStatus(status).catch(passPerhapsMade);
    Analytics.trackEvent(AnalyticsEvent.ONBOARDING_STATUS_COMPLETED, {
      status: selectedStatus,
      custom_status: isCustomStatus,
    });
  };

  return (
    <OnboardingContainer
      title={{
        icon: <LottieIcon source={require('#/assets/motion/text.json')} renderMode="HARDWARE" />,
        title: t('onboarding.status.title'),
        description: t('onboarding.status.subtitle'),
      }}
      nextHidden={!selectedStatus}
      onNext={save}
    >
      <StatusList
        profile={profile}
        statusOptions={statusOptions}
        selectedStatus={selectedStatus}
        onSelectStatus={onSelectStatus}
      />
    </OnboardingContainer>
  );
}
