import type BottomSheet from '@gorhom/bottom-sheet';
import type { BottomSheetFlatListMethods } from '@gorhom/bottom-sheet';
import { createContext, useContext, useRef, type PropsWithChildren, type RefObject } from 'react';
import { useSharedValue, type SharedValue } from 'react-native-reanimated';

interface PlayerSheetControls {
  /** Where the sheet is: 0 at rest, 1 when it covers the player. It comes in from -1. */
  animatedIndex: SharedValue<number>;
  sheetRef: RefObject<BottomSheet | null>;
  /** The list of the sheet's first screen. */
  scrollRef: RefObject<BottomSheetFlatListMethods | null>;
}

const PlayerSheetControlsContext = createContext<PlayerSheetControls | null>(null);

interface Props {
  initialAnimatedIndex?: number;
}

/** Stands around the whole player, so that its header and its body follow the sheet too. */
export function PlayerSheetControlsProvider({
  initialAnimatedIndex = 0,
  children,
}: PropsWithChildren<Props>) {
  const animatedIndex = useSharedValue(initialAnimatedIndex);
  const sheetRef = useRef<BottomSheet>(null);
  const scrollRef = useRef<BottomSheetFlatListMethods>(null);
  return (
    <PlayerSheetControlsContext value={{ animatedIndex, sheetRef, scrollRef }}>
      {children}
    </PlayerSheetControlsContext>
  );
}

export function usePlayerSheetControls() {
  const controls = useContext(PlayerSheetControlsContext);
  if (!controls) throw new Error('usePlayerSheetControls must be used within a PlayerSheetControlsProvider');
  return controls;
}
