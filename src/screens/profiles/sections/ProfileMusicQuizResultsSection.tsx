import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { openInTab } from '#/navigation/openInTab';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { Color } from '#/theme/Color';
import type { ProfileBestQuizResult } from '#/transformers/quiz/types';
import { openQuizSubject } from '../openQuizSubject';
import { MusicQuizResultsItem, MusicQuizResultsItemSkeleton } from './MusicQuizResultsItem';

interface Props {
  /** Missing while the profile loads. */
  quizResults?: ProfileBestQuizResult[];
}

/** How well somebody knows their artists. */
export function ProfileMusicQuizResultsSection({ quizResults }: Props) {
  const { t } = useLocalization();
  const { profileId, handle } = useRouteProfileParams();
  if (quizResults?.length === 0) return null;

  const showAll = () => {
    Analytics.trackEvent(AnalyticsEvent.PROFILE_MUSIC_QUIZ_RESULTS_SHOW_ALL_CLICKED);
    openInTab('ProfileMusicQuizResults', { profileId, handle });
  };
  const color = quizResults ? Color.WHITE_95_SOLID : Color.WHITE_50;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.title}>
          <Icon name="quiz" size={20} color={color} />
          <OBText role="heading" variant="20BoldParagraph" color={color}>
            {t('profile.sections.musicQuizResults.title')}
          </OBText>
        </View>
        <PressableOpacity hitSlop={14} onPress={showAll}>
          <OBText variant="14BoldParagraph" color={Color.WHITE_50}>
            {t('components.sectionTitle.button.showAll')}
          </OBText>
        </PressableOpacity>
      </View>
      {quizResults
        ? quizResults.map((result) => (
            <PressableOpacity
              key={result.quizResult.quizSubjectResultId}
              onPress={() => openQuizSubject(result.quizSubject)}
            >
              <MusicQuizResultsItem isDarkMode bestQuizResult={result} />
            </PressableOpacity>
          ))
        : [0, 1, 2].map((place) => <MusicQuizResultsItemSkeleton key={place} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginBottom: 4,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
