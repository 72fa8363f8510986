import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { QuizResult } from '#/transformers/quiz/types';
import { inkOn } from '../inkOn';

interface Props {
  bestResult: Pick<QuizResult, 'formattedTime' | 'scoreRatio'>;
  darkMode?: boolean;
}

export function BestRecord({ bestResult, darkMode = false }: Props) {
  const { t } = useLocalization();
  const color = inkOn(darkMode);
  return (
    <View>
      <OBText variant="12RegularParagraph" color={color}>
        {t('musicQuiz.game.header.bestRecordLabel')}
      </OBText>
      <OBText variant="12BoldParagraph" color={color} style={styles.figures}>
        {bestResult.formattedTime}
        <OBText variant="12RegularParagraph" color={color}>
          {` (${bestResult.scoreRatio})`}
        </OBText>
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({ figures: { fontVariant: ['tabular-nums'] } });
