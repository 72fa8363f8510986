import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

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
  box: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8, backgroundColor: Color.WHITE_10 },
});
