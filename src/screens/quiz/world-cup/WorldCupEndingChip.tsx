import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { WORLD_CUP_ENDING_LABEL } from './worldCupContent';

export const WorldCupEndingChip = () => (
  <View style={styles.chip}>
    <OBText variant="11MonoButton" color={Color.WHITE_80}>
      {WORLD_CUP_ENDING_LABEL}
    </OBText>
  </View>
);

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'center',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: Color.BLACK_50,
  },
});
