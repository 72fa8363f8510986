import { useAtomValue } from 'jotai';

import { GetAccessTokenDspSwqpToken, GetAccessTokenRoleLevel } from '#/states/User/accessTokenClaimsAtoms';
import {
  ActiveProfile,
  ActiveProfileIdAtom,
  ActiveProfileSocialMedia,
  ActiveProfileUuidAtom,
  IsPrivateProfileAtom,
  UserAtom,
  UserIdAtom,
  UserSettingsAtom,
} from '#/states/User/userAtoms';

export const useActiveUser = () => useAtomValue(UserAtom);
export const useUserSettings = () => useAtomValue(UserSettingsAtom);
export const useActiveProfile = () => useAtomValue(ActiveProfile);
export const useActiveProfileSocialMedia = () => useAtomValue(ActiveProfileSocialMedia);
export const useActiveProfileId = () => useAtomValue(ActiveProfileIdAtom);
export const useUserId = () => useAtomValue(UserIdAtom);
export const useActiveProfileUuid = () => useAtomValue(ActiveProfileUuidAtom);
export const useIsPrivateProfile = (profileId?: number | string | null) =>
  // oxlint-disable-next-line react/capitalized-calls -- it makes an atom, not an element
  useAtomValue(IsPrivateProfileAtom(profileId));
export const useIsAdminRoleLevel = () => useAtomValue(GetAccessTokenRoleLevel) === 'ADMIN';
export const useGetAccessTokenDspSwqpToken = () => useAtomValue(GetAccessTokenDspSwqpToken);
