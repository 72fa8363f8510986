import { useLocalization } from '#/hooks/localization/useLocalization';
import { toShareDestination } from '#/hooks/sharing/iosActivityMap';
import { useGenerateAndShareLink } from '#/hooks/sharing/useGenerateAndShareLink';
import type { ShareContent } from '#/navigation/routes';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import type { QuizResult } from '#/transformers/quiz/types';
import { useGetQuizSubject } from '../data/useGetQuizSubject';
import { useWorldCupShareContent } from '../world-cup/useWorldCupShareContent';
import { useMusicQuizShareImageState } from './useMusicQuizShareImageState';
import { useStickerSharing } from './useStickerSharing';

interface Input {
  quizSubjectId: number;
  globalBestResult: QuizResult | null;
}

export function useQuizShareScreen({ quizSubjectId, globalBestResult }: Input) {
  const { t } = useLocalization();
  const subject = useGetQuizSubject({ quizSubjectId });
  const { quizSubjectKey, name: artistName = '', picture } = subject.data ?? {};
  const worldCupContent = useWorldCupShareContent({
    quizSubjectKey,
    subjectName: artistName,
    bestResult: globalBestResult,
  });
  const { musicQuizShareImage } = useMusicQuizShareImageState();
  const preview = worldCupContent ? musicQuizShareImage.worldCup : musicQuizShareImage.default;

  const content: ShareContent = {
    contentVariant: 'quizSubject',
    sourceScreen: 'musicQuiz',
    deeplinkGenerationData: { quizSubjectId },
    deeplinkShareData: {
      shareTitle: worldCupContent?.shareLinkTitle ?? t('musicQuiz.share.shareLink.title', { artistName }),
      shareDescription: worldCupContent?.shareLinkDescription ?? t('musicQuiz.share.shareLink.description'),
      shareImage: preview || (typeof picture === 'string' ? picture : ''),
    },
  };
  const { shareLinkUsingNativeSheet, shareOnInstagramStory, shareOnInstagram } =
    useGenerateAndShareLink(content);

  const shareLinkUsingNativeSheetAndTrackEvent = () =>
    void shareLinkUsingNativeSheet(({ didShare, destination }) =>
      Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_NATIVE_SHARE_PRESSED, {
        didShare,
        share_channel: toShareDestination(destination),
        quiz_subject_key: quizSubjectKey,
      }),
    )
      // The person has already been told.
      .catch(() => {});

  return {
    subject,
    worldCupContent,
    shareLinkUsingNativeSheetAndTrackEvent,
    shareOnInstagram,
    ...useStickerSharing({ shareOnInstagramStory }),
  };
}
