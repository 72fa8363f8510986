import BottomSheet, { type BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import { Easing, useAnimatedReaction, useSharedValue, type SharedValue } from 'react-native-reanimated';

import { SHEET_GESTURES } from '#/components/sheets/sheetGestures';
import { useHandleGoBack } from '#/hooks/navigation/useHandleGoBack';
import type { GeneralParamList } from '#/navigation/routes';
import { useSheetWheel } from '#/platform/sheet-wheel';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { MainStyles } from '#/theme/layout';
import { usePlayerSheetControls } from '../PlayerSheetControls';
import { useRegisterPlayerSheetRouteListener } from './playerSheetActiveRoute';
import { PlayerBottomSheetStyles } from './playerSheetStyles';
import { PlayerStackNavigator } from './PlayerStackNavigator';
import { useOnSheetRaised } from './useOnSheetRaised';
import { usePlayerSheetSnapPoints } from './usePlayerSheetSnapPoints';

/** The player slides in first. */
const COMES_AFTER_MS = 300;

const SLIDE = { duration: 300, easing: Easing.out(Easing.cubic) };

interface Props {
  focused: boolean;
  destination?: GeneralParamList['ItemInitialisedContextPlayer']['destination'];
}

/** Rests low under the player, or covers it. It is never closed. */
export function PlayerBottomSheet(props: Props) {
  const [isThere, setIsThere] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsThere(true), COMES_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return isThere && <Sheet {...props} />;
}

function Sheet({ focused, destination }: Props) {
  const startsRaised = destination !== undefined;
  const { animatedIndex, sheetRef } = usePlayerSheetControls();
  const { snapPoints } = usePlayerSheetSnapPoints();
  const { navigatorRef } = useRegisterPlayerSheetRouteListener({ focused });
  const isRaised = useIsRaised(animatedIndex, startsRaised);

  const raise = () => sheetRef.current?.snapToIndex(1);
  const lower = () => sheetRef.current?.snapToIndex(0);
  useHandleAutoplay({ isParentScreenClosed: !focused });
  // Offline, the sheet disappears, even while it is raised.
  useEffect(() => () => animatedIndex.set(0), [animatedIndex]);
  const contentRef = useSheetWheel({ isRaised, raise, lower });

  // First goes back through the sheet's own screens, then lowers the sheet; after that the app's stack closes
  // the player.
  useHandleGoBack(() => {
    if (navigatorRef.isReady() && navigatorRef.canGoBack()) navigatorRef.goBack();
    else if (isRaised()) lower();
    else return false;
    return true;
  });

  return (
    <BottomSheet
      {...SHEET_GESTURES}
      ref={sheetRef}
      index={startsRaised ? 1 : 0}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      enablePanDownToClose={false}
      animatedIndex={animatedIndex}
      animationConfigs={SLIDE}
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      handleComponent={SheetHandle}
      backgroundComponent={SheetBackground}
    >
      <View ref={contentRef} style={MainStyles.fill}>
        <PlayerStackNavigator ref={navigatorRef} />
      </View>
    </BottomSheet>
  );
}

/**
 * Whether the sheet is up or rising, so that a second press of back treats a falling sheet as one that is
 * down. The library's own events miss a movement that reverses.
 */
function useIsRaised(animatedIndex: SharedValue<number>, startsRaised: boolean) {
  const isRaised = useSharedValue(startsRaised);
  useAnimatedReaction(
    () => Math.max(0, animatedIndex.get()),
    (index, before) => {
      if (before !== null && index !== before) isRaised.set(index > before);
    },
  );
  return () => isRaised.get();
}

/** The library's own is announced as an adjustable control. */
const SheetBackground = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[style, PlayerBottomSheetStyles.backgroundStyle]} />
);

/**
 * Browsers retarget a touch to the nearest tappable element; without one here, a drag would begin beside it.
 */
const SheetHandle = () => (
  <Pressable accessible={false} focusable={false} style={PlayerBottomSheetStyles.handleContainer}>
    <View style={PlayerBottomSheetStyles.handleIndicator} />
  </Pressable>
);

const setHeld = (isHeld: boolean) =>
  void (isHeld ? AudioPlayerService.pauseAutoplay() : AudioPlayerService.resumeAutoplay());

/** The queue stops after the active track while somebody reads the sheet. */
function useHandleAutoplay({ isParentScreenClosed }: { isParentScreenClosed: boolean }) {
  // In browsers, a sheet that another screen covers has no height, as if it were raised.
  useOnSheetRaised((isRaised) => setHeld(isRaised && !isParentScreenClosed));
  useEffect(() => (isParentScreenClosed ? undefined : () => setHeld(false)), [isParentScreenClosed]);
}
