import { StyleSheet, View } from 'react-native';

import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

/** From this length on the words are smaller. */
const LONG = 22;

interface Props {
  statusLabel?: string | null;
  isEditMode?: boolean;
}

/** What somebody thinks right now, in a bubble whose tail points down. */
export function StatusBox({ statusLabel, isEditMode }: Props) {
  if (!statusLabel) return null;
  // In the editor there is no cover behind it to stand out from.
  const ground = isEditMode && styles.plain;
  return (
    <View style={styles.bubble}>
      <ObluneBlurView intensity={100} style={[styles.box, ground]}>
        <OBText
          variant={statusLabel.length < LONG ? '14RegularParagraph' : '12RegularParagraph'}
          align="center"
          numberOfLines={isEditMode ? 4 : 2}
        >
          {statusLabel}
        </OBText>
      </ObluneBlurView>
      <ObluneBlurView intensity={100} style={[styles.lobe, ground]} />
      <ObluneBlurView intensity={100} style={[styles.dot, ground]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { minWidth: 60, maxWidth: 116, alignItems: 'center' },
  box: { alignSelf: 'stretch', padding: 8, borderRadius: 12, borderCurve: 'continuous' },
  lobe: { width: 16, height: 8, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  plain: { backgroundColor: Color.BLACK_81_SOLID },
  dot: { width: 8, height: 8, borderRadius: 4, marginRight: 16 },
});
