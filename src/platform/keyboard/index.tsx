import { useSyncExternalStore, type PropsWithChildren } from 'react';
import type { ViewProps } from 'react-native';
import {
  KeyboardController,
  KeyboardEvents,
  KeyboardProvider as Provider,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
import { useDerivedValue, type DerivedValue } from 'react-native-reanimated';

import { createSubject } from '#/platform/observable';
import type { Keyboard } from './types';

export { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

const shown = createSubject(KeyboardController.isVisible());

KeyboardEvents.addListener('keyboardDidShow', () => shown.set(true));
KeyboardEvents.addListener('keyboardDidHide', () => shown.set(false));

export const keyboard: Keyboard = {
  isShown: shown.current,
  subscribe: shown.subscribe,
  dismiss: () => void KeyboardController.dismiss(),
  preload: () => KeyboardController.preload(),
};

export const useKeyboardShown = () => useSyncExternalStore(shown.subscribe, shown.current);

/** How much of the screen the keyboard covers, while it moves as well. */
export function useKeyboardHeight(): DerivedValue<number> {
  const { height } = useReanimatedKeyboardAnimation();
  return useDerivedValue(() => Math.abs(height.get()));
}

/** On the phone, multiline fields submit by themselves, as `submitBehavior` says. */
export const onEnter = (_submit: () => void) => undefined;

/** On the phone, buttons never take the focus from a field. */
export const KEEPS_FOCUS: ViewProps = {};

export const focusNextField = () => KeyboardController.setFocusTo('next');

export const KeyboardProvider = ({ children }: PropsWithChildren) => (
  <Provider preload={false}>{children}</Provider>
);
