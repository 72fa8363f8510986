import { useAtomValue } from 'jotai';

import { useAppReopened } from '#/hooks/app-state/useAppState';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { OnboardingListAtom } from '#/states/Onboarding/onboardingAtoms';
import { UserIdAtom } from '#/states/User/userAtoms';

/** Whether the app knows what onboarding a signed-in user still needs. Offline it starts without knowing. */
export function useOnboardingGate() {
  const { data, errorUpdateCount, refetch } = useAtomValue(OnboardingListAtom);
  const userId = useAtomValue(UserIdAtom);
  const { isOfflineMode } = useOfflineMode();

  const isWaiting = !data && !isOfflineMode && userId !== null;
  const hasFailed = isWaiting && errorUpdateCount > 0;
  useAppReopened(() => {
    if (hasFailed) void refetch();
  });

  return { isSettled: !isWaiting, hasFailed, retry: refetch };
}
