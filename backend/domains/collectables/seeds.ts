import { readSeeds } from '../../core/seeds';

interface CollectingSeed {
  /** The release. */
  id: number;
  name: string;
  /** The artists who made it. */
  credits: string[];
  notes: string;
  listeners: number;
  streams: number;
  shares: number;
  /** How many gave half a star, one star, and so on to five. */
  ratings?: number[];
  /** The first collector first. */
  supporters: [handle: string, spent: number, daysAgo: number][];
  /** Overrides what the price and the viewer's collection would say. */
  sale?: 'PreviewOnly' | 'Unavailable';
  /** Only a preview can be heard until it has been collected. */
  isPreviewedFirst?: boolean;
  releasedDaysAgo?: number;
  /** Covers to choose from, each a release of its own. */
  artworks?: string[];
}

interface Seeds {
  /** The amounts to choose from, by price; the third is the suggested one. */
  priceOptions: Record<string, number[]>;
  /** How many credits it takes to reach each tier. */
  tiers: Record<'White' | 'Black' | 'Blue', number>;
  /** By username, in the order of "Featured In"; null is a free cell. */
  walls: Record<string, (number | null)[]>;
  releases: CollectingSeed[];
}

export const {
  priceOptions: PRICE_OPTIONS,
  tiers: TIERS,
  walls: WALLS,
  releases: COLLECTING,
} = readSeeds<Seeds>(__dirname, 'collecting');
