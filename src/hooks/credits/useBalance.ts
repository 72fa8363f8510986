import { useMemo } from 'react';

import { useGetSpendableProfileBalancesQuery } from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { BalanceType, getProfileBalance } from '#/transformers/credits/balance';

/** The active profile's credits; 0 as long as they aren't known. */
export function useBalance() {
  const profileId = useActiveProfileId();
  const { data, refetch } = useGetSpendableProfileBalancesQuery(
    { profileId: profileId ?? 0 },
    { enabled: profileId !== undefined },
  );
  // Callers hold on to it: it has to stay the same while the balance does.
  return useMemo(() => {
    const { balances, spendableTotal } = getProfileBalance(data);
    const tastemaker = balances.find(({ type }) => type === BalanceType.Tastemaker);
    return {
      totalBalance: spendableTotal,
      tastemakerHistoryBalance: tastemaker?.historicalTotal ?? 0,
      /** Tells a balance of 0 from one that isn't known yet. */
      isLoaded: data !== undefined,
      refreshBalances: refetch,
    };
  }, [data, refetch]);
}
