import { Modal, StyleSheet, View } from 'react-native';

import { PillButton } from '#/components/buttons/PillButton';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { IconButton } from '#/components/icons/IconButton';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOnScreenBlur } from '#/hooks/sheets/useOnScreenBlur';
import { Color } from '#/theme/Color';
import { CountdownFloatLargeText } from '../CountdownFloatLargeText';
import { getMedalTexts } from '../world-cup/getMedalTexts';
import { WORLD_CUP_MEDAL_ASSETS } from '../world-cup/worldCupContent';
import type { WorldCupMedal } from './useWorldCupMedal';

interface Props {
  medal: WorldCupMedal;
  subjectName: string;
  score: number;
  questionCount: number;
  timeSpentMilliseconds: number;
  onShareNow(): void;
  onClose(): void;
}

export function WorldCupMedalModal({ medal, onShareNow, onClose, ...game }: Props) {
  const { t } = useLocalization();
  const { top, bottom } = useVerticalInsets();
  useOnScreenBlur(onClose);
  const { title, subtitle } = getMedalTexts({ ...medal, ...game });
  return (
    <Modal transparent statusBarTranslucent animationType="fade" aria-label={title} onRequestClose={onClose}>
      <ObluneBlurView
        intensity={60}
        style={[styles.room, { paddingTop: top + 56, paddingBottom: bottom + 12 }]}
      >
        <IconButton
          testID="world-cup-medal-modal-close"
          icon="closeX"
          size={20}
          hitSlop={50}
          accessibilityLabel={t('common.close')}
          onPress={onClose}
          style={[styles.close, { top: top + 18 }]}
        />
        <OBText variant="16BoldParagraph" color={Color.YELLOW}>
          {t('musicQuiz.worldCup.medal.congratulations')}
        </OBText>
        <OBText role="heading" variant="32ExtendedUltra" align="center">
          {title}
        </OBText>
        <OBText align="center">{subtitle}</OBText>
        <ObluneImage source={WORLD_CUP_MEDAL_ASSETS[medal.tier]} contentFit="contain" style={styles.medal} />
        <CountdownFloatLargeText
          timeSpentMilliseconds={game.timeSpentMilliseconds}
          color={Color.WHITE_95_SOLID}
        />
        <OBText variant="16BoldParagraph">{t('musicQuiz.worldCup.medal.secondsLabel')}</OBText>
        <View style={styles.gap} />
        <PillButton
          testID="world-cup-medal-modal-share"
          label={t('musicQuiz.worldCup.medal.shareNow')}
          onPress={onShareNow}
          style={styles.share}
        />
      </ObluneBlurView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  close: { position: 'absolute', left: 16 },
  medal: { width: 230, height: 230, backgroundColor: Color.TRANSPARENT },
  gap: { flex: 1 },
  share: { alignSelf: 'stretch' },
});
