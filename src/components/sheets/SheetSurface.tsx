import BottomSheet, { type BottomSheetBackgroundProps, type BottomSheetProps } from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';

import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useHandleGoBack } from '#/hooks/navigation/useHandleGoBack';
import { addModalSheet } from '#/hooks/sheets/modalSheets';
import { Color, FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import { SheetContext } from './SheetContext';
import { SHEET_GESTURES } from './sheetGestures';
import { useDialogFocus } from './useDialogFocus';

const SLIDE_MS = 300;
const SLIDE = { duration: SLIDE_MS, easing: Easing.out(Easing.cubic) };
const BACKDROP_OPACITY = 0.7;

export interface SheetOptions extends Pick<
  BottomSheetProps,
  | 'snapPoints'
  | 'enableDynamicSizing'
  | 'maxDynamicContentSize'
  | 'enablePanDownToClose'
  | 'enableContentPanningGesture'
  | 'animatedPosition'
> {
  /** Names the sheet for screen readers. */
  label?: string;
  /** `null` hides the drag handle. */
  handleComponent?: BottomSheetProps['handleComponent'];
  /** Lifts the sheet with the keyboard of its text fields; true when not given. */
  followsKeyboard?: boolean;
  /** Without it, what lies behind stays in reach. */
  showBackdrop?: boolean;
  backgroundStyle?: BottomSheetProps['backgroundStyle'];
  style?: BottomSheetProps['style'];
}

export interface SheetSurfaceHandle {
  expand(): void;
}

interface SheetSurfaceProps extends SheetOptions {
  surfaceRef?: Ref<SheetSurfaceHandle>;
  isClosing: boolean;
  /** Something in the sheet was pressed that closes it. `then` runs once it has left the screen. */
  onRequestClose(then?: () => void): void;
  /** The sheet has left the screen, whatever closed it. */
  onClosed(): void;
  children: ReactNode;
}

/** An open sheet: it slides in when it appears, follows the finger and slides out while `isClosing`. */
export function SheetSurface({
  surfaceRef,
  isClosing,
  label = 'Bottom sheet',
  showBackdrop = true,
  followsKeyboard = true,
  enablePanDownToClose = true,
  snapPoints,
  enableDynamicSizing = !snapPoints,
  handleComponent = SheetHandle,
  backgroundStyle,
  onRequestClose,
  onClosed,
  children,
  ...options
}: SheetSurfaceProps) {
  const sheetRef = useRef<BottomSheet>(null);
  const dialogRef = useDialogFocus(showBackdrop);
  const position = useSharedValue(-1);
  useImperativeHandle(surfaceRef, () => ({ expand: () => sheetRef.current?.expand() }), []);
  const { top } = useVerticalInsets();
  const handleClosed = useEffectEvent(onClosed);
  useHandleGoBack(() => {
    if (enablePanDownToClose) onRequestClose();
    return showBackdrop || enablePanDownToClose;
  });

  const isInTheWay = showBackdrop && !isClosing;
  useEffect(() => (isInTheWay ? addModalSheet() : undefined), [isInTheWay]);

  useEffect(() => {
    if (!isClosing) return;
    sheetRef.current?.forceClose();
    // A sheet that had not come in yet has no way out to report.
    const timer = setTimeout(() => handleClosed(), SLIDE_MS + 100);
    return () => clearTimeout(timer);
  }, [isClosing]);

  return (
    <>
      {showBackdrop && (
        <SheetBackdrop position={position} onPress={enablePanDownToClose ? onRequestClose : undefined} />
      )}
      <BottomSheet
        {...options}
        {...SHEET_GESTURES}
        ref={sheetRef}
        snapPoints={snapPoints}
        enableDynamicSizing={enableDynamicSizing}
        enablePanDownToClose={enablePanDownToClose}
        topInset={top}
        // Or it would stay where the keyboard had lifted it.
        keyboardBlurBehavior="restore"
        animationConfigs={SLIDE}
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        handleComponent={handleComponent}
        backgroundComponent={SheetBackground}
        backgroundStyle={[styles.background, backgroundStyle]}
        animatedIndex={position}
        onClose={onClosed}
      >
        <View
          ref={dialogRef}
          role="dialog"
          aria-modal={showBackdrop}
          aria-label={label}
          tabIndex={-1}
          collapsable={false}
          pointerEvents={isClosing ? 'none' : 'auto'}
          style={styles.dialog}
        >
          <SheetContext value={{ followsKeyboard, close: onRequestClose }}>{children}</SheetContext>
        </View>
      </BottomSheet>
    </>
  );
}

function SheetBackdrop({ position, onPress }: { position: SharedValue<number>; onPress?(): void }) {
  const dimming = useAnimatedStyle(() => ({
    opacity: interpolate(position.get(), [-1, 0], [0, BACKDROP_OPACITY], 'clamp'),
  }));
  // The second tap of a double tap falls on the backdrop and must not close what the first one opened.
  const handlePress = () => {
    if (position.get() > -0.1) onPress?.();
  };
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, dimming]}>
      <Pressable accessible={false} focusable={false} style={StyleSheet.absoluteFill} onPress={handlePress} />
    </Animated.View>
  );
}

const SheetBackground = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);

/**
 * Browsers retarget a touch to the nearest tappable element; without one here, a drag would begin beside it.
 */
function SheetHandle() {
  return (
    <Pressable accessible={false} focusable={false} style={styles.handle}>
      <View style={styles.bar} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  background: {
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    borderCurve: 'continuous',
    backgroundColor: FORM_SHEET_BACKGROUND_COLOR,
  },
  backdrop: { backgroundColor: Color.BLACK },
  dialog: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
  handle: { alignItems: 'center', paddingVertical: 8 },
  bar: { width: 36, height: 5, borderRadius: 4, backgroundColor: Color.WHITE_50 },
});
