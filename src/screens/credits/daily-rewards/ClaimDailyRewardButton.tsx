import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useBalance } from '#/hooks/credits/useBalance';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ChallengeTask } from '#/transformers/credits/challenge';
import { wait } from '#/utils/wait';
import { openReward } from './openReward';
import { useClaimCredits } from './useClaimCredits';

interface Props {
  activeTask?: ChallengeTask;
  isLoading?: boolean;
  /** The day's credits have been claimed; the screen is about to close. */
  onClaimed(task: ChallengeTask): void;
}

/** Long enough to see that the day is ticked off. */
const SEEN_MS = 600;

export function ClaimDailyRewardButton({ activeTask, isLoading = false, onClaimed }: Props) {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { refreshBalances } = useBalance();
  const claimCredits = useClaimCredits();
  const [isClaiming, setIsClaiming] = useState(false);

  const collect = async (task: ChallengeTask) => {
    setIsClaiming(true);
    const isClaimed = await claimCredits();
    void refreshBalances();
    if (isClaimed) {
      onClaimed(task);
      await wait(SEEN_MS);
    }
    // Somebody who has closed it in the meantime is elsewhere.
    if (navigation.isFocused()) navigation.goBack();
  };

  const press = () => {
    const reward = activeTask?.reward;
    if (!reward) return;
    if (reward.type === 'CREDIT') return void collect(activeTask);
    if (reward.type === 'VINYL' || reward.rewardId === null) return;
    navigation.goBack();
    openReward(reward);
  };

  return (
    <ObluneMonoButton
      size="large"
      haptic="selection"
      label={t('dailyRewards.button.label')}
      isLoading={isClaiming || isLoading}
      disabled={!activeTask}
      onPress={press}
      style={{ alignSelf: 'center', marginTop: 16 }}
    />
  );
}
