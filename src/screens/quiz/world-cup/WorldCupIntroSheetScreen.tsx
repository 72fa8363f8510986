import { StyleSheet, View } from 'react-native';

import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { useFrame } from '#/platform/frame';
import { BlurToastProvider } from '#/providers/toast/BlurToastProvider';
import { Color } from '#/theme/Color';
import { Marquee } from '../tab/Marquee';
import { useEnterWorldCupQuiz } from './useEnterWorldCupQuiz';
import { WORLD_CUP_COMPETITOR_FLAGS, WORLD_CUP_JERSEY_ASSET } from './worldCupContent';
import { WorldCupEndingChip } from './WorldCupEndingChip';
import { WorldCupSeePrizesChip } from './WorldCupSeePrizesChip';

const MARGIN = 16;
const FLAG_WIDTH = 40;

const Flag = (flag: string) => (
  <OBText variant="32BoldParagraph" align="center">
    {flag}
  </OBText>
);

/** One of the app's own toasts would be hidden beneath the sheet. */
export const WorldCupIntroSheetScreen = (props: ScreenProps<'WorldCupIntroSheet'>) => (
  <BlurToastProvider>
    <IntroSheet {...props} />
  </BlurToastProvider>
);

function IntroSheet({ navigation }: ScreenProps<'WorldCupIntroSheet'>) {
  const { t } = useLocalization();
  const { width, height } = useFrame();
  const jerseySize = Math.min(250, 0.3 * height);
  const { bottom } = useVerticalInsets();
  const { enterWorldCupQuiz, isLoading } = useEnterWorldCupQuiz();

  // The sheet stays until the quiz is found, so that a failure is reported where the person tapped.
  const playNow = () => enterWorldCupQuiz('intro-sheet', () => navigation.goBack());

  return (
    <View style={[styles.sheet, { paddingBottom: bottom + 12 }]}>
      <OBText variant="32BoldParagraph">{'\u26BD\uFE0F 🏆'}</OBText>
      <View style={styles.flags}>
        <Marquee
          data={WORLD_CUP_COMPETITOR_FLAGS}
          renderItem={Flag}
          itemWidth={FLAG_WIDTH}
          containerWidth={width - 2 * MARGIN}
        />
      </View>
      <OBText role="heading" variant="24ExtendedUltra" align="center">
        {t('musicQuiz.worldCup.introSheet.title')}
      </OBText>
      <OBText color={Color.WHITE_80} align="center">
        {t('musicQuiz.worldCup.introSheet.subtitle')}
      </OBText>
      <WorldCupEndingChip />
      <View style={styles.prize}>
        <ObluneImage
          source={WORLD_CUP_JERSEY_ASSET}
          contentFit="contain"
          style={[styles.jersey, { width: jerseySize, height: jerseySize }]}
        />
        <WorldCupSeePrizesChip style={styles.chip} />
      </View>
      <ObluneActionButton
        testID="world-cup-intro-sheet-play-now"
        haptic="selection"
        label={t('musicQuiz.worldCup.introSheet.playNow')}
        isLoading={isLoading}
        onPress={() => void playNow()}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 12, paddingTop: 28, paddingHorizontal: MARGIN },
  flags: { alignSelf: 'stretch', height: 44 },
  prize: { alignItems: 'center', paddingBottom: 12 },
  jersey: { backgroundColor: Color.TRANSPARENT },
  chip: { position: 'absolute', bottom: 0, zIndex: 1 },
  button: { alignSelf: 'stretch' },
});
