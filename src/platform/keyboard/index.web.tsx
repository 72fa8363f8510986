import { useRef, useSyncExternalStore, type PropsWithChildren } from 'react';
import {
  ScrollView,
  type NativeSyntheticEvent,
  type TextInputKeyPressEventData,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import type { DerivedValue } from 'react-native-reanimated';

import { createSubject } from '#/platform/observable';
import type { FieldHandle, Keyboard, KeyboardAwareScrollViewProps } from './types';

const FIELDS = 'textarea, input:not([type=checkbox], [type=radio], [type=file], [type=range], [type=button])';

const isField = (target: EventTarget | null) => target instanceof HTMLElement && target.matches(FIELDS);

const shown = createSubject(false);

// A phone's keyboard comes and goes with the focus of a text field.
globalThis.document?.addEventListener('focusin', ({ target }) => shown.set(isField(target)));
globalThis.document?.addEventListener('focusout', ({ relatedTarget }) => shown.set(isField(relatedTarget)));

export const keyboard: Keyboard = {
  isShown: shown.current,
  subscribe: shown.subscribe,
  dismiss: () => isField(document.activeElement) && (document.activeElement as HTMLElement).blur(),
  preload: () => {},
};

export const useKeyboardShown = () => useSyncExternalStore(shown.subscribe, shown.current);

const NO_HEIGHT = { get: () => 0, value: 0 } as DerivedValue<number>;

/** The browser has no keyboard on the screen, so nothing is ever covered. */
export const useKeyboardHeight = () => NO_HEIGHT;

/** For `onKeyPress` of a multiline field, where Enter would otherwise only begin a new line. */
export const onEnter = (submit: () => void) => (event: NativeSyntheticEvent<TextInputKeyPressEventData>) => {
  const { key, shiftKey, isComposing, keyCode } = event.nativeEvent as unknown as KeyboardEvent;
  // Safari has ended the composition by then, and only the code tells whose key it was.
  if (key !== 'Enter' || shiftKey || isComposing || keyCode === 229) return;
  event.preventDefault();
  submit();
};

/** For what holds the buttons of a field, or the field as well: a press on them leaves it the focus. */
export const KEEPS_FOCUS = {
  onMouseDown: (event: MouseEvent) => isField(event.target) || event.preventDefault(),
} as ViewProps;

/** `keyboardDismissMode` counts each scroll here, also one that new results or messages cause while somebody types. */
export const PUT_AWAY_BY_DRAG = { onTouchMove: keyboard.dismiss };

export function focusNextField() {
  const fields = [...document.querySelectorAll<HTMLElement>(FIELDS)].filter(
    (field) => !field.matches(':disabled, [aria-hidden=true] *') && field.offsetParent,
  );
  const next = fields[fields.indexOf(document.activeElement as HTMLElement) + 1];
  if (next) next.focus();
  else keyboard.dismiss();
}

export const KeyboardProvider = ({ children }: PropsWithChildren) => children;

/** Scrolls to the focused field, also when the keyboard takes its room. A browser alone only looks after the line that is being written. */
export function KeyboardAwareScrollView({ bottomOffset = 0, style, ...props }: KeyboardAwareScrollViewProps) {
  const view = useRef<ScrollView>(null);
  const reveal = () => {
    const scroller = view.current?.getScrollableNode() as HTMLElement;
    const field = document.activeElement;
    if (!field || !isField(field) || !scroller.contains(field)) return;
    const room = scroller.getBoundingClientRect();
    const { top, bottom } = field.getBoundingClientRect();
    // Whatever is higher than the room stays with its beginning in view.
    scroller.scrollTop += Math.max(0, Math.min(bottom + bottomOffset - room.bottom, top - room.top));
  };
  return (
    <ScrollView
      {...props}
      ref={view}
      onFocus={reveal}
      onLayout={reveal}
      style={[style, { scrollPaddingBottom: bottomOffset } as ViewStyle]}
    />
  );
}

export const toFieldHandle = (field: FieldHandle) => field;
