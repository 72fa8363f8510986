import { StyleSheet, View } from 'react-native';

import { Color } from '#/theme/Color';

export const SheetGrabber = () => <View pointerEvents="none" style={styles.grabber} />;

const styles = StyleSheet.create({
  grabber: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    width: 36,
    height: 5,
    borderRadius: 4,
    backgroundColor: Color.WHITE_50,
  },
});
