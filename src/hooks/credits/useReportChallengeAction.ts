import { ChallengeActionType, ReportChallengeActionDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change } from '#/services/changes/change';
import { refreshCredits } from '#/services/currency/refreshCredits';

/** Tells the backend that a step of a challenge is done. Rejects once the person has heard that it failed. */
export function useReportChallengeAction() {
  const { t } = useLocalization();
  const profileId = useActiveProfileId() ?? 0;
  return {
    reportChallengeAction: (actionType: ChallengeActionType) =>
      change({
        of: 'challenge',
        // Tomorrow the same report is about another day.
        input: { actionType, on: new Date().toDateString() },
        send: (request) =>
          obluneFetch(ReportChallengeActionDocument, { input: { actionType, profileId } }, request)(),
        refresh: actionType === ChallengeActionType.CONFIRM_SIGN_IN ? refreshCredits : undefined,
        failure: t('common.errors.sorry'),
      }),
  };
}
