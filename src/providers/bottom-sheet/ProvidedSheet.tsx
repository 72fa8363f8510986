import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import {
  createContext,
  useContext,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { SheetSurface, type SheetSurfaceHandle } from '#/components/sheets/SheetSurface';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { AboveSheetContext } from '#/hooks/sheets/AboveSheetContext';
import type { BottomSheetMethods, BottomSheetOptions } from '#/hooks/sheets/bottomSheetContexts';
import { useFrame } from '#/platform/frame';

const SHIFT_MS = 200;

const FloatingPartContext = createContext<ReactNode>(null);

/** The handle's place is the one part of a sheet that isn't cut off at its edge. */
const FloatingPart = () => (
  <View>
    <View style={styles.floating}>{useContext(FloatingPartContext)}</View>
  </View>
);

export interface ProvidedSheetHandle extends SheetSurfaceHandle {
  translate: BottomSheetMethods['translate'];
}

interface Props {
  handle: Ref<ProvidedSheetHandle>;
  content: ReactNode;
  options: BottomSheetOptions;
  isClosing: boolean;
  onRequestClose(): void;
  onClosed(): void;
}

export function ProvidedSheet({ handle, content, options, ...closing }: Props) {
  const { label, rounded = true, showHandle = true, handleKeyboard = false } = options;
  const surfaceRef = useRef<SheetSurfaceHandle>(null);
  const [floatingPart, showAbove] = useState<ReactNode>(null);
  const [floatingHeight, setFloatingHeight] = useState(0);
  const { height } = useFrame();
  const { top } = useVerticalInsets();
  const shift = useSharedValue(0);
  const shifting = useAnimatedStyle(() => ({ marginTop: shift.get() }));
  useImperativeHandle(
    handle,
    () => ({
      expand: () => surfaceRef.current?.expand(),
      translate: ({ amount }) => shift.set(withTiming(amount, { duration: SHIFT_MS })),
    }),
    [shift],
  );

  return (
    <FloatingPartContext
      value={
        <View onLayout={({ nativeEvent }) => setFloatingHeight(nativeEvent.layout.height)}>
          {floatingPart}
        </View>
      }
    >
      <SheetSurface
        {...closing}
        surfaceRef={surfaceRef}
        label={label}
        followsKeyboard={handleKeyboard}
        handleComponent={showHandle ? undefined : FloatingPart}
        // What floats above has to stay on the screen.
        maxDynamicContentSize={floatingHeight > 0 ? height - top - floatingHeight : undefined}
        backgroundStyle={!rounded && { borderTopLeftRadius: 0, borderTopRightRadius: 0 }}
        style={shifting}
      >
        <BottomSheetScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          <AboveSheetContext value={showAbove}>{content}</AboveSheetContext>
        </BottomSheetScrollView>
      </SheetSurface>
    </FloatingPartContext>
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
});
