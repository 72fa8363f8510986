import { useEffect, useState } from 'react';

import { markBusy } from '#/core/busy';
import { LoggerService } from '#/core/logger/LoggerService';
import { holdAudio } from '#/platform/audio';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { holdPreviews } from '../landing/previews';
import type { QuizScreenProps } from '../quizRoutes';
import { GameCountdownLayout } from './GameCountdownLayout';
import { GameQuizLayout } from './GameQuizLayout';

type Props = QuizScreenProps<'Game'>;

export function MusicQuizGameScreen({ route, navigation }: Props) {
  const hasQuiz = !!route.params?.quiz;
  useEffect(() => {
    if (hasQuiz) return;
    LoggerService.warn('Game screen has no quiz param', { routeParams: route.params });
    navigation.goBack();
  }, [hasQuiz, route, navigation]);
  return hasQuiz ? <Game route={route} navigation={navigation} /> : null;
}

function Game({ route, navigation }: Props) {
  const { quiz, subject, globalBestResult } = route.params;
  const { questions } = quiz;
  const [phase, setPhase] = useState<'countdown' | 'game'>('countdown');

  useEffect(() => {
    AudioPlayerService.pause().catch((error) =>
      LoggerService.error('[Quiz] The player could not be paused', { error }),
    );
    // The countdown is long enough to load the first song.
    AudioPlayerService.preparePreview(questions[0]!.trackPreviewUrl, true);
    const letGo = [holdAudio(), holdPreviews(), markBusy('quiz')];
    return () => {
      AudioPlayerService.preparePreview(null);
      letGo.forEach((release) => release());
    };
  }, [questions]);

  if (phase === 'countdown') {
    return (
      <GameCountdownLayout
        name={quiz.subject.name}
        picture={quiz.subject.picture}
        colour={subject.colour}
        bestResult={globalBestResult}
        onStartGame={() => setPhase('game')}
      />
    );
  }
  return (
    <GameQuizLayout
      quiz={quiz}
      subject={subject}
      onComplete={(result) => navigation.replace('Summary', { ...route.params, ...result })}
    />
  );
}
