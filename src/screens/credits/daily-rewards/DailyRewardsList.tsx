import { StyleSheet, View } from 'react-native';

import type { Challenge, ChallengeTask } from '#/transformers/credits/challenge';
import { DailyRewardItem, type DailyRewardItemStatus } from './DailyRewardItem';

interface Props {
  dailyRewards: Challenge;
  openDay?: ChallengeTask;
  /** The day that has been claimed since the challenge was loaded. */
  claimedTaskId?: number;
}

export function DailyRewardsList({ dailyRewards, openDay, claimedTaskId }: Props) {
  const readStatus = (task: ChallengeTask): DailyRewardItemStatus => {
    if (task.reward?.state === 'CLAIMED' || task.challengeTaskId === claimedTaskId) return 'CLAIMED';
    return task === openDay ? 'ACTIVE' : 'INACTIVE';
  };

  return (
    <View style={styles.list}>
      {dailyRewards.tasks.map((task) => (
        <DailyRewardItem key={task.challengeTaskId} task={task} status={readStatus(task)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
