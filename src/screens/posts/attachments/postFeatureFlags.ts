import { atom } from 'jotai';

import { useFirebaseRemoteConfig } from '#/hooks/remote-config/useFirebaseRemoteConfig';
import { useFlag } from '#/hooks/remote-config/useFlag';

const SongPollEnabledAtom = atom<boolean | null>(null);
const VideoUploadEnabledAtom = atom<boolean | null>(null);

export const useSongPollFF = () => ({
  isSongPollEnabled: useFlag(SongPollEnabledAtom, useFirebaseRemoteConfig().isSongPollEnabled),
});

export const useVideoUploadFF = () => ({
  isVideoUploadEnabled: useFlag(VideoUploadEnabledAtom, useFirebaseRemoteConfig().isVideoUploadEnabled),
});
