import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL } from '#/theme/spacing';
import { useMainPlayer } from '../MainPlayerProvider';

/** The music plays on; only what is known about the track is missing. */
export function TrackPageFailure() {
  const { t } = useLocalization();
  const { retry } = useMainPlayer();
  return (
    <View role="alert" style={styles.row}>
      <OBText variant="12BoldParagraph" color={Color.WHITE_50} style={styles.text}>
        {t('common.errors.sorry')}
      </OBText>
      <ObluneMonoButton
        size="small"
        colorVariant="secondary"
        label={t('common.tryAgain')}
        onPress={() => void retry()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING_HORIZONTAL[12] },
  text: { flex: 1 },
});
