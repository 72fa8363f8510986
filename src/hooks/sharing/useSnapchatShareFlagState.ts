import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import { useFlag } from '#/hooks/remote-config/useFlag';
import { SnapchatShareEnabledAtom } from '#/states/Sharing/SnapchatShareEnabledAtom';

export const useSnapchatShareFlagState = () => ({
  isSnapchatShareEnabled: useFlag(SnapchatShareEnabledAtom, useFirebaseRemoteConfig().isSnapchatShareEnabled),
});
