import { useFocusEffect } from '@react-navigation/native';
import { useAtomValue, useSetAtom } from 'jotai';
import { useCallback } from 'react';

import { useIsPlayerActive } from '#/hooks/player/useAudioPlayerState';
import { MINI_PLAYER_ROOM, PLAYER_BOTTOM_TABS_GAP, TAB_BAR_HEIGHT } from '#/navigation/tabBarMetrics';
import { FloatingMessageMenuDataAtom } from '#/states/Chat/messageMenuAtoms';
import { UploadCardHeightAtom } from '#/states/Feed/feedAtoms';
import { FloatingButtonAtom } from '#/states/Navigation/floatingAtoms';

/** What the mini player and the card of a post on its way take above the tab bar. */
export function useFloatingRoom() {
  const playerRoom = useIsPlayerActive() ? MINI_PLAYER_ROOM : 0;
  const cardHeight = useAtomValue(UploadCardHeightAtom);
  return playerRoom + (cardHeight && cardHeight + PLAYER_BOTTOM_TABS_GAP);
}

/** The height at which toasts cover nothing that can be pressed. */
export function useToastRoom() {
  const room = useFloatingRoom() + (useAtomValue(FloatingButtonAtom)?.height ?? 0);
  // A message's menu lies over the tab bar too, and may reach down to where toasts are otherwise.
  if (useAtomValue(FloatingMessageMenuDataAtom)) return -TAB_BAR_HEIGHT;
  return room && room + PLAYER_BOTTOM_TABS_GAP;
}

/** Keeps toasts above the button that floats over a screen, up to `height`. */
export function useFloatingButton(height: number) {
  const setButton = useSetAtom(FloatingButtonAtom);
  useFocusEffect(
    useCallback(() => {
      const button = { height };
      setButton(button);
      // A screen that opens names its button before the one below loses the focus.
      return () => setButton((current) => (current === button ? null : current));
    }, [height, setButton]),
  );
}
