import { useAtomValue } from 'jotai';

import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { OnboardingListAtom } from '#/states/Onboarding/onboardingAtoms';
import { UserIdAtom } from '#/states/User/userAtoms';

/** Whether the app knows what onboarding a signed-in user still needs. Offline it starts without knowing. */
export function useOnboardingGate() {
  const { data, isError, refetch } = useAtomValue(OnboardingListAtom);
  const userId = useAtomValue(UserIdAtom);
  const { isOfflineMode } = useOfflineMode();

  const isWaiting = !data && !isOfflineMode && userId !== null;
  return { isSettled: !isWaiting, hasFailed: isWaiting && isError, retry: () => void refetch() };
}
