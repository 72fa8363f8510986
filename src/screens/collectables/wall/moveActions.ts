import type { AccessibilityActionEvent, AccessibilityProps } from 'react-native';

import { GridRowsQuantity } from '#/transformers/item/gridSlots';

const MOVES = [
  { name: 'left', label: 'Move left', key: 'ArrowLeft', by: -1 },
  { name: 'right', label: 'Move right', key: 'ArrowRight', by: 1 },
  { name: 'up', label: 'Move up', key: 'ArrowUp', by: -GridRowsQuantity },
  { name: 'down', label: 'Move down', key: 'ArrowDown', by: GridRowsQuantity },
];

export const MOVE_KEYS = MOVES.map(({ key }) => `Shift+${key}`).join(' ');

/** For the element that a screen reader focuses. */
export const moveActions = (move: (by: number) => void): AccessibilityProps => ({
  accessibilityActions: MOVES.map(({ name, label }) => ({ name, label })),
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => {
    const found = MOVES.find(({ name }) => name === nativeEvent.actionName);
    if (found) move(found.by);
  },
});

interface Key {
  key: string;
  shiftKey: boolean;
  preventDefault(): void;
}

/** For the view around it, where key presses arrive. */
export const moveKeys = (move: (by: number) => void) => ({
  onKeyDown(event: Key) {
    const found = event.shiftKey && MOVES.find(({ key }) => key === event.key);
    if (!found) return;
    event.preventDefault();
    move(found.by);
  },
});
