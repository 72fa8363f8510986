import { StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { Color } from '#/theme/Color';

const WIDTH = 230;
export const CD_HEIGHT = 210;
const COVER = 200;

/** A cover in a clear case. */
export function CDImage({ imageUri, scale = 1 }: { imageUri: string; scale?: number }) {
  const size = { width: WIDTH * scale, height: CD_HEIGHT * scale };
  const cover = { top: 3 * scale, right: 6 * scale, width: COVER * scale, height: COVER * scale };
  return (
    <View style={[styles.case, size]}>
      <ObluneImage source={imageUri} transition={0} style={[styles.cover, cover]} />
      <ObluneImage
        source={require('#/assets/images/plastic.webp')}
        contentFit="fill"
        transition={0}
        style={[styles.plastic, size]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  case: { marginTop: 5 },
  cover: { position: 'absolute' },
  plastic: { backgroundColor: Color.TRANSPARENT },
});
