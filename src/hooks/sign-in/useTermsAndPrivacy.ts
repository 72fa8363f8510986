import { ServiceSettings } from '#/core/settings/buildConstants';
import { useLinking } from '#/hooks/navigation/useLinking';

/** The pages that people agree to by signing in. */
export function useTermsAndPrivacy() {
  const open = useLinking();
  return {
    openTerms: () => open(ServiceSettings.termsUrl),
    openPrivacy: () => open(ServiceSettings.privacyPolicyUrl),
  };
}
