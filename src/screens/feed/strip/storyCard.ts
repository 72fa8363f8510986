import { StyleSheet } from 'react-native';

import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';

/** What the cards of the strip above the feed have in common, whoever they show. */
export const storyCard = StyleSheet.create({
  strip: { flexGrow: 0, height: 140 + SPACING_VERTICAL[12] + SPACING_VERTICAL[8] },
  content: {
    gap: SPACING_HORIZONTAL[12],
    paddingHorizontal: SPACING_HORIZONTAL[12],
    paddingTop: SPACING_VERTICAL[12],
    paddingBottom: SPACING_VERTICAL[8],
  },
  card: { width: 100, height: 140, borderRadius: 20, borderCurve: 'continuous', overflow: 'hidden' },
});
