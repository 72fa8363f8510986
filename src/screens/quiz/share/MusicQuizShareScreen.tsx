import { ScrollView, StyleSheet, View } from 'react-native';

import { useHasScreenTransitionEnded } from '#/hooks/layout/useHasScreenTransitionEnded';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { Color } from '#/theme/Color';
import { useGetBestQuizSubjectResults } from '../data/useGetBestQuizSubjectResults';
import type { QuizScreenProps } from '../quizRoutes';
import { useSoundOnce } from '../useSoundOnce';
import {
  AnimatedNewPersonalRecordBadge,
  SHARE_SCREEN_HORIZONTAL_PADDING,
} from './AnimatedNewPersonalRecordBadge';
import { GeneralShareButton } from './ShareButtons';
import { ShareCard } from './ShareCard';
import { useQuizShareScreen } from './useQuizShareScreen';

export function MusicQuizShareScreen({ route }: QuizScreenProps<'MusicQuizShare'>) {
  const { quizSubjectId, isNewRecord } = route.params;
  const { bottom } = useVerticalInsets();
  const { globalBestResult } = useGetBestQuizSubjectResults({ quizSubjectId });
  const { artist, worldCupContent, shareLinkUsingNativeSheetAndTrackEvent } = useQuizShareScreen({
    quizSubjectId,
    globalBestResult,
  });
  const { hasScreenTransitionEnded } = useHasScreenTransitionEnded();
  useSoundOnce(
    require('#/assets/audios/music-quiz/game_end_new_record.mp3'),
    isNewRecord === true && hasScreenTransitionEnded,
  );

  if (!artist) return <View style={styles.screen} />;
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ShareCard
          artistName={artist.name}
          artistColor={artist.colour}
          artistImage={artist.picture}
          worldCupContent={worldCupContent}
          bestResultData={globalBestResult}
        />
        <AnimatedNewPersonalRecordBadge />
      </ScrollView>
      <View style={styles.footer}>
        <GeneralShareButton
          quizSubjectKey={artist.quizSubjectKey}
          onPress={shareLinkUsingNativeSheetAndTrackEvent}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  content: { flexGrow: 1, justifyContent: 'center', padding: SHARE_SCREEN_HORIZONTAL_PADDING },
  footer: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 12 },
});
