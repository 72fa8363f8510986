import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { BackButton } from '#/components/header/BackButton';
import { ObluneImage } from '#/components/images/ObluneImage';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT, MainStyles } from '#/theme/layout';
import { inkOn } from '../inkOn';
import type { QuizScreenProps } from '../quizRoutes';
import { SubjectGate } from '../SubjectGate';
import { useStatusBarInk } from '../useStatusBarInk';
import { WorldCupEndingChip } from '../world-cup/WorldCupEndingChip';
import { WorldCupSeePrizesChip } from '../world-cup/WorldCupSeePrizesChip';
import { BestResultRankingBox } from './BestResultRankingBox';
import { StartQuizButton } from './StartQuizButton';
import { useBestResultScreen } from './useBestResultScreen';

/**
 * The start page of a subject: who leads, the person's own rank, and the way into a game. While the subject is
 * loading, everything stands where it will stand.
 */
export function MusicQuizBestResultScreen(props: QuizScreenProps<'QuizSubject'>) {
  const { t } = useLocalization();
  const { verticalInset } = useVerticalInsets();
  const screen = useBestResultScreen(props);
  const { isWorldCupActive } = screen;
  const subject = screen.subject.data;
  const isDarkMode = subject?.isDarkMode ?? true;
  const textColor = inkOn(isDarkMode);
  useStatusBarInk(isDarkMode);
  const [GroundView] = useState(() => (subject ? View : Appearing));

  const openLeaderboard = () =>
    props.navigation.navigate('GlobalLeaderboard', {
      quizSubjectId: props.route.params.quizSubjectId,
      backBehavior: 'goBack',
    });

  return (
    <SubjectGate of={screen.subject}>
      <View style={[styles.screen, verticalInset]}>
        {subject && (
          <GroundView style={StyleSheet.absoluteFill}>
            <LinearGradient
              colors={subject.colours}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 1 }}
              style={MainStyles.fill}
            />
          </GroundView>
        )}
        <View style={styles.header}>
          <BackButton noPadding theme={isDarkMode ? 'dark' : 'light'} />
          {isWorldCupActive && <WorldCupSeePrizesChip />}
        </View>
        <SubjectPicture source={subject?.picture} />
        <View style={styles.texts}>
          {subject ? (
            <OBText
              role="heading"
              variant="32ExtendedUltra"
              color={textColor}
              align="center"
              numberOfLines={1}
              adjustsFontSizeToFit
            >
              {subject.name}
            </OBText>
          ) : (
            <Skeleton width={220} height={38} />
          )}
          <OBText variant="14BoldParagraph" color={textColor} align="center">
            {t(
              isWorldCupActive
                ? 'musicQuiz.worldCup.bestResult.description'
                : 'musicQuiz.bestResult.description',
            )}
          </OBText>
          {isWorldCupActive && <WorldCupEndingChip />}
        </View>
        <BestResultRankingBox
          {...screen}
          onPressLeader={openLeaderboard}
          style={!subject && styles.waitingBox}
        />
        <StartQuizButton
          isDarkMode={isDarkMode}
          isWaiting={!subject}
          isLoading={screen.isGeneratingQuiz}
          loadingLabelKey={screen.loadingLabelKey}
          disabled={!subject || screen.isStartingQuiz || screen.bestResultState === 'waiting'}
          onPress={() => subject && screen.startQuiz(subject)}
        />
      </View>
    </SubjectGate>
  );
}

/** As large as the room allows. */
function SubjectPicture({ source }: { source?: string | number }) {
  const [size, setSize] = useState(0);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize(Math.min(layout.height, layout.width));
  return (
    <View onLayout={measure} style={MainStyles.fillCenter}>
      {source ? (
        <ObluneImage
          source={source}
          optimizedSize="sm"
          style={[styles.picture, { width: size, height: size, borderRadius: size / 2 }]}
        />
      ) : (
        <Skeleton width={size} height={size} radius="round" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 16, paddingHorizontal: 16, backgroundColor: Color.BLACK_90_SOLID },
  header: {
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  picture: { backgroundColor: Color.BLACK_10 },
  texts: { alignItems: 'center', gap: 8 },
  // The usual one would be a hole in a ground as dark as this.
  waitingBox: { backgroundColor: Color.WHITE_5 },
});
