import { useMemo } from 'react';

import { useGetSpendableProfileBalancesQuery } from '#/api/oblune/graphql/generated';
import { pauseBeforeAsking } from '#/core/query/askAgainWhenMissing';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { BalanceType, getProfileBalance } from '#/transformers/credits/balance';

/** The active profile's credits; 0 as long as they aren't known. */
export function useBalance() {
  const profileId = useActiveProfileId();
  const { data, refetch } = useGetSpendableProfileBalancesQuery(
    { profileId: profileId ?? 0 },
    {
      enabled: profileId !== undefined,
      refetchInterval: ({ state }) => state.status === 'error' && pauseBeforeAsking(1),
    },
  );
  // Callers hold on to it: it has to stay the same while the balance does.
  return useMemo(() => {
    const { balances, spendableTotal } = getProfileBalance(data);
    const tastemaker = balances.find(({ type }) => type === BalanceType.Tastemaker);
    const isLoaded = data !== undefined;
    return {
      totalBalance: spendableTotal,
      tastemakerHistoryBalance: tastemaker?.historicalTotal ?? 0,
      /** Tells a balance of 0 from one that isn't known yet. */
      isLoaded,
      /** In whole credits, once it is known. */
      shownBalance: isLoaded ? Math.round(spendableTotal) : undefined,
      refreshBalances: refetch,
    };
  }, [data, refetch]);
}
