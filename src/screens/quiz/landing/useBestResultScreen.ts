import { CommonActions, useFocusEffect } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useCallback, useEffect, useState } from 'react';

import { InviteFriendsGateContext, useGenerateMusicQuizMutation } from '#/api/oblune/graphql/generated';
import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { OBLUNE_IMAGE_WIDTH_MULTIPLIER, optimizeImageUrl } from '#/components/images/optimizeImageUrl';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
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
const TOAST_MS = 3000;

/** The answers' pictures are requested before the previews. */
function prefetchPictures({ questions }: GeneratedQuiz) {
  const w = OPTION_PICTURE_SIZE * OBLUNE_IMAGE_WIDTH_MULTIPLIER;
  const pictures = questions.flatMap(({ options }) => options.flatMap(({ picture }) => picture ?? []));
  void Image.prefetch(
    [...new Set(pictures)].map((uri) => optimizeImageUrl({ uri, w })),
    'disk',
  );
}

export function useBestResultScreen({ route, navigation }: QuizScreenProps<'QuizSubject'>) {
  const { quizSubjectId } = route.params;
  const { data: quizSubject, refetch: refetchSubject } = useGetQuizSubject(route.params);
  const { refetchBestResult, readGlobalBestResult, ...best } = useGetBestQuizSubjectResults({
    quizSubjectId,
  });
  const leaderboard = useGetQuizSubjectGlobalLeaderboard({ quizSubjectId });
  const { isLocked, nextLifeAt, requiredInvites, refresh, refreshLives } = useQuizLivesLock();
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const showError = useQuizzesErrorToast();
  const { mutateAsync: generateQuiz, isPending: isGeneratingQuiz } = useGenerateMusicQuizMutation({
    retry: GENERATION_RETRIES,
    retryDelay: RETRY_AFTER_MS,
  });
  const [isDownloading, setIsDownloading] = useState(false);
  const hasLeft = useHasLeft();
  const { isBusy: isStartingQuiz, run } = useBusy();

  useEffect(() => {
    AudioPlayerService.pause().catch((error) =>
      LoggerService.error('[Quiz] The player could not be paused', { error }),
    );
  }, []);

  useFocusEffect(useCallback(() => void refetchBestResult(), [refetchBestResult]));
  const { name, quizSubjectKey } = quizSubject ?? {};
  useFocusEffect(
    useCallback(() => {
      Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_LANDING_SCREEN_VISITED, {
        quiz_subject_id: quizSubjectId,
        artist_name: name ?? '',
        quiz_subject_key: quizSubjectKey,
      });
    }, [quizSubjectId, name, quizSubjectKey]),
  );

  const generate = async () => {
    markQuizPlaybackTiming('quiz.generate_started');
    const { generateQuiz: answer } = await generateQuiz({ input: { quizSubjectId: Number(quizSubjectId) } });
    if (!answer.success || !answer.quiz) {
      const { message, errorCode } = answer;
      throw new ObluneHttpError({
        message: message ?? '',
        extensions: { obluneError: 'QuizzesError', obluneCode: errorCode ?? '' },
      });
    }
    markQuizPlaybackTiming('quiz.generate_completed');
    const quiz = transformQuiz(answer.quiz);
    prefetchPictures(quiz);
    return quiz;
  };

  const startGame = async (subject: GradientQuizSubject) => {
    const letGo = holdPreviews();
    try {
      const quiz = await generate();
      const { quizId } = quiz;
      Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_STARTED, {
        quiz_id: quizId,
        ...subjectProperties(quizSubjectId, subject),
      });
      LoggerService.info('[Quiz] Received to play', { quizSubjectId, quizId });
      if (!hasLeft()) setIsDownloading(true);
      const [questions, globalBestResult] = await Promise.all([
        downloadQuizPreviewTracks({ questions: quiz.questions, quizId, quizSubjectId }),
        readGlobalBestResult(),
      ]);
      if (hasLeft()) return;
      const params = { quiz: { ...quiz, questions }, subject, globalBestResult };
      navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'Game', params }] }));
    } catch (error) {
      if (!hasLeft()) showError(error, subject);
    } finally {
      letGo();
      if (!hasLeft()) setIsDownloading(false);
    }
  };

  const giveLivesBack = () => {
    refreshLives();
    void refresh();
  };

  const startQuiz = () => {
    LoggerService.debug('Quiz lives', { isLocked, nextLifeAt });
    // Nothing announces when the lives come back, so the lock may be out of date.
    if (isLocked && nextLifeAt && nextLifeAt > new Date()) {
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
    } else if (quizSubject) {
      void run(() => startGame(quizSubject));
    } else {
      void refetchSubject();
      showToast({ title: t('common.errors.tryAgain') }, TOAST_MS);
    }
  };

  return {
    startQuiz,
    isStartingQuiz,
    isGeneratingQuiz,
    loadingLabelKey: useQuizDownloadLoadingLabel(isDownloading),
    quizSubject,
    globalBestResult: best.globalBestResult,
    isBestResultLoading: best.isBestResultLoading,
    hasBestResultFailed: best.hasBestResultFailed,
    leaderboardLeaderEntry: leaderboard.data?.entries[0],
    isLeaderboardLoading: leaderboard.isLoading,
    hasLeaderboardFailed: leaderboard.hasFailed,
    isWorldCupActive: useIsWorldCupQuizActive(quizSubject?.quizSubjectKey),
  };
}
