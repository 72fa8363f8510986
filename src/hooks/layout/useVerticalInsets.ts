import { useSafeAreaInsets } from 'react-native-safe-area-context';

const LEAST = { top: 30, bottom: 12 };

/** The safe-area insets with enough room on phones that have none, and a style that keeps both free. */
export function useVerticalInsets() {
  const insets = useSafeAreaInsets();
  const top = Math.max(insets.top, LEAST.top);
  const bottom = Math.max(insets.bottom, LEAST.bottom);
  return { top, bottom, verticalInset: { paddingTop: top, paddingBottom: bottom } };
}
