import { StyleSheet, View } from 'react-native';

import { PillButton } from '#/components/buttons/PillButton';
import { Grooves } from '#/components/effects/Grooves';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { usePreventGoBack } from '#/hooks/navigation/useHandleGoBack';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { MusicQuizParamList } from '#/navigation/routes';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { BestRecord } from '../game/BestRecord';
import { CountdownFloatLargeText } from '../CountdownFloatLargeText';
import { inkOn } from '../inkOn';
import { Animated3Dots } from './Animated3Dots';
import type { ResultKind } from './resultKind';

const TITLES = {
  newRecord: 'musicQuiz.summary.title.newRecord',
  closeToRecord: 'musicQuiz.summary.title.soClose',
  default: 'musicQuiz.summary.title.betterLuckNextTime',
  unknown: 'musicQuiz.summary.loading.title',
} as const;

type Params = MusicQuizParamList['Summary'];

function Subject({ params, title }: { params: Params; title: string }) {
  const { t } = useLocalization();
  const ink = inkOn(params.subject.isDarkMode);
  return (
    <View style={styles.subject}>
      <ObluneImage source={params.subject.picture} style={styles.picture} />
      <OBText variant="14BoldParagraph" color={ink} align="center">
        {t('musicQuiz.summary.name', { artistName: params.subject.name })}
      </OBText>
      <OBText role="heading" variant="32ExtendedUltra" color={ink} align="center">
        {title}
      </OBText>
    </View>
  );
}

/** Takes a few seconds at most, and leads on by itself. */
export function SummaryLoading({ params }: { params: Params }) {
  const { t } = useLocalization();
  const ink = inkOn(params.subject.isDarkMode);
  usePreventGoBack();
  return (
    <View style={styles.screen}>
      <View style={styles.corner} />
      <Subject params={params} title={t('musicQuiz.summary.loading.title')} />
      <View style={styles.middle}>
        <Grooves color={ink} />
      </View>
      <View style={styles.calculating}>
        <OBText variant="16BoldParagraph" color={ink}>
          {t('musicQuiz.summary.loading.description')}
        </OBText>
        <Animated3Dots color={ink} />
      </View>
    </View>
  );
}

interface ResultProps {
  params: Params;
  kind: ResultKind;
  trouble: 'unsent' | 'refused' | null;
  storeAgain(): void;
  navigateToLeaderboard(): void;
  navigateToBestResult(): void;
}

export function SummaryResult({ params, kind, trouble, storeAgain, ...actions }: ResultProps) {
  const { t } = useLocalization();
  const { globalBestResult, quiz, score, timeSpentMilliseconds, subject } = params;
  const ink = inkOn(subject.isDarkMode);
  return (
    <View style={styles.screen}>
      <View style={styles.corner}>
        {globalBestResult && <BestRecord bestResult={globalBestResult} darkMode={subject.isDarkMode} />}
      </View>
      <Subject params={params} title={t(TITLES[kind])} />
      <View style={styles.middle}>
        <Grooves color={ink} />
        <Appearing>
          <CountdownFloatLargeText timeSpentMilliseconds={timeSpentMilliseconds} color={ink} />
          <OBText variant="16BoldParagraph" color={ink} align="center">
            {t('musicQuiz.summary.time.seconds')}
          </OBText>
        </Appearing>
      </View>
      <View style={styles.foot}>
        {trouble && (
          <View role="alert" aria-live="assertive" style={styles.notStored}>
            <OBText variant="14BoldParagraph" style={styles.notStoredText}>
              {t(`musicQuiz.summary.notStored.${trouble}`)}
            </OBText>
            {trouble === 'unsent' && (
              <OBText variant="14BoldParagraph" color={Color.BLUE_LIGHT} onPress={storeAgain}>
                {t('common.tryAgain')}
              </OBText>
            )}
          </View>
        )}
        <OBText variant="16BoldParagraph" color={ink} align="center">
          {t('musicQuiz.summary.footer.resultLabel', { score, questionCount: quiz.questions.length })}
        </OBText>
        <View style={styles.buttons}>
          <PillButton
            label={t('musicQuiz.summary.footer.continueButton')}
            onPress={actions.navigateToLeaderboard}
            style={[
              styles.continue,
              { backgroundColor: subject.isDarkMode ? Color.WHITE_10 : Color.BLACK_10 },
            ]}
            textStyle={{ color: ink }}
          />
          <PillButton
            label={t('musicQuiz.summary.footer.playAgainButton')}
            onPress={actions.navigateToBestResult}
            style={[styles.playAgain, { backgroundColor: ink }]}
            textStyle={{ color: inkOn(!subject.isDarkMode) }}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 16 },
  corner: { height: 58, justifyContent: 'center' },
  // Above the grooves, which would run across the picture.
  subject: { alignItems: 'center', gap: 12, marginTop: isSmallDevice() ? 0 : 24, zIndex: 1 },
  picture: { width: 80, height: 80, borderRadius: 40 },
  // The time keeps its place in the middle of the screen, unless a low one has no room for it under the title.
  middle: {
    ...(isSmallDevice() ? { flex: 1 } : StyleSheet.absoluteFill),
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  foot: { gap: 16, marginTop: 'auto', paddingBottom: 12 },
  calculating: { flexDirection: 'row', justifyContent: 'center', marginTop: 'auto', paddingBottom: 64 },
  notStored: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_80,
  },
  notStoredText: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 8, paddingTop: 8 },
  // Shares the height as one third to two thirds, which padding would distort.
  continue: { flex: 1, paddingHorizontal: 0 },
  playAgain: { flex: 2, paddingHorizontal: 0 },
});
