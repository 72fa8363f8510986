import { useState } from 'react';
import { StyleSheet } from 'react-native';

import animation from '#/assets/motion/earn_unlocked.json';
import { GridEducationalModal } from '#/components/collectables/GridEducationalModal';
import { VectorAnimation } from '#/components/media/VectorAnimation';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { CardFooter } from './CardFooter';
import { earnCardStyles, trackCard } from './earnCard';
import { LathmarkModal } from './LathmarkModal';

export function CompletedEarnCard() {
  const { t } = useLocalization();
  const [open, setOpen] = useState<'guide' | 'explanation' | null>(null);
  const close = () => setOpen(null);
  return (
    <PressableOpacity
      haptic="selection"
      hitSlop={0}
      accessibilityLabel={t('earnCredits.cards.completed.title')}
      accessibilityHint={t('earnCredits.cards.completed.accessibilityHint')}
      onPress={() => {
        trackCard('tasks_completed');
        setOpen('guide');
      }}
      style={earnCardStyles.card}
    >
      <VectorAnimation source={animation} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <CardFooter
        title={t('earnCredits.cards.completed.title')}
        progress={100}
        onTooltipPress={() => setOpen('explanation')}
      >
        <OBText color={Color.WHITE_80}>{t('earnCredits.cards.completed.subtitle')}</OBText>
      </CardFooter>
      <LathmarkModal visible={open === 'explanation'} close={close} />
      <GridEducationalModal visible={open === 'guide'} onFinish={close} onClose={close} />
    </PressableOpacity>
  );
}
