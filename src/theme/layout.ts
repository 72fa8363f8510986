import { StyleSheet } from 'react-native';

import { Color } from './Color';

/** The height of a screen's header, without the safe-area inset. */
export const HEADER_HEIGHT = 56;

/** The free room below what scrolls. */
export const CONTENT_BOTTOM_GAP = 40;

/** Phones below this height have no room for large pictures above their content. */
export const SHORT_SCREEN = 700;

/** A round ground with something in its middle. */
export const disc = (size: number) =>
  ({
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
  }) as const;

export const MainStyles = StyleSheet.create({
  fill: { flex: 1 },
  /** A whole screen, on the app's ground. */
  screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  fillCenter: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  fillVerticalCenter: { flex: 1, justifyContent: 'center' },
  overflowVisible: { overflow: 'visible' },
});
