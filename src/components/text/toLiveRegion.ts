import type { TextProps } from 'react-native';

/** React Native reads `aria-live` only on a `View`; on a text it would be lost, and nothing read out. */
export const toLiveRegion = (live: TextProps['aria-live']): TextProps => ({
  accessibilityLiveRegion: live === 'off' ? 'none' : live,
});
