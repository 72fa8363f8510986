import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType, PropsWithChildren, ReactElement } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFrame } from '#/platform/frame';
import { routeBoundRouter } from './routeBoundRouter';
import { SheetGrabber } from './SheetGrabber';

export type StackOptions = NativeStackNavigationOptions;

/** Android lets the contents of a fitted sheet grow beyond the screen, where nothing would scroll. */
function FittedContents({ children }: PropsWithChildren) {
  const { height } = useFrame();
  const { top } = useSafeAreaInsets();
  return <View style={{ maxHeight: height - top }}>{children}</View>;
}

/** Android's sheets have no grabber of their own. */
const layOutScreen = ({ options, children }: { options: StackOptions; children: ReactElement }) => (
  <>
    {options.sheetAllowedDetents === 'fitToContents' ? <FittedContents>{children}</FittedContents> : children}
    {options.presentation === 'formSheet' && options.sheetGrabberVisible && <SheetGrabber />}
  </>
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
