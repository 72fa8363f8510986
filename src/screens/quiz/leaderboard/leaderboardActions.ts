import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { navigateToMusicQuizSubject } from '#/navigation/navigateTo';
import type { MusicQuizParamList } from '#/navigation/routes';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import type { GradientQuizSubject } from '#/transformers/quiz/types';
import { subjectProperties } from '../quizAnalytics';

interface Board {
  quizSubjectId: number;
  subject?: GradientQuizSubject;
  navigation: Pick<NativeStackNavigationProp<MusicQuizParamList>, 'navigate'>;
}

/** What both boards offer. */
export const leaderboardActions = ({ quizSubjectId, subject, navigation }: Board) => ({
  share() {
    Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_SHARE_CLICKED, subjectProperties(quizSubjectId, subject));
    navigation.navigate('MusicQuizShare', { quizSubjectId });
  },
  reportPlayAgain: () =>
    Analytics.trackEvent(
      AnalyticsEvent.MUSIC_QUIZ_PLAY_AGAIN_CLICKED,
      subjectProperties(quizSubjectId, subject),
    ),
  openStartPage(action: 'navigate' | 'replace') {
    const { name, picture, colour } = subject ?? {};
    navigateToMusicQuizSubject({ quizSubjectId, name, picture, colour }, action);
  },
});
