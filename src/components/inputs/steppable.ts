import type { AccessibilityActionEvent } from 'react-native';

type Step = 1 | -1;

interface KeyEvent {
  nativeEvent: { key: string };
  preventDefault(): void;
}

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];
const KEYS: Record<string, Step> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** Lets screen readers and arrow keys move a slider. The types of `View` don't include keys yet. */
export const steppable = (onStep: (step: Step) => void) => ({
  accessible: true,
  role: 'slider' as const,
  tabIndex: 0 as const,
  accessibilityActions: ACTIONS,
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
  onKeyDown(event: KeyEvent) {
    const step = KEYS[event.nativeEvent.key];
    if (!step) return;
    // Otherwise what the slider stands on scrolls.
    event.preventDefault();
    onStep(step);
  },
});
