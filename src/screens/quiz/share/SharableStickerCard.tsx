import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { QrCode } from '#/components/qr-code/QrCode';
import { OBText } from '#/components/text/OBText';
import { ScreenHeight, ScreenWidth } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import { generateHslVariants } from '#/transformers/quiz/generateHslVariants';
import type { QuizResult } from '#/transformers/quiz/types';
import { inkOn } from '../inkOn';
import type { WorldCupShareContent } from '../world-cup/useWorldCupShareContent';

interface Props {
  linkUrl: string;
  artistColor: string;
  artistImage: string | number;
  worldCupContent: WorldCupShareContent | null;
  bestResultData: QuizResult | null;
}

/** Challenges whoever sees it in a story to the same quiz. */
export function SharableStickerCard({
  linkUrl,
  artistColor,
  artistImage,
  worldCupContent,
  bestResultData,
}: Props) {
  const { t } = useLocalization();
  const handle = useActiveProfile()?.handle;
  if (!bestResultData) return null;

  const { lighterColor, darkerColor, isDarkMode } = generateHslVariants(artistColor);
  const ink = inkOn(isDarkMode);
  return (
    <View style={[styles.card, { backgroundColor: lighterColor }]}>
      {worldCupContent ? (
        <View style={styles.head}>
          <OBText variant="24ExtendedUltra" color={ink} align="center">
            {worldCupContent.title}
          </OBText>
          <OBText variant="14BoldParagraph" color={ink} align="center">
            {worldCupContent.subtitle}
          </OBText>
        </View>
      ) : (
        <View style={styles.head}>
          <Icon name="quiz" size={64} color={ink} />
          <OBText variant="24ExtendedUltra" color={ink} align="center">
            {t('musicQuiz.share.sticker.title')}
          </OBText>
        </View>
      )}
      <View style={styles.player}>
        {worldCupContent ? (
          <ObluneImage source={worldCupContent.medalSource} contentFit="contain" style={styles.medal} />
        ) : (
          <ObluneImage source={artistImage} style={styles.picture} />
        )}
        {!!handle && (
          <View style={[styles.handle, { backgroundColor: darkerColor }]}>
            <OBText variant="14BoldParagraph" color={ink} numberOfLines={1}>
              {`@${handle}`}
            </OBText>
          </View>
        )}
      </View>
      <View style={styles.code}>
        <QrCode value={linkUrl} size={120} label={linkUrl} />
      </View>
      <View style={styles.challenge}>
        <OBText variant="16BoldParagraph" color={Color.BLACK}>
          {t('musicQuiz.share.sticker.buttonLabel')}
        </OBText>
      </View>
      <OBText variant="12MonoButton" color={ink} align="center">
        {t('musicQuiz.share.sticker.linkLabel')}
      </OBText>
    </View>
  );
}

/** Fills the story behind the sticker. */
export const SharableStickerCardBackground = ({ artistColor }: { artistColor: string }) => (
  <View
    style={{
      width: ScreenWidth,
      height: ScreenHeight,
      backgroundColor: generateHslVariants(artistColor).darkerColor,
    }}
  />
);

const PICTURE_SIZE = 160;

const styles = StyleSheet.create({
  card: {
    width: 280,
    alignItems: 'center',
    gap: 16,
    padding: 24,
    borderRadius: 40,
    borderCurve: 'continuous',
  },
  head: { alignItems: 'center', gap: 4 },
  player: { alignItems: 'center' },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: PICTURE_SIZE / 2 },
  medal: { width: PICTURE_SIZE, height: PICTURE_SIZE, backgroundColor: Color.TRANSPARENT },
  handle: {
    maxWidth: '100%',
    marginTop: -12,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    borderCurve: 'continuous',
  },
  // Cameras need a light margin of four modules.
  code: { padding: 12, borderRadius: 10, borderCurve: 'continuous', backgroundColor: Color.WHITE_95_SOLID },
  challenge: { paddingHorizontal: 20, paddingVertical: 10, borderRadius: 40, backgroundColor: Color.WHITE },
});
