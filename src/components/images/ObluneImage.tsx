import { ImageBackground, type ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, type DimensionValue, type ImageStyle, type StyleProp } from 'react-native';

import { LoggerService } from '#/core/logger/LoggerService';
import { OBLUNE_IMAGE_WIDTH_MULTIPLIER, optimizeImageUrl } from '#/core/optimizeImageUrl';
import { frame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import { Picture } from './Picture';
import { usePictureFailure } from './usePictureFailure';

export const DEFAULT_IMAGE_CACHING = 'disk';

const SIZE_CLASSES = { xs: 512, sm: 768, md: 1280, lg: 1536, xl: 2048 };

export interface ObluneImageProps extends Omit<ImageProps, 'source' | 'style'> {
  /** An address, or a picture that ships with the app. Without one only the style's own ground is drawn. */
  source?: string | number | null;
  style?: StyleProp<ImageStyle>;
  /** The width to load, as a class or in points, when the style has none or when it should be another. */
  optimizedSize?: keyof typeof SIZE_CLASSES | number;
  children?: ReactNode;
}

function loadWidth(optimizedSize: ObluneImageProps['optimizedSize'], width?: DimensionValue | object) {
  if (typeof optimizedSize === 'string') return SIZE_CLASSES[optimizedSize];
  const points = optimizedSize ?? (typeof width === 'number' ? width : frame.current().width);
  return points * OBLUNE_IMAGE_WIDTH_MULTIPLIER;
}

/** A picture that keeps its place while it loads, fades in, and stays an even ground when it fails. */
export function ObluneImage({
  source,
  style,
  optimizedSize,
  transition = 250,
  onError,
  ...props
}: ObluneImageProps) {
  const { attempt, fail } = usePictureFailure(source);
  const Drawing = props.children ? ImageBackground : Picture;
  const { width } = StyleSheet.flatten(style) ?? {};
  const address =
    typeof source === 'number'
      ? source
      : optimizeImageUrl({ uri: source ?? '', w: loadWidth(optimizedSize, width as DimensionValue) });

  return (
    <Drawing
      key={attempt}
      cachePolicy={DEFAULT_IMAGE_CACHING}
      contentFit="cover"
      // A picture beside its words says nothing new; one that stands alone gets a text of its own.
      accessibilityLabel=""
      // Lists reuse their views: on Android the picture before would stay until the new one has arrived, if it does.
      // A file of the phone does stay, until what it was uploaded to has been fetched.
      recyclingKey={typeof source === 'string' && /^https?:/.test(source) ? source : undefined}
      {...props}
      source={address || null}
      transition={transition}
      // A picture that ships with the app is there at once, and may be cut out.
      style={[styles.picture, typeof address === 'string' && address !== '' && styles.ground, style]}
      onError={(event) => {
        LoggerService.warn('[Image] A picture could not be loaded', {
          source: typeof source === 'string' ? source.split('?')[0] : source,
          error: event.error,
        });
        fail();
        onError?.(event);
      }}
    />
  );
}

const styles = StyleSheet.create({
  picture: { overflow: 'hidden' },
  ground: { backgroundColor: Color.GRAY_30 },
});
