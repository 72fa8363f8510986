import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import type { ShareContent } from '#/navigation/routes';

/** What an invitation to the app shares; nothing until the profile is known. */
export function useReferralContent(sourceScreen: string): ShareContent | null {
  const { t } = useLocalization();
  const profile = useActiveProfile();
  if (!profile?.id || !profile.handle) return null;
  return {
    contentVariant: 'referral',
    sourceScreen,
    deeplinkGenerationData: { referral: String(profile.id) },
    deeplinkShareData: {
      shareTitle: t('inviteFriendsSheet.shareLink.title', { handle: profile.handle }),
      shareDescription: t('inviteFriendsSheet.shareLink.description'),
      shareImage: '',
    },
  };
}
