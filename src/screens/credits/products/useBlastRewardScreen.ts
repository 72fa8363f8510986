import { useState } from 'react';

import { ChallengeActionType, ServerNavigationScreen } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { useGetAccountProductBlast } from '#/hooks/credits/useAccountProducts';
import { useReportChallengeAction } from '#/hooks/credits/useReportChallengeAction';
import type { RootStackParamList } from '#/navigation/routes';
import { useSendBlast } from './useSendBlast';

/** The Blast that a day's reward brought. Sending it claims the day. */
export function useBlastRewardScreen({ rewardId }: RootStackParamList['BlastReward']) {
  const { data, isLoading, refetch } = useGetAccountProductBlast();
  const { reportChallengeAction } = useReportChallengeAction();
  const { send, ...blast } = useSendBlast({ isWon: true });
  const [isUsed, setIsUsed] = useState(false);

  return {
    ...blast,
    data,
    error: !data,
    isLoading,
    refetch,
    isUsed,
    isDisabled: isUsed || blast.isSendingBlast,
    async onSendBlastMessage() {
      const isSent = await send(async (message) => {
        const actionType = ChallengeActionType.CONFIRM_SIGN_IN;
        LoggerService.info('Reporting challenge action', { actionType, rewardType: 'BLAST' });
        await reportChallengeAction(actionType);
        return { message, screen: ServerNavigationScreen.Earn, rewardId };
      });
      setIsUsed(isSent);
    },
  };
}
