import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ReadState } from '#/hooks/query/useReadState';
import type { QuizLeaderboard, QuizResult } from '#/transformers/quiz/types';
import {
  RankingBoxBestRecordItem,
  RankingBoxCell,
  RankingBoxContainer,
  RankingBoxGlobalRankingItem,
} from '../landing/RankingBox';

interface Props {
  bestResultData: QuizResult | null;
  bestResultState: ReadState;
  location?: QuizLeaderboard['location'];
  onJurisdictionRankingPress(): void;
}

export function LeaderboardRankingBox({
  bestResultData,
  bestResultState: state,
  location,
  onJurisdictionRankingPress,
}: Props) {
  const { ranking, formattedTime, scoreRatio } = bestResultData ?? {};
  return (
    <RankingBoxContainer
      topItem={
        <RankingBoxBestRecordItem state={state} formattedTime={formattedTime} scoreRatio={scoreRatio} />
      }
      bottomLeftItem={
        <RankingBoxGlobalRankingItem
          state={state}
          rankingPercentile={ranking?.percentile}
          rankingGlobal={ranking?.global}
        />
      }
      bottomRightItem={
        location?.emoji &&
        location.isoCode &&
        ranking?.jurisdiction && (
          <RankingBoxLocalRankingItem
            locationISOCode={location.isoCode}
            locationEmoji={location.emoji}
            rankingJurisdiction={ranking.jurisdiction}
            onPress={onJurisdictionRankingPress}
          />
        )
      }
    />
  );
}

interface LocalRankingProps {
  locationISOCode: string;
  locationEmoji: string;
  rankingJurisdiction: string;
  onPress(): void;
}

function RankingBoxLocalRankingItem({ rankingJurisdiction, onPress, ...location }: LocalRankingProps) {
  const { t } = useLocalization();
  const caption = t('musicQuiz.bestResult.statistics.locationRanking', {
    emoji: location.locationEmoji,
    isoCode: location.locationISOCode,
  });
  return (
    <RankingBoxCell caption={caption} onPress={onPress}>
      <OBText variant="14BoldParagraph">
        {t('musicQuiz.bestResult.statistics.locationRankingNo', { number: rankingJurisdiction })}
      </OBText>
    </RankingBoxCell>
  );
}
