import { ServerNavigationScreen } from '#/api/oblune/graphql/generated';
import { useGetAccountProductBlast } from '#/hooks/credits/useAccountProducts';
import type { RootStackParamList } from '#/navigation/routes';
import { useClaimDay } from '../daily-rewards/useClaimDay';
import { useSendBlast } from './useSendBlast';

export function useBlastRewardScreen({ rewardId }: RootStackParamList['BlastReward']) {
  const product = useGetAccountProductBlast();
  const claimDay = useClaimDay('BLAST');
  const { send, ...blast } = useSendBlast();

  return {
    ...product,
    ...blast,
    isDisabled: blast.isUsed || blast.isSendingBlast,
    onSendBlastMessage: () =>
      send(async (message) => {
        await claimDay();
        return { message, screen: ServerNavigationScreen.Earn, rewardId };
      }),
  };
}
