import { useNavigation } from '@react-navigation/native';

import { GetQuizSubjectByKeyDocument, useGetQuizSubjectByKeyQuery } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { navigateToMusicQuizSubject } from '#/navigation/navigateTo';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { WORLD_CUP_QUIZ_KEY } from './worldCupRules';

const variables = { quizSubjectKey: WORLD_CUP_QUIZ_KEY };
const TOAST_MS = 3000;

async function fetchSubject() {
  const { getQuizSubject } = await queryClient.fetchQuery({
    queryKey: useGetQuizSubjectByKeyQuery.getKey(variables),
    queryFn: obluneFetch(GetQuizSubjectByKeyDocument, variables),
    retry: 1,
    // Offline, the request would wait, and open something long after the tap.
    networkMode: 'always',
  });
  if (!getQuizSubject) throw new Error('The event has no quiz');
  return getQuizSubject;
}

export function useEnterWorldCupQuiz() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const screen = useNavigation();
  const { isBusy: isLoading, run } = useBusy();

  /** `onFound` runs right before the start page opens. */
  const enter = async (entryPoint: 'banner' | 'intro-sheet', onFound?: () => void) => {
    Analytics.trackEvent(AnalyticsEvent.WORLD_CUP_QUIZ_ENTRY_CLICKED, { entry_point: entryPoint });
    try {
      const { id, name, picture, colour, quizSubjectKey } = await fetchSubject();
      // Somebody who has gone elsewhere in the meantime stays there.
      if (!screen.isFocused()) return;
      const subject = {
        quizSubjectId: id,
        name,
        picture,
        colour,
        quizSubjectKey: quizSubjectKey ?? undefined,
      };
      onFound?.();
      navigateToMusicQuizSubject(subject, 'push');
    } catch (error) {
      LoggerService.warn('[useEnterWorldCupQuiz] Failed to resolve World Cup quiz subject', { error });
      if (screen.isFocused()) showToast({ title: t('common.errors.tryAgain') }, TOAST_MS);
    }
  };
  return { enterWorldCupQuiz: (...how: Parameters<typeof enter>) => run(() => enter(...how)), isLoading };
}
