import { Color } from './Color';

/** The evening sky of the pictures, from top to bottom. */
export const DUSK_GRADIENT = {
  colors: [Color.NIGHT, '#23407F', Color.DUSK, '#E8A48E', '#FFC58A'],
  locations: [0, 0.24, 0.5, 0.72, 0.86],
} as const;

/** The ground of a card that shows progress, from its upper left to its lower right. */
export const CARD_GRADIENT = {
  colors: [Color.BLUE, Color.NIGHT],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 1 },
} as const;
