import type { CheckProfileItemQuery } from '#/api/oblune/graphql/generated';
import { transformCheckProfileItem } from './purchaseState';

test.each([
  ['spent as much as the top supporter', 40, { amountSpent: 40, profile: {} }, [false, true]],
  ['spent less', 39, { amountSpent: 40, profile: {} }, [false, false]],
  ['would be the first', 0, null, [true, false]],
])('who %s', (_name, amountSpent, topSupporter, expected) => {
  const checkProfileItem = { amountSpent, status: 'SupportMore', options: [], topSupporter };
  const state = transformCheckProfileItem({ checkProfileItem } as unknown as CheckProfileItemQuery);
  expect([state.isFirstSupporter, state.isTopSupporter]).toEqual(expected);
});
