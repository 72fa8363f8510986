import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { Icon } from '#/components/icons/Icon';
import { ObluneLogo } from '#/components/icons/ObluneLogo';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color, TRANSPARENT_TEXT_COLOR } from '#/theme/Color';
import { generateHslVariants } from '#/transformers/quiz/generateHslVariants';
import type { QuizResult } from '#/transformers/quiz/types';
import { CountdownFloatLargeText } from '../CountdownFloatLargeText';
import { inkOn } from '../inkOn';
import type { WorldCupShareContent } from '../world-cup/useWorldCupShareContent';
import { WORLD_CUP_CARD_GRADIENT_COLORS } from '../world-cup/worldCupContent';

interface Props {
  artistName: string;
  artistColor?: string;
  artistImage?: string | number;
  worldCupContent: WorldCupShareContent | null;
  bestResultData: QuizResult | null;
  /** Lies over the picture, and may reach beyond the card. */
  stamp?: ReactNode;
}

export function ShareCard({
  artistName,
  artistColor,
  artistImage,
  worldCupContent,
  bestResultData,
  stamp,
}: Props) {
  const { t } = useLocalization();
  const { lighterColor, darkerColor, isDarkMode } = generateHslVariants(artistColor);
  if (!bestResultData) return <LoadingCard />;

  const ink = inkOn(!!worldCupContent || isDarkMode);
  const { ranking, scoreRatio, timeSpentSeconds, timeSpentMilliseconds } = bestResultData;
  const { percentile, global: rank } = ranking;
  const getTitle = () => {
    if (percentile) return t('musicQuiz.share.cardTitlePercentile', { percentile, artistName });
    return rank
      ? t('musicQuiz.share.cardTitleRank', { rank, artistName })
      : t('musicQuiz.summary.name', { artistName });
  };
  const subtitle = t('musicQuiz.share.cardSubtitle', { scoreRatio, time: Math.ceil(timeSpentSeconds) });
  return (
    <LinearGradient
      colors={worldCupContent ? WORLD_CUP_CARD_GRADIENT_COLORS : [darkerColor, lighterColor]}
      style={styles.card}
    >
      <Texts
        ink={ink}
        title={worldCupContent?.title ?? getTitle()}
        subtitle={worldCupContent?.subtitle ?? subtitle}
      >
        {worldCupContent ? (
          <ObluneImage source={worldCupContent.medalSource} contentFit="contain" style={styles.medal} />
        ) : (
          <ObluneImage source={artistImage} style={styles.picture} />
        )}
        {stamp}
      </Texts>
      <Time
        ink={ink}
        milliseconds={timeSpentMilliseconds}
        caption={t('musicQuiz.share.cardCountdownSubtitle')}
      />
      <View style={styles.marks}>
        <ObluneLogo width={20} height={12} color={ink} />
        <Icon name="obluneDownloadWordmark" width={129} height={20} color={ink} />
      </View>
    </LinearGradient>
  );
}

interface TextsProps {
  ink: string;
  title: string;
  subtitle: string;
  children: ReactNode;
}

const Texts = ({ ink, title, subtitle, children }: TextsProps) => (
  <View style={styles.texts}>
    <OBText role="heading" variant="28ExtendedUltra" color={ink} align="center" numberOfLines={3}>
      {title}
    </OBText>
    <OBText variant="14BoldParagraph" color={ink} align="center">
      {subtitle}
    </OBText>
    {children}
  </View>
);

const Time = ({ ink, milliseconds, caption }: { ink: string; milliseconds: number; caption: string }) => (
  <View>
    <CountdownFloatLargeText timeSpentMilliseconds={milliseconds} color={ink} />
    <OBText variant="16BoldParagraph" color={ink} align="center">
      {caption}
    </OBText>
  </View>
);

/** The card's shape while the result is on its way. */
const LoadingCard = () => (
  <View style={[styles.card, styles.waiting]}>
    <Texts ink={TRANSPARENT_TEXT_COLOR} title=" " subtitle=" ">
      <View style={[styles.picture, styles.awaited]}>
        <ObluneActivityIndicator size="small" />
      </View>
    </Texts>
    <Time ink={TRANSPARENT_TEXT_COLOR} milliseconds={0} caption=" " />
    <View style={styles.marks} />
  </View>
);

const PICTURE_SIZE = calculateScaledSize(200);
const frame = { width: PICTURE_SIZE, height: PICTURE_SIZE, marginTop: 12 };

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 32, padding: 20, borderRadius: 16, borderCurve: 'continuous' },
  waiting: { backgroundColor: Color.WHITE_20_SOLID },
  texts: { alignSelf: 'stretch', alignItems: 'center', gap: 8, zIndex: 1 },
  picture: { ...frame, borderRadius: PICTURE_SIZE / 2, backgroundColor: Color.BLACK_10 },
  medal: { ...frame, backgroundColor: Color.TRANSPARENT },
  marks: {
    alignSelf: 'stretch',
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  awaited: { alignItems: 'center', justifyContent: 'center' },
});
