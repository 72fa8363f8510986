import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import animation from '#/assets/motion/earn_progress.json';
import { OBCurrency } from '#/components/credits/OBCurrency';
import { VectorAnimation } from '#/components/media/VectorAnimation';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { CARD_GRADIENT } from '#/theme/gradients';
import { CardFooter } from './CardFooter';
import { earnCardStyles, trackCard } from './earnCard';
import { LathmarkModal } from './LathmarkModal';

interface Props {
  /** In percent. */
  progress: number;
  /** Credits that are still to be earned. */
  leftOver: number;
}

export function ProgressEarnCard({ progress, leftOver }: Props) {
  const { t } = useLocalization();
  const [isExplained, setIsExplained] = useState(false);
  return (
    <LinearGradient
      {...CARD_GRADIENT}
      onTouchStart={() => trackCard('in_progress')}
      style={earnCardStyles.card}
    >
      <VectorAnimation source={animation} resizeMode="cover" style={styles.animation} />
      <CardFooter
        title={t('earnCredits.cards.initial.title')}
        progress={progress}
        onTooltipPress={() => setIsExplained(true)}
      >
        <View style={styles.line}>
          <OBText color={Color.WHITE_80}>{`${t('earnCredits.cards.initial.subtitle1')} ${leftOver}`}</OBText>
          <OBCurrency.Symbol size={12} tintColor={Color.WHITE_80} />
          <OBText color={Color.WHITE_80}>{t('earnCredits.cards.initial.subtitle2')}</OBText>
        </View>
      </CardFooter>
      <LathmarkModal visible={isExplained} close={() => setIsExplained(false)} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  animation: { width: '100%', aspectRatio: 1083 / 516, marginTop: 52 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
