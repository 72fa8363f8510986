import type { GetSpendableProfileBalancesQuery } from '#/api/oblune/graphql/generated';

export const BalanceType = { Credits: 'Credits', Tastemaker: 'tastemaker' } as const;

/** What came in each way, and what can be spent of it together. */
export function getProfileBalance(data?: GetSpendableProfileBalancesQuery) {
  const { tastemaker, credits } = data?.getProfileBalances ?? {};
  const balances = [
    { type: BalanceType.Tastemaker, record: tastemaker },
    { type: BalanceType.Credits, record: credits },
  ].flatMap(({ type, record }) =>
    record ? [{ type, amount: record.balance, historicalTotal: record.historicalTotal ?? null }] : [],
  );
  return { balances, spendableTotal: balances.reduce((total, { amount }) => total + amount, 0) };
}
