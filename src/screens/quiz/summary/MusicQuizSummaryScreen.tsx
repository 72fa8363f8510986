import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import type { QuizScreenProps } from '../quizRoutes';
import { useSoundOnce } from '../usePlaySoundFromLocalAsset';
import { useStatusBarInk } from '../useStatusBarInk';
import { SummaryLoading, SummaryResult } from './SummaryResult';
import { useSummaryScreen } from './useSummaryScreen';
import { WorldCupMedalModal } from './WorldCupMedalModal';

export function MusicQuizSummaryScreen(props: QuizScreenProps<'Summary'>) {
  const { params } = props.route;
  const { quiz, subject, score, timeSpentMilliseconds } = params;
  const { verticalInset } = useVerticalInsets();
  const { isStoringQuizResult, worldCupMedal, onShareNow, onCloseWorldCupMedal, ...result } =
    useSummaryScreen(props);

  useStatusBarInk(subject.isDarkMode);
  const { navigation } = props;
  useEffect(
    () => navigation.setOptions({ gestureEnabled: !isStoringQuizResult }),
    [navigation, isStoringQuizResult],
  );
  // A new record sounds on the share screen.
  useSoundOnce(
    require('#/assets/audios/music-quiz/game_end.mp3'),
    !isStoringQuizResult && result.kind !== 'newRecord',
  );

  return (
    <LinearGradient
      colors={subject.colours}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[styles.screen, verticalInset]}
    >
      {isStoringQuizResult ? (
        <SummaryLoading params={params} />
      ) : (
        <SummaryResult params={params} {...result} />
      )}
      {worldCupMedal && (
        <WorldCupMedalModal
          medal={worldCupMedal}
          subjectName={subject.name}
          score={score}
          questionCount={quiz.questions.length}
          timeSpentMilliseconds={timeSpentMilliseconds}
          onShareNow={onShareNow}
          onClose={onCloseWorldCupMedal}
        />
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, paddingHorizontal: 16, overflow: 'hidden' } });
