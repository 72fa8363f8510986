import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import {
  useRef,
  useState,
  useSyncExternalStore,
  type Context,
  type PropsWithChildren,
  type ReactNode,
} from 'react';
import { Keyboard } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Coverable } from '#/components/sheets/Coverable';
import { SheetSurface, type SheetSurfaceHandle } from '#/components/sheets/SheetSurface';
import { createSheetSession } from '#/hooks/sheets/createSheetSession';
import {
  MainBottomSheetContext,
  type BottomSheetMethods,
  type BottomSheetOptions,
} from '#/hooks/sheets/bottomSheetContexts';

const SHIFT_MS = 200;

interface BottomSheetProviderProps {
  Context?: Context<BottomSheetMethods>;
}

/** Owns one sheet, drawn above its children, that everything inside opens with content of its own. */
export function BottomSheetProvider({
  Context = MainBottomSheetContext,
  children,
}: PropsWithChildren<BottomSheetProviderProps>) {
  const surfaceRef = useRef<SheetSurfaceHandle>(null);
  const shift = useSharedValue(0);
  const shifting = useAnimatedStyle(() => ({ marginTop: shift.get() }));
  const [session] = useState(() => createSheetSession<{ content: ReactNode; options: BottomSheetOptions }>());
  const shown = useSyncExternalStore(session.subscribe, session.current);
  const [methods] = useState<BottomSheetMethods>(() => ({
    openBottomSheet(content, options = {}) {
      Keyboard.dismiss();
      shift.set(0);
      session.present({ content, options });
    },
    closeBottomSheet: session.close,
    expandBottomSheet: () => surfaceRef.current?.expand(),
    translate: ({ amount }) => shift.set(withTiming(amount, { duration: SHIFT_MS })),
  }));
  const { label, rounded = true, showHandle = true, handleKeyboard = false } = shown?.data.options ?? {};

  return (
    <Context value={methods}>
      <Coverable isCovered={!!shown && !shown.isClosing}>{children}</Coverable>
      {shown && (
        <SheetSurface
          key={shown.id}
          surfaceRef={surfaceRef}
          isClosing={shown.isClosing}
          label={label}
          followsKeyboard={handleKeyboard}
          handleComponent={showHandle ? undefined : null}
          backgroundStyle={!rounded && { borderTopLeftRadius: 0, borderTopRightRadius: 0 }}
          style={shifting}
          onRequestClose={session.close}
          onClosed={session.settle}
        >
          <BottomSheetScrollView
            bounces={false}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
          >
            {shown.data.content}
          </BottomSheetScrollView>
        </SheetSurface>
      )}
    </Context>
  );
}
