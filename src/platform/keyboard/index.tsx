import { useEffect, useSyncExternalStore, type PropsWithChildren } from 'react';
import { Keyboard as SystemKeyboard, type TextInput, type ViewProps } from 'react-native';
import {
  KeyboardController,
  KeyboardEvents,
  KeyboardProvider as Provider,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
import { useDerivedValue, type DerivedValue } from 'react-native-reanimated';

import { createSubject } from '#/platform/observable';
import type { FieldHandle, Keyboard } from './types';

export { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

const shown = createSubject(KeyboardController.isVisible());

KeyboardEvents.addListener('keyboardDidShow', () => shown.set(true));
KeyboardEvents.addListener('keyboardDidHide', () => shown.set(false));

export const keyboard: Keyboard = {
  isShown: () => SystemKeyboard.isVisible(),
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

/** Longer than the keyboard's way down. */
const GONE_MS = 500;

/**
 * Where another window takes the keyboard, as the photo picker or a question of the system's, it is gone at once, and may
 * not come back. Only React Native tells: without this, everything would stay above a keyboard that isn't there.
 */
function LostKeyboard() {
  const { height } = useReanimatedKeyboardAnimation();
  useEffect(() => {
    const lower = () => SystemKeyboard.isVisible() || height.set(0);
    const subscription = SystemKeyboard.addListener('keyboardDidHide', () => setTimeout(lower, GONE_MS));
    return () => subscription.remove();
  }, [height]);
  return null;
}

/** On the phone, multiline fields submit by themselves, as `submitBehavior` says. */
export const onEnter = (_submit: () => void): ((event: object) => void) | undefined => undefined;

/** On the phone, buttons never take the focus from a field. */
export const KEEPS_FOCUS: ViewProps = {};

/** For what scrolls beside a field. */
export const PUT_AWAY_BY_DRAG = { keyboardDismissMode: 'on-drag' } as const;

/** A field that has the focus would ignore `focus`, though the system's back may have closed its keyboard. */
export const toFieldHandle = (field: TextInput): FieldHandle => ({
  focus: () => (field.isFocused() ? KeyboardController.setFocusTo('current') : field.focus()),
  blur: () => field.blur(),
  clear: () => field.clear(),
  isFocused: () => field.isFocused(),
});

export const focusNextField = () => KeyboardController.setFocusTo('next');

export const KeyboardProvider = ({ children }: PropsWithChildren) => (
  <Provider preload={false}>
    <LostKeyboard />
    {children}
  </Provider>
);
