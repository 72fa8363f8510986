import { StyleSheet, View } from 'react-native';

import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';

export const UnseenDot = ({ testID }: { testID?: string }) => <View testID={testID} style={styles.dot} />;

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    ...disc(12),
    borderWidth: 2,
    borderColor: Color.BLACK_90_SOLID,
    backgroundColor: Color.ERROR_RED,
  },
});
