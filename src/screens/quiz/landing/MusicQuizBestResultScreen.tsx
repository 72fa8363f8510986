import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { ObluneImage } from '#/components/images/ObluneImage';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import { UNKNOWN_SUBJECT_COLOUR } from '#/transformers/quiz/transformQuiz';
import { inkOn } from '../inkOn';
import type { QuizScreenProps } from '../quizRoutes';
import { WorldCupEndingChip } from '../world-cup/WorldCupEndingChip';
import { WorldCupSeePrizesChip } from '../world-cup/WorldCupSeePrizesChip';
import { BestResultRankingBox } from './BestResultRankingBox';
import { StartQuizButton } from './StartQuizButton';
import { useBestResultScreen } from './useBestResultScreen';

const BEFORE_SUBJECT = [UNKNOWN_SUBJECT_COLOUR, Color.BLACK_05_SOLID] as const;

/** The start page of a subject: who leads, the person's own rank, and the way into a game. */
export function MusicQuizBestResultScreen(props: QuizScreenProps<'QuizSubject'>) {
  const { t } = useLocalization();
  const goBack = useGoBack();
  const { verticalInset } = useVerticalInsets();
  const screen = useBestResultScreen(props);
  const { quizSubject, isWorldCupActive } = screen;
  const isDarkMode = quizSubject?.isDarkMode ?? false;
  const textColor = inkOn(isDarkMode);

  const openLeaderboard = () =>
    props.navigation.navigate('GlobalLeaderboard', {
      quizSubjectId: props.route.params.quizSubjectId,
      backBehavior: 'goBack',
    });

  return (
    <LinearGradient
      colors={quizSubject?.colours ?? BEFORE_SUBJECT}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[styles.screen, verticalInset]}
    >
      <View style={styles.header}>
        <IconButton
          icon="backArrowLeft"
          size={19}
          color={textColor}
          hitSlop={20}
          accessibilityLabel={t('common.back')}
          onPress={goBack}
        />
        {isWorldCupActive && <WorldCupSeePrizesChip />}
      </View>
      <SubjectPicture source={quizSubject?.picture} />
      <View style={styles.texts}>
        {quizSubject?.name ? (
          <OBText
            role="heading"
            variant="32ExtendedUltra"
            color={textColor}
            align="center"
            numberOfLines={1}
            adjustsFontSizeToFit
          >
            {quizSubject.name}
          </OBText>
        ) : (
          <Skeleton width={200} height={38} />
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
      <BestResultRankingBox {...screen} onPressLeader={openLeaderboard} />
      <StartQuizButton
        isDarkMode={isDarkMode}
        isLoading={screen.isGeneratingQuiz}
        loadingLabelKey={screen.loadingLabelKey}
        disabled={screen.isStartingQuiz || screen.isBestResultLoading}
        onPress={screen.startQuiz}
      />
    </LinearGradient>
  );
}

const PICTURE_RATIO = 361 / 390;

/** As large as the room allows, and always of the same shape. */
function SubjectPicture({ source }: { source?: string | number }) {
  const [height, setHeight] = useState(0);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setHeight(Math.min(layout.height, layout.width / PICTURE_RATIO));
  return (
    <View onLayout={measure} style={styles.pictureRoom}>
      <ObluneImage
        source={source}
        optimizedSize="sm"
        style={[styles.picture, { height, width: height * PICTURE_RATIO }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: SPACING_VERTICAL[16], paddingHorizontal: SPACING_HORIZONTAL[16] },
  header: {
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  pictureRoom: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { borderRadius: 200, backgroundColor: Color.BLACK_10 },
  texts: { alignItems: 'center', gap: SPACING_VERTICAL[8] },
});
