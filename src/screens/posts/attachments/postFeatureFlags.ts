import { atom, useAtom, type PrimitiveAtom } from 'jotai';
import { useEffect } from 'react';

import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';

const SongPollEnabledAtom = atom<boolean | null>(null);
const VideoUploadEnabledAtom = atom<boolean | null>(null);

/** Read once: later changes take effect at the next start. */
function useFlag(flagAtom: PrimitiveAtom<boolean | null>, ask: () => Promise<boolean>) {
  const [isEnabled, setIsEnabled] = useAtom(flagAtom);
  useEffect(() => {
    if (isEnabled === null) ask().then(setIsEnabled, () => setIsEnabled(false));
  }, [isEnabled, ask, setIsEnabled]);
  return isEnabled === true;
}

export const useSongPollFF = () => ({
  isSongPollEnabled: useFlag(SongPollEnabledAtom, useFirebaseRemoteConfig().isSongPollEnabled),
});

export const useVideoUploadFF = () => ({
  isVideoUploadEnabled: useFlag(VideoUploadEnabledAtom, useFirebaseRemoteConfig().isVideoUploadEnabled),
});
