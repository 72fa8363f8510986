import { useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFootPadding } from '#/components/auth-form/formLayout';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useHasScreenTransitionEnded } from '#/hooks/layout/useHasScreenTransitionEnded';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useReadState } from '#/hooks/query/useReadState';
import { navigateToMusicQuizSubject } from '#/navigation/navigateTo';
import { MainStyles } from '#/theme/layout';
import { useGetBestQuizSubjectResults } from '../data/useGetBestQuizSubjectResults';
import type { QuizScreenProps } from '../quizRoutes';
import { useSoundOnce } from '../usePlaySoundFromLocalAsset';
import {
  AnimatedNewPersonalRecordBadge,
  SHARE_SCREEN_HORIZONTAL_PADDING,
} from './AnimatedNewPersonalRecordBadge';
import { GeneralShareButton } from './ShareButtons';
import { ShareCard } from './ShareCard';
import { useQuizShareScreen } from './useQuizShareScreen';

export function MusicQuizShareScreen({ route }: QuizScreenProps<'MusicQuizShare'>) {
  const { quizSubjectId, isNewRecord = false } = route.params;
  const { t } = useLocalization();
  const paddingBottom = useFootPadding();
  const { globalBestResult, bestResultState, refetchBestResult } = useGetBestQuizSubjectResults({
    quizSubjectId,
  });
  const { subject, worldCupContent, shareLinkUsingNativeSheetAndTrackEvent } = useQuizShareScreen({
    quizSubjectId,
    globalBestResult,
  });
  const artist = subject.data;
  const states = [useReadState(subject), bestResultState];
  const isReady = Boolean(artist && globalBestResult);
  const { hasScreenTransitionEnded } = useHasScreenTransitionEnded();
  useSoundOnce(
    require('#/assets/audios/music-quiz/game_end_new_record.mp3'),
    isNewRecord && hasScreenTransitionEnded,
  );

  if (states.includes('failed')) {
    return <ErrorPlaceholder onRetry={() => Promise.all([subject.refetch(), refetchBestResult()])} />;
  }
  if (states.includes('empty')) {
    return (
      <Placeholder
        glyph="quiz"
        title={t('musicQuiz.bestResult.statistics.noRecordYet')}
        action={{
          label: t('musicQuiz.leaderboard.startNowButtonLabel'),
          onPress: () => navigateToMusicQuizSubject({ quizSubjectId }, 'replace'),
        }}
      />
    );
  }
  return (
    <View style={[MainStyles.screen, { paddingBottom }]}>
      <Fitted>
        <ShareCard
          artistName={artist?.name ?? ''}
          artistColor={artist?.colour}
          artistImage={artist?.picture}
          worldCupContent={worldCupContent}
          bestResultData={artist ? globalBestResult : null}
          stamp={<AnimatedNewPersonalRecordBadge />}
        />
      </Fitted>
      <View style={styles.footer}>
        <GeneralShareButton
          quizSubjectKey={artist?.quizSubjectKey}
          isLoading={!isReady}
          onPress={shareLinkUsingNativeSheetAndTrackEvent}
        />
      </View>
    </View>
  );
}

/** Shows the whole card, however low the screen is: what stands at its foot is what is shared. */
function Fitted({ children }: PropsWithChildren) {
  const [room, setRoom] = useState(0);
  const [height, setHeight] = useState(0);
  const scale = height > room && room > 0 ? room / height : 1;
  return (
    <View style={styles.content}>
      <View
        style={MainStyles.fillVerticalCenter}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      >
        <View
          style={{ transform: [{ scale }] }}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, padding: SHARE_SCREEN_HORIZONTAL_PADDING },
  footer: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 12 },
});
