import { isObluneHttpError, ObluneClientErrorType } from '#/api/oblune/oblune-client/errors';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import type { GradientQuizSubject } from '#/transformers/quiz/types';
import { QuizDownloadIncompleteError } from './previews';

const IMPOSSIBLE: unknown[] = [
  ObluneClientErrorType.Quizzes_TemporaryUnavailable,
  ObluneClientErrorType.Quizzes_InsufficientOptions,
];

export function useQuizzesErrorToast() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  return (error: unknown, quizSubject: GradientQuizSubject) => {
    if (error instanceof QuizDownloadIncompleteError) {
      showToast({ title: t('musicQuiz.error.couldNotDownloadTracks') }, 5000);
    } else if (isObluneHttpError(error) && IMPOSSIBLE.includes(error.type)) {
      showToast({ title: t('musicQuiz.error.canNotGenerateQuiz') }, 2000);
    } else {
      LoggerService.warn('[useQuizzesErrorToast] Unhandled error for quiz subject', { error, quizSubject });
      showToast({ title: t('common.errors.tryAgain') }, 3000);
    }
  };
}
