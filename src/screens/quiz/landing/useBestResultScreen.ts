import { CommonActions, useFocusEffect } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useCallback, useEffect, useState } from 'react';

import { GenerateMusicQuizDocument, InviteFriendsGateContext } from '#/api/oblune/graphql/generated';
import { isRefusal, ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { OBLUNE_IMAGE_WIDTH_MULTIPLIER, optimizeImageUrl } from '#/core/optimizeImageUrl';
import { withRetry } from '#/core/withRetry';
import { useChange } from '#/hooks/query/useChange';
import { useBusy } from '#/hooks/state/useBusy';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { sendAgainNow } from '#/services/changes/waitToSendAgain';
import { transformQuiz } from '#/transformers/quiz/transformQuiz';
import type { GeneratedQuiz, GradientQuizSubject } from '#/transformers/quiz/types';
import { useGetBestQuizSubjectResults } from '../data/useGetBestQuizSubjectResults';
import { useGetQuizSubject } from '../data/useGetQuizSubject';
import { useGetQuizSubjectGlobalLeaderboard } from '../data/useQuizLeaderboard';
import { OPTION_PICTURE_SIZE } from '../game/QuizOption';
import { subjectProperties } from '../quizAnalytics';
import { markQuizPlaybackTiming } from '../quizLog';
import type { QuizScreenProps } from '../quizRoutes';
import { useHasLeft } from '../useHasLeft';
import { useQuizLivesLock } from '../useQuizLives';
import { useIsWorldCupQuizActive } from '../world-cup/useIsWorldCupQuizActive';
import { downloadQuizPreviewTracks, holdPreviews } from './previews';
import { useQuizDownloadLoadingLabel } from './useQuizDownloadLoadingLabel';
import { useQuizzesErrorToast } from './useQuizzesErrorToast';

const GENERATION_RETRIES = 5;
const RETRY_AFTER_MS = 1000;
/** From then on a failure is the last one. */
const GENERATION_PATIENCE_MS = 15_000;

/** The answers' pictures are requested before the previews. */
function prefetchPictures({ questions }: GeneratedQuiz) {
  const w = OPTION_PICTURE_SIZE * OBLUNE_IMAGE_WIDTH_MULTIPLIER;
  const pictures = questions.flatMap(({ options }) => options.flatMap(({ picture }) => picture ?? []));
  void Image.prefetch(
    [...new Set(pictures)].map((uri) => optimizeImageUrl({ uri, w })),
    'disk',
  );
}

async function generateQuiz(quizSubjectId: number, request: RequestOptions) {
  const end = Date.now() + GENERATION_PATIENCE_MS;
  const { generateQuiz: answer } = await withRetry(
    obluneFetch(GenerateMusicQuizDocument, { input: { quizSubjectId } }, request),
    {
      retries: GENERATION_RETRIES,
      initialDelay: RETRY_AFTER_MS,
      backoffFactor: 1,
      isWorthwhile: (error) => !isRefusal(error) && Date.now() < end,
    },
  );
  if (!answer.success || !answer.quiz) {
    const { message, errorCode } = answer;
    throw new ObluneHttpError({
      message: message ?? '',
      extensions: { obluneError: 'QuizzesError', obluneCode: errorCode ?? '' },
    });
  }
  return answer.quiz;
}

export function useBestResultScreen({ route, navigation }: QuizScreenProps<'QuizSubject'>) {
  const { quizSubjectId } = route.params;
  // A game is judged against the best one before it, which may still wait to be stored.
  useEffect(sendAgainNow, []);
  const subject = useGetQuizSubject(route.params);
  const { refetchBestResult, getGlobalBestResult, ...best } = useGetBestQuizSubjectResults({ quizSubjectId });
  const leaderboard = useGetQuizSubjectGlobalLeaderboard({ quizSubjectId });
  const { isLocked, nextLifeAt, requiredInvites, refresh, refreshLives } = useQuizLivesLock();
  const showError = useQuizzesErrorToast();
  const [generate, isGeneratingQuiz] = useChange(() => ({
    of: `quiz on ${quizSubjectId}`,
    input: { quizSubjectId },
    onlyByPress: true,
    send: (request: RequestOptions) => generateQuiz(Number(quizSubjectId), request),
    failure: null,
  }));
  const [isDownloading, setIsDownloading] = useState(false);
  const hasLeft = useHasLeft();
  const { isBusy: isStartingQuiz, run } = useBusy();

  useEffect(() => {
    AudioPlayerService.pause().catch((error) =>
      LoggerService.error('[Quiz] The player could not be paused', { error }),
    );
  }, []);

  useFocusEffect(useCallback(() => void refetchBestResult(), [refetchBestResult]));
  const { name, quizSubjectKey } = subject.data ?? {};
  useFocusEffect(
    useCallback(() => {
      const about = subjectProperties(quizSubjectId, { name, quizSubjectKey });
      Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_LANDING_SCREEN_VISITED, about);
    }, [quizSubjectId, name, quizSubjectKey]),
  );

  const makeQuiz = async () => {
    markQuizPlaybackTiming('quiz.generate_started');
    const quiz = transformQuiz(await generate());
    markQuizPlaybackTiming('quiz.generate_completed');
    prefetchPictures(quiz);
    return quiz;
  };

  const startGame = async (quizSubject: GradientQuizSubject) => {
    const letGo = holdPreviews();
    try {
      const quiz = await makeQuiz();
      const { quizId } = quiz;
      Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_STARTED, {
        quiz_id: quizId,
        ...subjectProperties(quizSubjectId, quizSubject),
      });
      LoggerService.info('[Quiz] Received to play', { quizSubjectId, quizId });
      if (!hasLeft()) setIsDownloading(true);
      const questions = await downloadQuizPreviewTracks({
        questions: quiz.questions,
        quizId,
        quizSubjectId,
      });
      // Whoever looks at something else by now isn't torn away from it.
      if (!navigation.isFocused()) return;
      const params = {
        quiz: { ...quiz, questions },
        subject: quizSubject,
        globalBestResult: getGlobalBestResult(),
      };
      navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'Game', params }] }));
    } catch (error) {
      if (!hasLeft()) showError(error, quizSubject);
    } finally {
      letGo();
      if (!hasLeft()) setIsDownloading(false);
    }
  };

  const giveLivesBack = () => {
    refreshLives();
    void refresh();
  };

  const startQuiz = (quizSubject: GradientQuizSubject) => {
    LoggerService.debug('Quiz lives', { isLocked, nextLifeAt });
    // Nothing announces when the lives come back, so the lock may be out of date.
    if (isLocked && nextLifeAt && nextLifeAt > new Date()) {
      // A wait that a wrong clock had moved away counts from now on.
      refreshLives();
      openOverTabs('InviteFriendsSheet', {
        context: InviteFriendsGateContext.MusicQuizLives,
        requiredInvites,
        header: {
          variant: 'musicQuizLives',
          nextLifeAt: nextLifeAt.getTime(),
          onCountdownExpired: giveLivesBack,
        },
        onDismiss: giveLivesBack,
        onSuccess: giveLivesBack,
      });
    } else {
      void run(() => startGame(quizSubject));
    }
  };

  return {
    startQuiz,
    isStartingQuiz,
    isGeneratingQuiz,
    loadingLabelKey: useQuizDownloadLoadingLabel(isDownloading),
    subject,
    globalBestResult: best.globalBestResult,
    bestResultState: best.bestResultState,
    leaderboardLeaderEntry: leaderboard.data?.entries[0],
    leaderboardState: leaderboard.state,
    isWorldCupActive: useIsWorldCupQuizActive(quizSubjectKey),
  };
}
