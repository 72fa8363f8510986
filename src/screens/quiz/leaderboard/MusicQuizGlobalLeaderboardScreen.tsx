import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  runOnJS,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { IconButton } from '#/components/icons/IconButton';
import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import { generateHslVariants } from '#/transformers/quiz/generateHslVariants';
import type { GradientQuizSubject, QuizResult } from '#/transformers/quiz/types';
import { useGetBestQuizSubjectResults } from '../data/useGetBestQuizSubjectResults';
import { useGetQuizSubject } from '../data/useGetQuizSubject';
import { useGetQuizSubjectGlobalLeaderboard } from '../data/useQuizLeaderboard';
import { inkOn } from '../inkOn';
import { deletePreviews } from '../landing/previews';
import type { QuizScreenProps } from '../quizRoutes';
import { useIsWorldCupQuizActive } from '../world-cup/useIsWorldCupQuizActive';
import { WorldCupSeePrizesChip } from '../world-cup/WorldCupSeePrizesChip';
import { leaderboardActions } from './leaderboardActions';
import { LeaderboardFooter } from './LeaderboardFooter';
import { LeaderboardHeader } from './LeaderboardHeader';
import { LEADERBOARD_HORIZONTAL_PADDING, LeaderboardUtils, roomBelowRows } from './leaderboardLayout';
import { LeaderboardNavigationHeader } from './LeaderboardNavigationHeader';
import { LeaderboardTable } from './LeaderboardTable';
import { LeaderboardFixedEntryItem } from './OwnRows';

/** Until the subject has loaded its shades are those of white. */
function shadesOf(subject?: GradientQuizSubject) {
  if (subject)
    return { isDarkMode: subject.isDarkMode, lighter: subject.colours[0], darker: subject.colours[1] };
  const { isDarkMode, lighterColor, darkerColor } = generateHslVariants();
  return { isDarkMode, lighter: lighterColor, darker: darkerColor };
}

export function MusicQuizGlobalLeaderboardScreen({
  route,
  navigation,
}: QuizScreenProps<'GlobalLeaderboard'>) {
  const { quizSubjectId, backBehavior } = route.params;
  const { t } = useLocalization();
  const goBack = useGoBack();
  const ownId = useActiveProfileId();
  const { top, bottom } = useVerticalInsets();
  const { data: subject, isLoading: isSubjectLoading } = useGetQuizSubject(route.params);
  const board = useGetQuizSubjectGlobalLeaderboard({ quizSubjectId });
  const {
    globalBestResult: best,
    jurisdictionBestResult,
    isBestResultLoading,
    isBestResultKnown,
  } = useGetBestQuizSubjectResults({
    quizSubjectId,
  });
  const isWorldCupActive = useIsWorldCupQuizActive(subject?.quizSubjectKey);
  const { isDarkMode, lighter, darker } = shadesOf(subject);
  const gradientColors = [darker, lighter] as [string, string];
  const actions = leaderboardActions({ quizSubjectId, subject, navigation });

  const [boxHeight, updateBoxHeight] = useState(0);
  const [isCollapsed, setIsCollapsed] = useState(false);
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.y));
  const barHeight = HEADER_HEIGHT + top;
  const collapsesAt = boxHeight - barHeight;

  useEffect(() => void deletePreviews(), []);

  useAnimatedReaction(
    () => boxHeight > 0 && scrollOffset.get() > collapsesAt,
    (isNow, before) => {
      if (isNow !== before) runOnJS(setIsCollapsed)(isNow);
    },
  );
  const boxStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.max(0, scrollOffset.get()) }],
  }));
  const barStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isCollapsed ? 1 : 0),
    transform: [{ translateY: withTiming(isCollapsed ? 0 : -barHeight) }],
  }));

  const isUserOnLeaderboard = !!board.data?.entries.some(({ profileId }) => profileId === ownId);
  const isQuiet = !board.isLoading && !isBestResultLoading && !board.hasFailed;

  const startOrPlayAgain = () => {
    if (best) actions.reportPlayAgain();
    actions.openStartPage('replace');
  };
  const openLocalBoard = () => {
    if (!subject) return;
    navigation.navigate('LocalLeaderboard', {
      subject,
      gradientColors,
      isDarkMode,
      jurisdictionBestResult,
      locationIsoCode: board.data?.location?.isoCode,
    });
  };

  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        scrollEnabled={isQuiet}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <ObluneRefreshControl
            refreshing={board.refreshing}
            onRefresh={board.refresh}
            progressViewOffset={boxHeight}
          />
        }
        contentContainerStyle={{
          flexGrow: 1,
          paddingTop: boxHeight,
          paddingBottom: bottom + roomBelowRows(isUserOnLeaderboard),
        }}
      >
        <LeaderboardTable
          entries={board.data?.entries}
          isLoading={board.isLoading}
          isError={board.hasFailed}
          onRetry={board.refresh}
          headerHeight={boxHeight}
          scrollOffset={scrollOffset}
          backgroundColor={subject?.colour ?? lighter}
          isDarkMode={isDarkMode}
        />
      </Animated.ScrollView>
      <Animated.View style={[styles.over, boxStyle]}>
        <LeaderboardHeader
          avatarImage={subject?.picture}
          title={
            isBestResultLoading || isSubjectLoading
              ? undefined
              : titleOf(t, best, isWorldCupActive, subject?.name ?? '')
          }
          isDarkMode={isDarkMode}
          bestResultData={best}
          isBestResultLoading={!isBestResultKnown}
          updateBoxHeight={updateBoxHeight}
          onJurisdictionRankingPress={openLocalBoard}
          gradientColors={gradientColors}
          location={board.data?.location}
          isWorldCupActive={isWorldCupActive}
        />
      </Animated.View>
      <Animated.View aria-hidden={!isCollapsed} pointerEvents="none" style={[styles.over, barStyle]}>
        <LeaderboardNavigationHeader
          artistName={subject?.name}
          isDarkMode={isDarkMode}
          gradientColors={gradientColors}
        />
      </Animated.View>
      <View pointerEvents="box-none" style={[styles.buttons, { top }]}>
        <IconButton
          icon={backBehavior === 'goBack' ? 'backArrowLeft' : 'closeX'}
          size={20}
          color={inkOn(isDarkMode)}
          accessibilityLabel={t(backBehavior === 'goBack' ? 'common.back' : 'common.close')}
          onPress={goBack}
        />
        {isWorldCupActive && <WorldCupSeePrizesChip collapsed={isCollapsed} />}
      </View>
      <LeaderboardFooter
        hasPlayedGameAlready={best !== null}
        onPressShare={actions.share}
        onPressStartNowOrPlayAgain={startOrPlayAgain}
      />
      {best?.ranking.global !== undefined && (
        <LeaderboardFixedEntryItem
          isDisplayed={!board.isLoading && !isUserOnLeaderboard}
          ranking={LeaderboardUtils.formatRanking(best.ranking.global)}
          rankingTextVariant={LeaderboardUtils.getRankingTextVariant(best.ranking.global)}
          score={best.score}
          formattedTime={best.formattedTime}
          backgroundColor={subject?.colour ?? lighter}
          isDarkMode={isDarkMode}
        />
      )}
    </View>
  );
}

type Translate = ReturnType<typeof useLocalization>['t'];

function titleOf(t: Translate, best: QuizResult | null, isWorldCup: boolean, artistName: string) {
  if (!best) return t('musicQuiz.leaderboard.header.notPlayed', { artistName });
  const { percentile, global: rank = 0 } = best.ranking;
  const kind = isWorldCup ? 'worldCupTitle' : 'title';
  return percentile
    ? t(`musicQuiz.leaderboard.header.${kind}Percentile`, { percentile, artistName })
    : t(`musicQuiz.leaderboard.header.${kind}Rank`, { rank, artistName });
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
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
});
