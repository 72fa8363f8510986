import { useAtomValue } from 'jotai';
import { useContext } from 'react';

import type { GeneralParamList } from '#/navigation/routes';
import { CurrentRouteNameAtom } from '#/states/Navigation/navigationAtoms';
import {
  DebouncedFocusedPlayableItemAtom,
  IsDebouncingFocusedPlayableItemAtom,
} from '#/states/Player/focusedItemAtoms';
import { PlayingStateAtom } from '#/states/Player/playbackAtoms';
import {
  ActivePlayableItemAtom,
  ActivePlaylistIndexAtom,
  IsActivePlayerItemDefinedAtom,
} from '#/states/Player/playerContextAtoms';
import { NativePlayerContext } from './NativePlayerContext';

export const useIsPlayerActive = () => useAtomValue(IsActivePlayerItemDefinedAtom);
export const useActivePlayable = () => useAtomValue(ActivePlayableItemAtom);
export const useDebouncedFocusedPlayableItem = () => useAtomValue(DebouncedFocusedPlayableItemAtom);
export const useIsDebouncingFocusedPlayableItem = () => useAtomValue(IsDebouncingFocusedPlayableItemAtom);

/** Whether the queue plays, or will as soon as it can. */
export const useOptimisticPlaying = () => useAtomValue(PlayingStateAtom);

export const useAudioPlayerState = () => ({
  ...useContext(NativePlayerContext),
  isPlayerActive: useIsPlayerActive(),
  activePlaylistIdx: useAtomValue(ActivePlaylistIndexAtom),
  activePlayable: useActivePlayable(),
  isDebouncingFocusedPlayable: useIsDebouncingFocusedPlayableItem(),
  debouncedFocusedPlayableItem: useDebouncedFocusedPlayableItem(),
  isPlayerFocused:
    useAtomValue(CurrentRouteNameAtom) === ('CurrentContextPlayer' satisfies keyof GeneralParamList),
});
