import type { TextVariant } from '#/theme/FontStyles';
import { formatNumber } from '#/transformers/formatting/numbers';

/** The figures only just fit, so larger text settings don't apply to them. */
export const LEADERBOARD_COLUMN_WIDTHS = { rank: '8%', fan: '58%', score: '12%', time: '22%' } as const;
export const LEADERBOARD_FOOTER_BUTTON_HEIGHT = 48;
export const LEADERBOARD_HORIZONTAL_PADDING = 16;
export const LEADERBOARD_TABLE_HEADER_HEIGHT = 41;
export const LEADERBOARD_ENTRY_ITEM_IMAGE_SIZE = 48;
export const LEADERBOARD_ENTRY_ITEM_VERTICAL_PADDING = 6;
export const LEADERBOARD_ROW_HEIGHT =
  LEADERBOARD_ENTRY_ITEM_IMAGE_SIZE + 2 * LEADERBOARD_ENTRY_ITEM_VERTICAL_PADDING;
/** The height that the person's row takes above the footer. */
const PINNED_ROW_ROOM = LEADERBOARD_ROW_HEIGHT + 2 * LEADERBOARD_ENTRY_ITEM_VERTICAL_PADDING;
/** Lifts the last row out of the shade above the footer. */
const CLEAR_OF_FADE = 24;
export const roomBelowRows = (isUserOnLeaderboard: boolean) =>
  LEADERBOARD_FOOTER_BUTTON_HEIGHT + (isUserOnLeaderboard ? CLEAR_OF_FADE : PINNED_ROW_ROOM);
/** Between the person's row and the footer, while it waits there. */
export const PINNED_GAP = 12;

export const LeaderboardUtils = {
  formatRanking: (rank: number) => formatNumber(rank),
  getRankingTextVariant: (rank: number): TextVariant => (rank < 1000 ? '14BoldParagraph' : '12BoldParagraph'),
};
