import type { StyleProp, ViewStyle } from 'react-native';

import type { ReadState } from '#/hooks/query/useReadState';
import type { QuizLeaderboardRow, QuizResult } from '#/transformers/quiz/types';
import {
  RankingBoxBestRecordItem,
  RankingBoxContainer,
  RankingBoxGlobalRankingItem,
  RankingBoxGlobalRankingNumberOneItem,
} from './RankingBox';

interface Props {
  leaderboardLeaderEntry?: QuizLeaderboardRow;
  leaderboardState: ReadState;
  globalBestResult: QuizResult | null;
  bestResultState: ReadState;
  onPressLeader(): void;
  style?: StyleProp<ViewStyle>;
}

export function BestResultRankingBox({
  leaderboardLeaderEntry,
  leaderboardState,
  globalBestResult,
  bestResultState,
  onPressLeader,
  style,
}: Props) {
  const { ranking, formattedTime, scoreRatio } = globalBestResult ?? {};
  return (
    <RankingBoxContainer
      style={style}
      topItem={
        <RankingBoxGlobalRankingNumberOneItem
          state={leaderboardState}
          leader={leaderboardLeaderEntry}
          onPress={onPressLeader}
        />
      }
      bottomLeftItem={
        (bestResultState === 'waiting' || ranking?.percentile) && (
          <RankingBoxGlobalRankingItem
            state={bestResultState}
            rankingPercentile={ranking?.percentile}
            rankingGlobal={ranking?.global}
          />
        )
      }
      bottomRightItem={
        <RankingBoxBestRecordItem
          state={bestResultState}
          formattedTime={formattedTime}
          scoreRatio={scoreRatio}
        />
      }
    />
  );
}
