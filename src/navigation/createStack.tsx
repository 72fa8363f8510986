import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';

import { routeBoundRouter } from './routeBoundRouter';
import { SheetGrabber } from './SheetGrabber';

export type StackOptions = NativeStackNavigationOptions;

/** Android's sheets have no grabber of their own. */
const drawGrabber = ({ options, children }: { options: StackOptions; children: ReactElement }) => (
  <>
    {children}
    {options.presentation === 'formSheet' && options.sheetGrabberVisible && <SheetGrabber />}
  </>
);

/** Keeps the navigator's type, whose props depend on the stack's routes. */
function withDefaults<Stack>(navigator: Stack) {
  const Navigator = navigator as ComponentType<object>;
  const defaults = { screenLayout: drawGrabber, UNSTABLE_router: routeBoundRouter };
  return ((props) => <Navigator {...defaults} {...props} />) as typeof Navigator as Stack;
}

/** A stack of screens: the system's own on Android, one with the same options in the browser. */
export function createStack<ParamList extends ParamListBase>() {
  const stack = createNativeStackNavigator<ParamList>();
  return { ...stack, Navigator: withDefaults(stack.Navigator) };
}
