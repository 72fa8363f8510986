import { StyleSheet, View } from 'react-native';

import type { Challenge } from '#/transformers/credits/challenge';
import { DailyRewardItem } from './DailyRewardItem';
import { readDayStatus } from './readDayStatus';

interface Props {
  dailyRewards: Challenge;
  today: number;
  /** The day that has been claimed since the challenge was loaded. */
  claimedTaskId?: number;
}

export const DailyRewardsList = ({ dailyRewards, today, claimedTaskId }: Props) => (
  <View style={styles.list}>
    {dailyRewards.tasks.map((task) => (
      <DailyRewardItem
        key={task.challengeTaskId}
        task={task}
        status={task.challengeTaskId === claimedTaskId ? 'CLAIMED' : readDayStatus(task, dailyRewards, today)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
