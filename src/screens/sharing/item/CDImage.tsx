import { StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { Color } from '#/theme/Color';

/** A cover in a clear case. */
export const CDImage = ({ imageUri }: { imageUri: string }) => (
  <View style={styles.case}>
    <ObluneImage source={imageUri} transition={0} style={styles.cover} />
    <ObluneImage source={require('#/assets/images/plastic.webp')} transition={0} style={styles.plastic} />
  </View>
);

const styles = StyleSheet.create({
  case: { width: 230, height: 210, marginTop: 5 },
  cover: { position: 'absolute', top: 3, right: 6, width: 200, height: 200 },
  plastic: { width: 230, height: 210, backgroundColor: Color.TRANSPARENT },
});
