import { useNavigation } from '@react-navigation/native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import type { ChallengeTask } from '#/transformers/credits/challenge';
import { wait } from '#/utils/wait';
import { openReward } from './openReward';
import { useClaimDay } from './useClaimDay';

interface Props {
  activeTask?: ChallengeTask;
  /** The day's credits have been claimed; the screen is about to close. */
  onClaimed(task: ChallengeTask): void;
}

/** Long enough to see that the day is ticked off. */
const SEEN_MS = 600;

export function ClaimDailyRewardButton({ activeTask, onClaimed }: Props) {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const claimDay = useClaimDay('CREDIT');
  const { isBusy, run } = useBusy();

  const collect = (task: ChallengeTask) =>
    run(async () => {
      const isClaimed = await claimDay().then(
        () => true,
        () => false,
      );
      if (isClaimed) {
        onClaimed(task);
        await wait(SEEN_MS);
      }
      // Somebody who has closed it in the meantime is elsewhere.
      if (navigation.isFocused()) navigation.goBack();
    });

  const press = () => {
    const reward = activeTask?.reward;
    if (!reward) return;
    if (reward.type === 'CREDIT') return void collect(activeTask);
    if (reward.type === 'VINYL' || (reward.type === 'VUVIV' && reward.rewardId === null)) return;
    navigation.goBack();
    openReward(reward);
  };

  return (
    <ObluneMonoButton
      size="large"
      haptic="selection"
      label={t('dailyRewards.button.label')}
      isLoading={isBusy}
      disabled={!activeTask}
      onPress={press}
      style={{ alignSelf: 'center', marginTop: 16 }}
    />
  );
}
