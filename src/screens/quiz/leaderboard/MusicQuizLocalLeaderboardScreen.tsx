import { StyleSheet, View } from 'react-native';

import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { HEADER_HEIGHT, MainStyles } from '#/theme/layout';
import { useGetQuizSubjectLocalLeaderboard } from '../data/useQuizLeaderboard';
import type { QuizScreenProps } from '../quizRoutes';
import { subjectActions } from '../subjectActions';
import { useStatusBarInk } from '../useStatusBarInk';
import { useIsWorldCupQuizActive } from '../world-cup/useIsWorldCupQuizActive';
import { WorldCupSeePrizesChip } from '../world-cup/WorldCupSeePrizesChip';
import { LeaderboardBody } from './LeaderboardBody';
import { LEADERBOARD_HORIZONTAL_PADDING } from './leaderboardLayout';
import { LocalLeaderboardNavigationHeader } from './LeaderboardNavigationHeader';
import { useLeaderboard } from './useLeaderboard';

const toNumber = (rank?: string) => (rank ? Number(rank.replaceAll(',', '')) : undefined);

function useLocalLeaderboardScreen({ route, navigation }: QuizScreenProps<'LocalLeaderboard'>) {
  const { subject } = route.params;
  const { quizSubjectId } = subject;
  const { share, play } = subjectActions({ quizSubjectId, subject, navigation });
  return {
    ...useLeaderboard(useGetQuizSubjectLocalLeaderboard({ quizSubjectId })),
    onPressShare: share,
    onPressStartNowOrPlayAgain: () => play('navigate'),
  };
}

export function MusicQuizLocalLeaderboardScreen(props: QuizScreenProps<'LocalLeaderboard'>) {
  const { route, navigation } = props;
  const { subject, gradientColors, isDarkMode, jurisdictionBestResult: best, locationIsoCode } = route.params;
  const { top } = useVerticalInsets();
  const board = useLocalLeaderboardScreen(props);
  const isWorldCupActive = useIsWorldCupQuizActive(subject.quizSubjectKey);
  useStatusBarInk(isDarkMode);

  return (
    <View style={MainStyles.screen}>
      <LocalLeaderboardNavigationHeader
        artistName={subject.name}
        isDarkMode={isDarkMode}
        gradientColors={gradientColors}
        locationIsoCode={locationIsoCode || board.leaderboard?.location?.isoCode}
        onPressBack={navigation.goBack}
        right={isWorldCupActive && <WorldCupSeePrizesChip style={styles.chip} />}
      />
      <LeaderboardBody
        {...board}
        best={best}
        rank={toNumber(best?.ranking.jurisdiction)}
        isDarkMode={isDarkMode}
        gradientColors={gradientColors}
        headerHeight={HEADER_HEIGHT + top}
      />
    </View>
  );
}

const styles = StyleSheet.create({ chip: { marginRight: LEADERBOARD_HORIZONTAL_PADDING } });
