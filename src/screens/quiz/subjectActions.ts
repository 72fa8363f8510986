import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { navigateToMusicQuizSubject } from '#/navigation/navigateTo';
import type { MusicQuizParamList } from '#/navigation/routes';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import type { GradientQuizSubject } from '#/transformers/quiz/types';
import { subjectProperties } from './quizAnalytics';

interface Quiz {
  quizSubjectId: number;
  subject?: GradientQuizSubject;
  navigation: Pick<NativeStackNavigationProp<MusicQuizParamList>, 'navigate'>;
}

export const subjectActions = ({ quizSubjectId, subject, navigation }: Quiz) => ({
  share() {
    Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_SHARE_CLICKED, subjectProperties(quizSubjectId, subject));
    navigation.navigate('MusicQuizShare', { quizSubjectId });
  },
  play(action: 'navigate' | 'replace', isAgain = true) {
    const about = subjectProperties(quizSubjectId, subject);
    if (isAgain) Analytics.trackEvent(AnalyticsEvent.MUSIC_QUIZ_PLAY_AGAIN_CLICKED, about);
    const { name, picture, colour } = subject ?? {};
    navigateToMusicQuizSubject({ quizSubjectId, name, picture, colour }, action);
  },
});
