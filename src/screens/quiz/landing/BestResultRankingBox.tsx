import type { QuizLeaderboardRow, QuizResult } from '#/transformers/quiz/types';
import {
  RankingBoxBestRecordItem,
  RankingBoxContainer,
  RankingBoxGlobalRankingItem,
  RankingBoxGlobalRankingNumberOneItem,
} from './RankingBox';

interface Props {
  leaderboardLeaderEntry?: QuizLeaderboardRow;
  isLeaderboardLoading: boolean;
  hasLeaderboardFailed: boolean;
  globalBestResult: QuizResult | null;
  isBestResultLoading: boolean;
  hasBestResultFailed: boolean;
  onPressLeader(): void;
}

/** Who leads on a subject, over the person's own rank and record. */
export function BestResultRankingBox({
  globalBestResult,
  isBestResultLoading,
  hasBestResultFailed,
  ...props
}: Props) {
  const { ranking, formattedTime, scoreRatio } = globalBestResult ?? {};
  const own = { isLoading: isBestResultLoading, hasFailed: hasBestResultFailed };
  return (
    <RankingBoxContainer
      topItem={
        <RankingBoxGlobalRankingNumberOneItem
          isLoading={props.isLeaderboardLoading}
          hasFailed={props.hasLeaderboardFailed}
          leader={props.leaderboardLeaderEntry}
          onPress={props.onPressLeader}
        />
      }
      bottomLeftItem={
        (isBestResultLoading || ranking?.percentile) && (
          <RankingBoxGlobalRankingItem
            {...own}
            rankingPercentile={ranking?.percentile}
            rankingGlobal={ranking?.global}
          />
        )
      }
      bottomRightItem={
        <RankingBoxBestRecordItem {...own} formattedTime={formattedTime} scoreRatio={scoreRatio} />
      }
    />
  );
}
