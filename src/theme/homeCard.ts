const black = (opacity: number) => `rgba(0, 0, 0, ${opacity})`;

/**
 * Darkens a person's picture from top to bottom, so that white text at both ends is readable even on the lightest one.
 */
export const HOME_CARD_GRADIENT = {
  colors: [
    black(0.6),
    black(0.55),
    black(0.22),
    black(0.05),
    black(0.05),
    black(0.24),
    black(0.55),
    black(0.8),
  ],
  locations: [0, 0.16, 0.29, 0.39, 0.45, 0.54, 0.66, 1],
} as const;
