import { isSameDay } from 'date-fns/isSameDay';
import { useAtom } from 'jotai';
import { useCallback } from 'react';

import { useToday } from '#/hooks/app-state/useToday';
import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import { useFlag } from '#/hooks/remote-config/useFlag';
import { openOverTabs } from '#/navigation/openOverTabs';
import {
  DailyRewardsEnabledAtom,
  DailyRewardsPopupLastPresentedTimestampAtom,
} from '#/states/Credits/dailyRewardsAtoms';
import { getOpenDay } from '#/transformers/credits/challenge';
import { useDailyRewardsChallengeData } from './useDailyRewardsChallengeData';

const useDailyRewardsFeatureFlag = () => ({
  isDailyRewardsEnabled: useFlag(DailyRewardsEnabledAtom, useFirebaseRemoteConfig().isDailyRewardsEnabled),
});

/**
 * Opens the daily rewards by themselves: once a day, and only while there is something to claim. Returns
 * whether it did. The function changes identity when another try could end differently.
 */
export function useNavigateDailyRewardsScreen() {
  const { isDailyRewardsEnabled } = useDailyRewardsFeatureFlag();
  const [lastPresented, setLastPresented] = useAtom(DailyRewardsPopupLastPresentedTimestampAtom);
  const { data } = useDailyRewardsChallengeData();
  const today = useToday();
  const isClaimable = getOpenDay(data, today) !== undefined;

  const navigateToDailyRewardsScreen = useCallback(() => {
    if (!isDailyRewardsEnabled || !isClaimable) return false;
    if (lastPresented && isSameDay(lastPresented, today)) return false;
    setLastPresented(new Date().toISOString());
    openOverTabs('DailyRewards', undefined, 'push');
    return true;
  }, [isDailyRewardsEnabled, isClaimable, lastPresented, setLastPresented, today]);

  return { navigateToDailyRewardsScreen };
}
