import type { MusicFeedPost } from './types';

export type Signal = 'boost' | 'drag' | 'neutral';

const SIGNALS = [
  ['RecencyScore', 'Recency'],
  ['QualityScore', 'Quality'],
  ['MusicScore', 'Music'],
  ['SubstanceScore', 'Substance'],
  ['CompatScore', 'Compat'],
  ['FriendScore', 'Friend'],
  ['ProductScore', 'Product'],
] as const;

/** These are met or not. */
const YES_OR_NO = ['FriendScore', 'ProductScore'];

const BOOST_ABOVE = 0.66;
const DRAG_BELOW = 0.33;

function signalOf(key: string, value: number): Signal {
  if (YES_OR_NO.includes(key)) return value >= 1 ? 'boost' : 'drag';
  if (value > BOOST_ABOVE) return 'boost';
  return value < DRAG_BELOW ? 'drag' : 'neutral';
}

const toPercent = (fraction: number) => (fraction * 100).toFixed(1);

/** Reads how a post was ranked; nothing when no score is told. */
export function explainRanking(explain: MusicFeedPost['explain']) {
  if (!explain) return null;
  const lines = SIGNALS.flatMap(([key, label]) => {
    const [value, weight] = ['Value', 'Weight'].map((part) => parseFloat(explain[`${key}_${part}`] || NaN));
    if (!Number.isFinite(value) || !Number.isFinite(weight)) return [];
    const most = weight! * 100;
    return {
      label,
      value: `${toPercent(value! * weight!)}/${Number.isInteger(most) ? most : most.toFixed(1)}`,
      signal: signalOf(key, value!),
    };
  });
  if (lines.length === 0) return null;
  const score = parseFloat(explain.Score);
  return {
    type: String(explain.Type ?? '?'),
    score: `${toPercent(Number.isFinite(score) ? score : 0)}/100`,
    views: explain.Impressions ? String(explain.Impressions) : null,
    lines,
  };
}
