import { explainRanking } from './explainRanking';

const explained = (key: string, value: unknown, weight: unknown) =>
  explainRanking({ [`${key}_Value`]: value, [`${key}_Weight`]: weight })?.lines[0];

it.each([
  ['FriendScore', '1', 0.1, { label: 'Friend', value: '10.0/10', signal: 'boost' }],
  ['FriendScore', '0', 0.1, { label: 'Friend', value: '0.0/10', signal: 'drag' }],
  ['RecencyScore', 0.66, 0.25, { label: 'Recency', value: '16.5/25', signal: 'neutral' }],
  ['RecencyScore', 0.9, 0.07, { label: 'Recency', value: '6.3/7.0', signal: 'boost' }],
  ['RecencyScore', 0.329, 0.25, { label: 'Recency', value: '8.2/25', signal: 'drag' }],
  ['RecencyScore', 'soon', 0.25, undefined],
  ['RecencyScore', 0, 0.25, undefined],
])('reads %s of %s by %s', (key, value, weight, line) => expect(explained(key, value, weight)).toEqual(line));

it('says what is missing, and nothing without a score', () => {
  const known = { QualityScore_Value: 1, QualityScore_Weight: 1 };
  expect(explainRanking(known)).toMatchObject({ type: '?', score: '0.0/100', views: null });
  expect(explainRanking({ ...known, Type: 'POST', Score: '0.4567', Impressions: 12 })).toMatchObject({
    type: 'POST',
    score: '45.7/100',
    views: '12',
  });
  expect(explainRanking({ Type: 'POST', Score: 1, Impressions: 3 })).toBeNull();
});
