import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  runOnJS,
  useAnimatedReaction,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';

import { BackButton } from '#/components/header/BackButton';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { HEADER_HEIGHT, MainStyles } from '#/theme/layout';
import type { QuizResult } from '#/transformers/quiz/types';
import type { QuizScreenProps } from '../quizRoutes';
import { SubjectGate } from '../SubjectGate';
import { useStatusBarInk } from '../useStatusBarInk';
import { useIsWorldCupQuizActive } from '../world-cup/useIsWorldCupQuizActive';
import { WorldCupSeePrizesChip } from '../world-cup/WorldCupSeePrizesChip';
import { LeaderboardBody } from './LeaderboardBody';
import { LeaderboardHeader } from './LeaderboardHeader';
import { LEADERBOARD_HORIZONTAL_PADDING } from './leaderboardLayout';
import { LeaderboardNavigationHeader } from './LeaderboardNavigationHeader';
import { useGlobalLeaderboardScreen } from './useGlobalLeaderboardScreen';

export function MusicQuizGlobalLeaderboardScreen(props: QuizScreenProps<'GlobalLeaderboard'>) {
  const { backBehavior } = props.route.params;
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const { quizSubject: subject, bestResultData: best, ...screen } = useGlobalLeaderboardScreen(props);
  const { isDarkMode, gradientColors, scrollOffset, boxHeight } = screen;
  const isWorldCupActive = useIsWorldCupQuizActive(subject?.quizSubjectKey);
  useStatusBarInk(isDarkMode);
  const [isCollapsed, setIsCollapsed] = useState(false);
  const barHeight = HEADER_HEIGHT + top;
  const collapsesAt = boxHeight - barHeight;

  useAnimatedReaction(
    () => boxHeight > 0 && scrollOffset.get() > collapsesAt,
    (isNow, before) => {
      if (isNow !== before) runOnJS(setIsCollapsed)(isNow);
    },
  );
  const barStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isCollapsed ? 1 : 0),
    transform: [{ translateY: withTiming(isCollapsed ? 0 : -barHeight) }],
  }));

  return (
    <SubjectGate of={screen.subject}>
      <View style={MainStyles.screen}>
        <LeaderboardBody
          {...screen}
          best={best}
          rank={best?.ranking.global}
          headerHeight={boxHeight}
          header={
            <LeaderboardHeader
              {...screen}
              avatarImage={subject?.picture}
              title={
                screen.isBestResultLoading || !subject
                  ? undefined
                  : titleOf(t, best, isWorldCupActive, subject.name)
              }
              bestResultData={best}
              onJurisdictionRankingPress={screen.onPressLocalLeaderboard}
              location={screen.leaderboard?.location}
              isWorldCupActive={isWorldCupActive}
            />
          }
        />
        <Animated.View aria-hidden={!isCollapsed} pointerEvents="none" style={[styles.over, barStyle]}>
          <LeaderboardNavigationHeader
            artistName={subject?.name}
            isDarkMode={isDarkMode}
            gradientColors={gradientColors}
            right={isWorldCupActive && <View style={styles.chipRoom} />}
          />
        </Animated.View>
        <View pointerEvents="box-none" style={[styles.buttons, { top }]}>
          <BackButton
            noPadding
            icon={backBehavior === 'goBack' ? 'backArrowLeft' : 'closeX'}
            theme={isDarkMode ? 'dark' : 'light'}
            onPress={screen.handleCloseGame}
          />
          {isWorldCupActive && <WorldCupSeePrizesChip collapsed={isCollapsed} />}
        </View>
      </View>
    </SubjectGate>
  );
}

type Translate = ReturnType<typeof useLocalization>['t'];

function titleOf(t: Translate, best: QuizResult | null, isWorldCup: boolean, artistName: string) {
  if (!best) return t('musicQuiz.leaderboard.header.notPlayed', { artistName });
  const { percentile, global: rank } = best.ranking;
  const kind = isWorldCup ? 'worldCupTitle' : 'title';
  if (percentile) return t(`musicQuiz.leaderboard.header.${kind}Percentile`, { percentile, artistName });
  return rank
    ? t(`musicQuiz.leaderboard.header.${kind}Rank`, { rank, artistName })
    : t('musicQuiz.summary.name', { artistName });
}

const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
  buttons: {
    position: 'absolute',
    left: LEADERBOARD_HORIZONTAL_PADDING,
    right: LEADERBOARD_HORIZONTAL_PADDING,
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  chipRoom: { width: 72 },
});
