import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { withFeatureFlag } from '#/hooks/remote-config/withFeatureFlag';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import { WORLD_CUP_GREEN } from '#/theme/worldCup';
import { Marquee } from '../tab/Marquee';
import { MUSIC_QUIZ_SCREEN_HORIZONTAL_PADDING } from '../tab/tabLayout';
import { useEnterWorldCupQuiz } from './useEnterWorldCupQuiz';
import { WORLD_CUP_COMPETITOR_FLAGS } from './worldCupContent';

const EMOJI = ['\u26BD\uFE0F', '\u{1F3C6}', ...WORLD_CUP_COMPETITOR_FLAGS];
const PADDING = 12;

const Emoji = (emoji: string) => (
  <OBText variant="24RegularParagraph" align="center">
    {emoji}
  </OBText>
);

const LoadingOverlay = () => (
  <View style={styles.overlay}>
    <ObluneActivityIndicator />
  </View>
);

function Banner() {
  const { t } = useLocalization();
  const { width } = useFrame();
  const { enterWorldCupQuiz, isLoading } = useEnterWorldCupQuiz();
  return (
    <PressableOpacity
      accessibilityLabel={t('musicQuiz.worldCup.banner.title')}
      disabled={isLoading}
      onPress={() => void enterWorldCupQuiz('banner')}
      style={styles.banner}
    >
      <View style={styles.row}>
        <Marquee
          data={EMOJI}
          renderItem={Emoji}
          itemWidth={32}
          containerWidth={width - 2 * (MUSIC_QUIZ_SCREEN_HORIZONTAL_PADDING + PADDING)}
        />
      </View>
      <View>
        <OBText variant="16ExtendedUltra" align="center">
          {t('musicQuiz.worldCup.banner.title')}
        </OBText>
        <OBText variant="13RegularTitle" color={Color.WHITE_70} align="center" style={styles.subtitle}>
          {t('musicQuiz.worldCup.banner.subtitle')}
        </OBText>
      </View>
      {isLoading && <LoadingOverlay />}
    </PressableOpacity>
  );
}

export const WorldCupQuizBanner = withFeatureFlag(Banner, 'isWorldCupQuizEnabled');

const styles = StyleSheet.create({
  banner: {
    gap: 8,
    marginBottom: 12,
    padding: PADDING,
    borderRadius: 20,
    borderCurve: 'continuous',
    overflow: 'hidden',
    backgroundColor: WORLD_CUP_GREEN,
  },
  row: { height: 30 },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.BLACK_60,
  },
  subtitle: { marginTop: 4 },
});
