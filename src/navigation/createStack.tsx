import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType, PropsWithChildren, ReactElement } from 'react';
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFrame } from '#/platform/frame';
import { useKeyboardHeight } from '#/platform/keyboard';
import { MainStyles } from '#/theme/layout';
import { routeBoundRouter } from './routeBoundRouter';
import { SheetGrabber } from './SheetGrabber';

export type StackOptions = NativeStackNavigationOptions;

interface SheetContentsProps extends PropsWithChildren {
  /** As high as its contents. */
  isFitted: boolean;
}

/**
 * Android lifts a sheet above the keyboard only as far as there is room over it, and lets the contents of a fitted one
 * grow beyond the screen, where nothing would scroll.
 */
function SheetContents({ isFitted, children }: SheetContentsProps) {
  const { height } = useFrame();
  const { top } = useSafeAreaInsets();
  const room = height - top;
  const keyboardHeight = useKeyboardHeight();
  const laidOut = useSharedValue(0);
  const ownHeight = useSharedValue(0);
  useAnimatedReaction(
    // A fitted sheet would grow by the room that it leaves for the keyboard.
    () => (isFitted && ownHeight.get() > 0 && keyboardHeight.get() > 0 ? null : laidOut.get()),
    (own) => {
      if (own !== null) ownHeight.set(own);
    },
  );
  const aboveKeyboard = useAnimatedStyle(() => {
    const own = Math.min(ownHeight.get(), room);
    const free = room - keyboardHeight.get();
    const paddingBottom = Math.max(0, own - free);
    // The system has reckoned with the sheet's own height, so it stays.
    return isFitted
      ? { paddingBottom, maxHeight: own === 0 ? room : Math.max(own, free) }
      : { paddingBottom };
  });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => laidOut.set(nativeEvent.layout.height)}
      style={[!isFitted && MainStyles.fill, aboveKeyboard]}
    >
      {children}
    </Animated.View>
  );
}

/** Android's sheets have no grabber of their own. */
const layOutScreen = ({ options, children }: { options: StackOptions; children: ReactElement }) =>
  options.presentation === 'formSheet' ? (
    <>
      <SheetContents isFitted={options.sheetAllowedDetents === 'fitToContents'}>{children}</SheetContents>
      {options.sheetGrabberVisible && <SheetGrabber />}
    </>
  ) : (
    children
  );

/** Keeps the navigator's type, whose props depend on the stack's routes. */
function withDefaults<Stack>(navigator: Stack) {
  const Navigator = navigator as ComponentType<object>;
  const defaults = { screenLayout: layOutScreen, UNSTABLE_router: routeBoundRouter };
  return ((props) => <Navigator {...defaults} {...props} />) as typeof Navigator as Stack;
}

/** A stack of screens: the system's own on Android, one with the same options in the browser. */
export function createStack<ParamList extends ParamListBase>() {
  const stack = createNativeStackNavigator<ParamList>();
  return { ...stack, Navigator: withDefaults(stack.Navigator) };
}
