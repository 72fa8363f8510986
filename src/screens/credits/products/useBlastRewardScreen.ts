import { useState } from 'react';

import { ServerNavigationScreen } from '#/api/oblune/graphql/generated';
import { useGetAccountProductBlast } from '#/hooks/credits/useAccountProducts';
import type { RootStackParamList } from '#/navigation/routes';
import { useClaimDay } from '../daily-rewards/useClaimDay';
import { useSendBlast } from './useSendBlast';

/** The Blast that a day's reward brought. */
export function useBlastRewardScreen({ rewardId }: RootStackParamList['BlastReward']) {
  const product = useGetAccountProductBlast();
  const claimDay = useClaimDay('BLAST');
  const { send, ...blast } = useSendBlast();
  const [isUsed, setIsUsed] = useState(false);

  return {
    ...product,
    ...blast,
    isUsed,
    isDisabled: isUsed || blast.isSendingBlast,
    async onSendBlastMessage() {
      const isSent = await send(async (message) => {
        await claimDay();
        return { message, screen: ServerNavigationScreen.Earn, rewardId };
      });
      setIsUsed(isSent);
    },
  };
}
