import { describeRanking } from './describeRanking';

test.each([
  ['0.1', undefined, 'percentileTop01'],
  ['1', undefined, 'percentileTop1'],
  ['5', 3, 'percentileTop5'],
  ['5.5', undefined, 'percentile'],
  [undefined, 12, 'global'],
  [undefined, 0, undefined],
])('a percentile of %s and a rank of %s read as “%s”', (percentile, global, kind) => {
  const { text } = describeRanking({ percentile, global, topPercentile: null });
  expect(text).toBe(kind && `profileBestQuizResults.ranking.${kind}`);
});
