import type {
  AuthUserFragment,
  AuthUserSettingsFragment,
  SocialMediaFragment,
} from '#/api/oblune/graphql/generated';

export interface UserAccount {
  userId: number;
  email: string;
  usedSocialLogin: boolean;
}

export interface UserSettings {
  notifications: boolean;
  whatsAppNumber: string;
  supportEmail: string;
  termsAndConditionsURL?: string;
  privacyPolicyURL?: string;
}

export type SocialMedia = Required<Omit<SocialMediaFragment, '__typename'>>;

export const transformUserAccount = (user: AuthUserFragment | null | undefined): UserAccount | null =>
  user ? { userId: user.id, email: user.email, usedSocialLogin: user.usedSocialLogin } : null;

export const transformUserSettings = (
  settings: AuthUserSettingsFragment | null | undefined,
): UserSettings => ({
  notifications: settings?.notifications ?? false,
  whatsAppNumber: settings?.whatsAppNumber ?? '',
  supportEmail: settings?.supportEmail ?? '',
  termsAndConditionsURL: settings?.termsAndConditionsURL ?? undefined,
  privacyPolicyURL: settings?.privacyPolicyURL ?? undefined,
});

export function transformSocialMedia(links: SocialMediaFragment | null | undefined): SocialMedia | null {
  if (!links) return null;
  const { instagram = null, snapchat = null, tiktok = null, twitter = null, website = null } = links;
  return { instagram, snapchat, tiktok, twitter, website };
}
