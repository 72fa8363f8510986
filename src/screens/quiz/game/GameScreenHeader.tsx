import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { IconButton } from '#/components/icons/IconButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import type { QuizResult } from '#/transformers/quiz/types';
import { BestRecord } from './BestRecord';
import { ElapsedTimer, type ElapsedTimerHandle } from './ElapsedTimer';

interface Props {
  timerRef?: Ref<ElapsedTimerHandle>;
  close?: () => void;
  /** Shown while there is nothing to close. */
  bestResult?: QuizResult | null;
}

export function GameScreenHeader({ timerRef = null, close, bestResult }: Props) {
  const { t } = useLocalization();
  return (
    <View style={styles.row}>
      {close && (
        <>
          <Appearing pointerEvents="none" style={styles.mark}>
            <Icon name="obluneWatermark" width={64} height={12} color={Color.WHITE_80} />
          </Appearing>
          <IconButton icon="closeX" size={20} accessibilityLabel={t('labels.leaveGame')} onPress={close} />
        </>
      )}
      {!close && bestResult && <BestRecord bestResult={bestResult} darkMode />}
      <View style={styles.room} />
      <ElapsedTimer timerRef={timerRef} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Above the glow, which reaches behind it on low screens.
  row: { zIndex: 1, height: 58, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  mark: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  room: { flex: 1 },
});
