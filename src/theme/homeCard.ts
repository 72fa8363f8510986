const SHADES = [
  [0, 0.6],
  [0.16, 0.55],
  [0.29, 0.22],
  [0.39, 0.05],
  [0.45, 0.05],
  [0.54, 0.24],
  [0.66, 0.55],
  [1, 0.8],
] as const;

type Stops<Value> = readonly [Value, Value, ...Value[]];

/**
 * Darkens a person's picture from top to bottom, so that white text at both ends is readable even on the
 * lightest one.
 */
export const HOME_CARD_GRADIENT = {
  colors: SHADES.map(([, shade]) => `rgba(0, 0, 0, ${shade})`) as unknown as Stops<string>,
  locations: SHADES.map(([place]) => place) as unknown as Stops<number>,
};
