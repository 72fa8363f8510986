import { Image, type ImageProps } from 'expo-image';
import type { CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';

/** The usual picture, cheap enough for the rows of a list. What asks for more is left to the library. */
export function Picture(props: ImageProps) {
  const {
    source,
    contentFit = 'cover',
    transition,
    accessibilityLabel,
    onError,
    style,
    recyclingKey: _recyclingKey,
    cachePolicy: _cachePolicy,
    ...others
  } = props;
  const isUsual = typeof source === 'string' && typeof transition === 'number';
  if (!isUsual || Object.keys(others).length > 0) return <Image {...props} />;

  return (
    <View style={[styles.frame, style]}>
      <img
        key={source}
        src={source}
        alt={accessibilityLabel}
        loading="lazy"
        style={{ ...FILL, objectFit: contentFit }}
        ref={(image) => hideUntilLoaded(image, transition)}
        onError={() => onError?.({ error: `Failed to load ${source}` })}
      />
    </View>
  );
}

const FILL: CSSProperties = { position: 'absolute', width: '100%', height: '100%' };

/** A picture that the browser still has needs no fading in, which would cost every frame of a list that scrolls. */
function hideUntilLoaded(image: HTMLImageElement | null, fadeMs: number) {
  if (!image || image.complete || fadeMs === 0) return;
  image.style.opacity = '0';
  image.style.transition = `opacity ${fadeMs}ms`;
  image.addEventListener('load', () => image.style.removeProperty('opacity'), { once: true });
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
