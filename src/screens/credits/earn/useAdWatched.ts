import { useAdWatchedMutation, type AdWatchedInput } from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';

/** Tells the backend that an ad was watched, which may pay for it. */
export function useAdWatched() {
  const profileId = useActiveProfileId();
  const { mutateAsync } = useAdWatchedMutation();
  return {
    adWatched: (ad: Omit<AdWatchedInput, 'profileId'>) =>
      mutateAsync({ input: { ...ad, profileId: profileId ?? 0 } }),
  };
}
