import { Color } from '#/theme/Color';
import { isoCodeToEmoji } from '#/transformers/formatting/cities';
import type { MedalTier } from './worldCupRules';

export const WORLD_CUP_ENDING_LABEL = 'ENDING 12TH JULY 8PM GMT';
export const WORLD_CUP_JERSEY_ASSET: number = require('#/assets/images/jersey.webp');
export const WORLD_CUP_CARD_GRADIENT_COLORS = [Color.BLACK, '#2C2C2C'] as const;

export const WORLD_CUP_MEDAL_ASSETS: Record<MedalTier, number> = {
  crystal: require('#/assets/images/crystal.webp'),
  gold: require('#/assets/images/gold.webp'),
  silver: require('#/assets/images/silver.webp'),
  bronze: require('#/assets/images/bronze.webp'),
};

const toFlag = (country: string) =>
  country.length === 2
    ? isoCodeToEmoji(country)
    : // A part of a country: a black flag, the part's letters as tags, and the tag that ends them.
      `\u{1F3F4}${[...country].map((letter) => String.fromCodePoint(0xe0000 + letter.charCodeAt(0))).join('')}\u{E007F}`;

/** In the order of the countries' English names. */
export const WORLD_CUP_COMPETITOR_FLAGS =
  'DZ AR AU AT BE BR CA CO HR CZ EC gbeng FR DE JP JO MX NL NZ NO PA PY PT gbsct ZA KR ES SE CH TR UY US'
    .split(' ')
    .map(toFlag);

export interface WorldCupPrize {
  title: string;
  packageName?: string;
  items: string[];
}

export const WORLD_CUP_PRIZES: WorldCupPrize[] = [
  {
    title: '🏆 Rank #1',
    packageName: 'The Whole Band',
    items: [
      'Two tickets to any concert on this app',
      'A test pressing with your name on the label',
      'Fifteen minutes with a trumpet player',
      '1000 credits',
      'The crystal badge on your profile',
    ],
  },
  {
    title: '🥈 Rank #2–10',
    packageName: 'The Rhythm Section',
    items: [
      'A signed drumhead, slightly dented',
      'A record of your choice, posted flat',
      '500 credits',
      'The gold badge on your profile',
    ],
  },
  {
    title: '🥉 Rank #11–50',
    packageName: 'The Horns',
    items: ['A tour poster in a proper tube', '200 credits', 'The silver badge on your profile'],
  },
  {
    title: '🎖️ Rank #51–100',
    packageName: 'The Second Voice',
    items: ['An orange swimming cap', '100 credits', 'The bronze badge on your profile'],
  },
  { title: '🎁 Rank #101–999', items: ['25 credits and our respect'] },
];
