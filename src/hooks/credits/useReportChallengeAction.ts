import { ChallengeActionType, ReportChallengeActionDocument } from '#/api/oblune/graphql/generated';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change, operation } from '#/services/changes/change';
import { refreshCredits } from '#/services/currency/refreshCredits';

/** How far the phone's clock is ahead of UTC, in minutes: each of its dates has a reward. */
const getClockHeaders = () => ({ 'X-Utc-Offset': String(-new Date().getTimezoneOffset()) });

/** Tells the backend that a step of a challenge is done. Rejects once the person has heard that it failed. */
export function useReportChallengeAction() {
  const { t } = useLocalization();
  const profileId = useActiveProfileId() ?? 0;
  return {
    reportChallengeAction: (actionType: ChallengeActionType) =>
      change({
        of: 'challenge',
        ...operation(
          ReportChallengeActionDocument,
          { input: { actionType, profileId } },
          { headers: getClockHeaders() },
        ),
        isRepeatable: true,
        refresh: actionType === ChallengeActionType.CONFIRM_SIGN_IN ? refreshCredits : undefined,
        failure: t('common.errors.sorry'),
      }),
  };
}
