import { Image, type ImageProps } from 'expo-image';
import type { CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';

import { isScrolling, onceSeen } from '#/platform/loading/isScrolling';

/** Most pictures, cheap enough for the rows of a list. Anything more special is left to the library. */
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
    priority,
    blurRadius,
    ...others
  } = props;
  const { width } = StyleSheet.flatten(style) ?? {};
  const isUsual =
    typeof source === 'string' &&
    typeof transition === 'number' &&
    (!blurRadius || typeof width === 'number') &&
    Object.values(others).every((value) => value === undefined);
  if (!isUsual) return <Image draggable={false} {...props} />;

  return (
    <View style={[styles.frame, style]}>
      <img
        key={source}
        alt={accessibilityLabel}
        // Browsers would start a drag-and-drop of the picture in place of what it lies on.
        draggable={false}
        style={{ ...FILL, objectFit: contentFit, ...(blurRadius && blur(blurRadius, width as number)) }}
        ref={(image) => prepare(image, source, transition, priority === 'high')}
        onError={({ currentTarget }) => {
          // Otherwise the browser draws its broken-image icon.
          currentTarget.style.visibility = 'hidden';
          onError?.({ error: `Failed to load ${source}` });
        }}
      />
    </View>
  );
}

const FILL: CSSProperties = { position: 'absolute', width: '100%', height: '100%' };

/**
 * Browsers blur the displayed size, not the larger picture that was loaded, so a small one would turn plain
 * grey. They also fade the edges, which are moved out of sight.
 */
const blur = (radius: number, width: number): CSSProperties => ({
  filter: `blur(${Math.min(radius, width / 6)}px)`,
  transform: 'scale(1.3)',
});

/** What the browser has already loaded. */
const known = new Set<string>();

/**
 * Loads a picture at once, or, if a list flies past with it, when that has slowed down. What the browser
 * doesn't have yet fades in, but not while somebody scrolls: it would slow down every frame.
 */
function prepare(image: HTMLImageElement | null, source: string, fadeMs: number, isUrgent: boolean) {
  if (!image || image.src) return undefined;
  const load = () => {
    image.style.removeProperty('visibility');
    // Lazy loading would treat one that is about to slide into view as out of sight, and what comes while
    // somebody scrolls is about to be seen.
    image.loading = isUrgent || isScrolling() ? 'eager' : 'lazy';
    image.src = source;
    if (fadeMs > 0 && !image.complete && !isScrolling()) {
      image.style.opacity = '0';
      image.style.transition = `opacity ${fadeMs}ms`;
    }
    const show = () => {
      known.add(source);
      image.style.removeProperty('opacity');
    };
    image.addEventListener('load', show, { once: true });
  };
  if (isUrgent || known.has(source)) return load();
  // The browser would frame one without an address.
  image.style.visibility = 'hidden';
  return onceSeen(load);
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
