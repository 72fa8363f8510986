import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { Color } from '#/theme/Color';
import { ObluneImage } from './ObluneImage';
import { usePictureFailure } from './usePictureFailure';

interface Props {
  uri?: string | null;
  imageSize: number;
  radius?: number;
}

/** A cover, or a record in its place when there is none or it can't be loaded. */
export function Artwork({ uri, imageSize, radius = 4 }: Props) {
  const { hasFailed, fail } = usePictureFailure(uri);
  const shape = { width: imageSize, height: imageSize, borderRadius: radius };
  if (!uri || hasFailed) {
    return (
      <View style={[styles.missing, shape]}>
        <Icon name="vinyl" size={imageSize * 0.5} color={Color.WHITE_30} />
      </View>
    );
  }
  return <ObluneImage source={uri} style={shape} onError={fail} />;
}

const styles = StyleSheet.create({
  missing: { alignItems: 'center', justifyContent: 'center', backgroundColor: Color.GRAY_30 },
});
