import {
  BottomSheetFlatList,
  BottomSheetScrollView,
  BottomSheetView,
  useBottomSheetScrollableCreator,
} from '@gorhom/bottom-sheet';
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  useContext,
  useEffect,
  useId,
  useImperativeHandle,
  useState,
  useSyncExternalStore,
  type PropsWithChildren,
  type ReactNode,
  type Ref,
} from 'react';
import { Keyboard, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { createSheetSession } from '#/hooks/sheets/createSheetSession';
import { SheetHostContext } from '#/hooks/sheets/SheetHostContext';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { useOnScreenBlur } from '#/hooks/sheets/useOnScreenBlur';
import { SheetSurface, type SheetOptions } from './SheetSurface';

export interface BottomSheetModalHandle<Data = undefined> {
  /** Opens the sheet with the data that its content reads; an open sheet gets the new data. */
  present(...data: undefined extends Data ? [data?: Data] : [data: Data]): void;
  /** `then` runs once the sheet has left the screen: the place for whatever follows. */
  close(then?: () => void): void;
}

export interface BottomSheetModalProps<Data> extends SheetOptions {
  bottomSheetRef: Ref<BottomSheetModalHandle<Data>>;
  children: ReactNode | ((props: { data: Data | undefined }) => ReactNode);
  /** Closes the sheet when its screen loses focus; true when not given. */
  closeOnBlur?: boolean;
  /** The sheet has left the screen, whatever closed it. */
  onClose?(): void;
}

/** A sheet over everything, as high as its content, driven through its handle. */
export function BottomSheetModal<Data = undefined>({
  bottomSheetRef,
  children,
  closeOnBlur = true,
  onClose,
  ...options
}: BottomSheetModalProps<Data>) {
  const host = useContext(SheetHostContext);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const key = useId();
  const [session] = useState(() => createSheetSession<Data | undefined>());
  const shown = useSyncExternalStore(session.subscribe, session.current);

  useImperativeHandle(
    bottomSheetRef,
    () => ({
      present(data?: Data) {
        if (!host) throw new Error('A modal sheet needs a SheetHost above it');
        Keyboard.dismiss();
        session.present(data);
      },
      close: session.close,
    }),
    [host, session],
  );
  useOnScreenBlur(() => {
    if (closeOnBlur) session.close();
  });

  const sheet = shown && (
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={route}>
        <SheetSurface
          {...options}
          key={shown.id}
          isClosing={shown.isClosing}
          onRequestClose={session.choose}
          onClosed={() => {
            session.settle();
            onClose?.();
          }}
        >
          {typeof children === 'function' ? children({ data: shown.data }) : children}
        </SheetSurface>
      </NavigationRouteContext>
    </NavigationContext>
  );
  const isModal = !!shown && !shown.isClosing && options.showBackdrop !== false;

  useEffect(() => {
    if (sheet) host?.draw(key, sheet, isModal);
    else host?.remove(key);
  });

  useEffect(
    () => () => {
      host?.remove(key);
      session.settle();
    },
    [host, key, session],
  );

  return null;
}

interface SheetViewProps {
  containerStyle?: StyleProp<ViewStyle>;
}

function SheetView({ containerStyle, children }: PropsWithChildren<SheetViewProps>) {
  const paddingBottom = useFormSheetBottomPadding();
  // The view ignores a style list's entries after the second.
  const style = StyleSheet.flatten([styles.view, { paddingBottom }, containerStyle]);
  return <BottomSheetView style={style}>{children}</BottomSheetView>;
}

/** The sheet's padded content, whose height the sheet takes. */
BottomSheetModal.View = SheetView;
/** Scrolls inside the sheet; pulled down at its top, it pulls the sheet. */
BottomSheetModal.ScrollView = BottomSheetScrollView;
BottomSheetModal.FlatList = BottomSheetFlatList;
/** For lists of other kinds: what to give them as `renderScrollComponent`. */
BottomSheetModal.useScrollComponent = useBottomSheetScrollableCreator;

const styles = StyleSheet.create({
  view: { paddingTop: 24, paddingHorizontal: 16 },
});
