import { useState } from 'react';

import { useActivateProfileProductVuviv } from '#/hooks/credits/useActivateProduct';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import type { ScreenProps } from '#/navigation/routes';
import { useClaimDay } from '../daily-rewards/useClaimDay';
import { LaunchButton } from './LaunchButton';
import { VuvivSheet } from './VuvivSheet';

const DURATION = '10m';

/** Starts the Vuviv that a day's reward brought. */
export function VuvivRewardScreen({ route }: ScreenProps<'VuvivReward'>) {
  const { rewardId } = route.params;
  const { t } = useLocalization();
  const claimDay = useClaimDay('VUVIV');
  const { activateProfileProductVuviv } = useActivateProfileProductVuviv();
  const { isBusy, run } = useBusy();
  const [isUsed, setIsUsed] = useState(false);

  const launch = () =>
    run(async () => {
      await claimDay();
      await activateProfileProductVuviv({ rewardId });
      setIsUsed(true);
    }).catch(() => {}); // The person has been told.

  return (
    <VuvivSheet duration={DURATION} remainingActivations={isUsed ? undefined : 1}>
      <LaunchButton
        label={t(isUsed ? 'vuviv.inactive.button.disabled' : 'accountProductSheet.launchNow')}
        disabled={isUsed}
        isLoading={isBusy}
        onPress={launch}
      />
    </VuvivSheet>
  );
}
