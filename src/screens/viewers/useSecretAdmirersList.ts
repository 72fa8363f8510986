import {
  useSecretAdmirersPaywallQuery,
  type SecretAdmirersPaywallQuery,
} from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformSecretAdmirers } from '#/transformers/viewers/secretAdmirers';

const toAdmirers = ({ secretAdmirers }: SecretAdmirersPaywallQuery) =>
  transformSecretAdmirers(secretAdmirers);

/** People who have shown interest in the user today. */
export function useSecretAdmirersList() {
  const profileId = useActiveProfileId();
  return useSecretAdmirersPaywallQuery(
    { profileId: profileId! },
    { enabled: profileId !== undefined, select: toAdmirers },
  );
}
