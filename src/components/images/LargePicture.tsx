import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Color } from '#/theme/Color';
import { ObluneImage, type ObluneImageProps } from './ObluneImage';
import { usePictureFailure } from './usePictureFailure';

interface Props extends Pick<ObluneImageProps, 'source' | 'optimizedSize' | 'contentFit' | 'transition'> {
  label: string;
  /** The size in which it was tapped. It is there at once, until the large one arrives. */
  tappedSize: ObluneImageProps['optimizedSize'];
  style?: StyleProp<ViewStyle>;
}

/** A picture that somebody has opened to see all of it. */
export function LargePicture({ label, tappedSize, style, ...picture }: Props) {
  const { hasFailed, attempt, fail, retry } = usePictureFailure(picture.source);
  return (
    <View style={style}>
      <ObluneImage {...picture} optimizedSize={tappedSize} transition={0} style={styles.layer} />
      <ObluneImage
        key={attempt}
        {...picture}
        accessibilityLabel={label}
        onError={fail}
        style={styles.layer}
      />
      {hasFailed && (
        <View style={styles.failure}>
          <ErrorPlaceholder size="section" onRetry={retry} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: Color.TRANSPARENT },
  // Above a gallery's foot, and mostly below the picture.
  failure: {
    position: 'absolute',
    bottom: '15%',
    left: 16,
    right: 16,
    borderRadius: 16,
    backgroundColor: Color.BLACK_86_SOLID,
  },
});
