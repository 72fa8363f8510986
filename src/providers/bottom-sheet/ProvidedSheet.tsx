import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { SheetSurface, type SheetSurfaceHandle } from '#/components/sheets/SheetSurface';
import type { BottomSheetMethods, BottomSheetOptions } from '#/hooks/sheets/bottomSheetContexts';

const SHIFT_MS = 200;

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
    <SheetSurface
      {...closing}
      surfaceRef={surfaceRef}
      label={label}
      followsKeyboard={handleKeyboard}
      handleComponent={showHandle ? undefined : null}
      backgroundStyle={!rounded && { borderTopLeftRadius: 0, borderTopRightRadius: 0 }}
      style={shifting}
    >
      <BottomSheetScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        {content}
      </BottomSheetScrollView>
    </SheetSurface>
  );
}
