import { StyleSheet } from 'react-native';

import { EDGE_FADE_HEIGHT } from '#/components/effects/EdgeFade';
import type { TextVariant } from '#/theme/FontStyles';
import { formatNumber } from '#/transformers/formatting/numbers';

/** The figures' columns grow with their texts, and the name takes what is left. */
export const LEADERBOARD_COLUMN_WIDTHS = StyleSheet.create({
  rank: { width: 36, paddingRight: 8 },
  fan: { flex: 1 },
  score: { minWidth: 48 },
  time: { minWidth: 80, marginLeft: 12 },
});
export const LEADERBOARD_FOOTER_BUTTON_HEIGHT = 48;
export const LEADERBOARD_HORIZONTAL_PADDING = 16;
export const LEADERBOARD_TABLE_HEADER_HEIGHT = 41;
export const LEADERBOARD_ENTRY_ITEM_IMAGE_SIZE = 48;
export const LEADERBOARD_ENTRY_ITEM_VERTICAL_PADDING = 6;
export const LEADERBOARD_ROW_HEIGHT =
  LEADERBOARD_ENTRY_ITEM_IMAGE_SIZE + 2 * LEADERBOARD_ENTRY_ITEM_VERTICAL_PADDING;
/** The height that the person's row takes above the footer. */
const PINNED_ROW_ROOM = LEADERBOARD_ROW_HEIGHT + 2 * LEADERBOARD_ENTRY_ITEM_VERTICAL_PADDING;
export const roomBelowRows = (isUserOnLeaderboard: boolean) =>
  LEADERBOARD_FOOTER_BUTTON_HEIGHT + EDGE_FADE_HEIGHT + (isUserOnLeaderboard ? 0 : PINNED_ROW_ROOM);
/** Between the person's row and the footer, while it waits there. */
export const PINNED_GAP = 12;

/** The person's own row lies on the shade on which the subject's ink is read best. */
export const getOwnRowColour = (isDarkMode: boolean, [darker, lighter]: readonly [string, string]) =>
  isDarkMode ? darker : lighter;

export const LeaderboardUtils = {
  formatRanking: (rank: number) => formatNumber(rank),
  getRankingTextVariant: (rank: number): TextVariant => (rank < 1000 ? '14BoldParagraph' : '12BoldParagraph'),
};
