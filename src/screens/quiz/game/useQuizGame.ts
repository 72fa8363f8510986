import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useTimeout } from '#/hooks/animation/useTimeout';
import { usePreviewPlayback } from '#/hooks/player/usePreviewPlayback';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import type { GeneratedQuiz, GradientQuizSubject } from '#/transformers/quiz/types';
import { subjectProperties } from '../quizAnalytics';
import { markQuizPlaybackTiming } from '../quizLog';
import { useHasLeft } from '../useHasLeft';
import { usePlaySoundFromLocalAsset } from '../usePlaySoundFromLocalAsset';
import { useQuizLives } from '../useQuizLives';
import type { ElapsedTimerHandle } from './ElapsedTimer';

const PAUSE_MS = 500;
/** How long an answer waits for its sound. */
const SOUND_PATIENCE_MS = 500;

/** Lets the answer's colour reach the screen before the sounds occupy the script. */
const nextFrame = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve, 0)));

interface Game {
  quiz: GeneratedQuiz;
  subject: GradientQuizSubject;
  onComplete(result: { score: number; timeSpentMilliseconds: number }): void;
}

export function useQuizGame({ quiz, subject, onComplete }: Game) {
  const { quizId, questions } = quiz;
  const about = { quiz_id: quizId, ...subjectProperties(subject.quizSubjectId, subject) };
  const { recordAttempt } = useQuizLives();
  const [index, setIndex] = useState(0);
  const [lastDrawn, setLastDrawn] = useState(0);
  const [chosenId, setChosenId] = useState<number | null>(null);
  const score = useRef(0);
  const isAnswered = useRef(false);
  const hasLeft = useHasLeft();
  const isInFront = useIsFocused();
  const timer = useRef<ElapsedTimerHandle>(null);
  const startPause = useTimeout();
  const { activeTrackUrl, playTrack, stopTrack } = usePreviewPlayback();
  const playCorrect = usePlaySoundFromLocalAsset(
    require('#/assets/audios/music-quiz/correct_answer.mp3'),
    SOUND_PATIENCE_MS,
  );
  const playWrong = usePlaySoundFromLocalAsset(
    require('#/assets/audios/music-quiz/wrong_answer.mp3'),
    SOUND_PATIENCE_MS,
  );
  const question = questions[index]!;

  const show = useEffectEvent(async () => {
    markQuizPlaybackTiming('quiz.first_question_shown');
    await playTrack({ previewUrl: question.trackPreviewUrl, loop: true });
    markQuizPlaybackTiming('quiz.first_playback_ready');
    // Also after a preview that failed; by now the game may have been left.
    timer.current?.start();
  });
  // A shortcut's screen may lie over the game for a while, in which it is silent.
  useEffect(() => {
    if (isInFront && !isAnswered.current) void show();
  }, [index, isInFront]);

  useEffect(
    () => () => {
      LoggerService.info('[Quiz] GameQuizLayout timeout cleanup');
      LoggerService.info('[Quiz] GameQuizLayout timer cleanup');
    },
    [],
  );

  const complete = (timeSpentMilliseconds: number) => {
    const result = { score: score.current, timeSpentMilliseconds };
    Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_COMPLETED, {
      ...about,
      score: result.score,
      time_spent: timeSpentMilliseconds,
    });
    recordAttempt();
    LoggerService.info('[Quiz] Completed', { ...result, quizId });
    onComplete(result);
  };

  const advance = (dueAt: number) => {
    // Nothing may start to play any more.
    if (hasLeft()) return;
    if (!timer.current) {
      LoggerService.warn('[Quiz] Move between questions without time started', { quizId });
      return;
    }
    // The pause counts with its intended length, not the longer one of a busy phone or an app in the
    // background.
    if (index + 1 === questions.length) return complete(timer.current.stop(dueAt));
    LoggerService.info('[Quiz] Moved to next question', {
      quizId,
      current: index,
      next: index + 1,
      timeSpentMilliseconds: timer.current.now(),
    });
    isAnswered.current = false;
    setChosenId(null);
    setIndex(index + 1);
  };

  const report = (optionId: number, isCorrect: boolean) => {
    const result = isCorrect ? 'correct' : 'incorrect';
    Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_QUESTION_ANSWERED, { ...about, result });
    LoggerService.info('[Quiz] Option selected for question', {
      quizSubjectOptionId: optionId,
      correctOptionId: question.correctOptionId,
      answeredCorrectly: isCorrect,
      quizSubjectId: subject.quizSubjectId,
      quizId,
    });
  };

  const settle = async (optionId: number, isCorrect: boolean) => {
    await nextFrame();
    await stopTrack();
    await (isCorrect ? playCorrect() : playWrong());
    report(optionId, isCorrect);
    // The person has left in the meantime.
    if (!timer.current) return;
    const dueAt = performance.now() + PAUSE_MS;
    startPause(() => advance(dueAt), PAUSE_MS);
    // Nothing moves now, so that preparing the next question causes no visible delay.
    setLastDrawn(index + 1);
    AudioPlayerService.preparePreview(questions[index + 1]?.trackPreviewUrl ?? null, true);
  };

  const onSelect = (optionId: number) => {
    // Two fingers may tap before the buttons are disabled.
    if (isAnswered.current) return;
    isAnswered.current = true;
    markQuizPlaybackTiming('quiz.first_answer_tapped');
    const isCorrect = optionId === question.correctOptionId;
    if (isCorrect) score.current += 1;
    setChosenId(optionId);
    void settle(optionId, isCorrect);
  };

  return {
    index,
    isNextDrawn: lastDrawn > index,
    chosenId,
    onSelect,
    timer,
    isSounding: activeTrackUrl === question.trackPreviewUrl,
  };
}
