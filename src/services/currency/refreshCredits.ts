import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { wait } from '#/utils/wait';

/** The backend counts a reward or a task shortly after it has answered. */
const SETTLE_MS = 500;

const DEPENDENT = [
  'GetSpendableProfileBalances',
  'GetAccountProductBlast',
  'GetAccountProductVuviv',
  'CheckProfileItem',
  'EarnPage',
  'Challenge',
];

/** Reads again whatever shows credits or what they were spent on, after something was earned or spent. */
export async function refreshCredits() {
  await wait(SETTLE_MS);
  await Promise.all(DEPENDENT.map((name) => queryClient.invalidateQueries({ queryKey: operationKey(name) })));
}
