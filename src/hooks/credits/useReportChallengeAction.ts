import { useReportChallengeActionMutation, type ChallengeActionType } from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';

/** Tells the backend that a step of a challenge is done. The caller deals with a failure. */
export function useReportChallengeAction() {
  const profileId = useActiveProfileId();
  const { mutateAsync } = useReportChallengeActionMutation();
  return {
    reportChallengeAction: (actionType: ChallengeActionType) =>
      mutateAsync({ input: { actionType, profileId: profileId ?? 0 } }),
  };
}
