import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';

/** Tells artists what sharing can do for a track that nobody has collected. */
export function PlayerCollaboratorInfo() {
  const { t } = useLocalization();
  return (
    <View style={styles.box}>
      <OBText variant="12BoldParagraph" align="center">
        {t('supporters.preview.ownerShare')}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: SPACING_HORIZONTAL[12],
    paddingVertical: SPACING_VERTICAL[8],
    borderRadius: 8,
    backgroundColor: Color.WHITE_10,
  },
});
