import { formatWorldCupPercentile, getWorldCupMedalTier } from './worldCupRules';

it.each([
  [1, 50, 'crystal'],
  [2, 0.1, 'gold'],
  [2, 0.11, 'silver'],
  [undefined, 1, 'silver'],
  [9, 1.01, 'bronze'],
  [9, null, 'bronze'],
])('gives rank %s at %s percent %s', (rank, percentile, tier) => {
  expect(getWorldCupMedalTier(rank, percentile)).toBe(tier);
});

it.each([
  [null, '10'],
  [0.05, '0.1'],
  [0.5, '0.5'],
  [2.5, '3'],
  [12.4, '12'],
])('writes the percentile %s as %s', (percentile, text) => {
  expect(formatWorldCupPercentile(percentile)).toBe(text);
});
