import type { RewardType } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { useReportChallengeAction } from '#/hooks/credits/useReportChallengeAction';

/**
 * Reports the open day's sign-in. That pays its credits; a Blast or a Vuviv is claimed when it starts. Rejects once the
 * person has heard that it failed.
 */
export function useClaimDay(rewardType: RewardType) {
  const { reportChallengeAction } = useReportChallengeAction();
  return async () => {
    LoggerService.info('Reporting challenge action', { actionType: 'CONFIRM_SIGN_IN', rewardType });
    if (rewardType === 'CREDIT') await reportChallengeAction('SIGN_IN');
    await reportChallengeAction('CONFIRM_SIGN_IN');
  };
}
