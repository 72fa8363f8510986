import type { AccessibilityActionEvent, AccessibilityProps } from 'react-native';

import { getTranslation } from '#/localization/translator';
import { GridRowsQuantity } from '#/transformers/item/gridSlots';

const MOVES = [
  { name: 'left', key: 'ArrowLeft', by: -1 },
  { name: 'right', key: 'ArrowRight', by: 1 },
  { name: 'up', key: 'ArrowUp', by: -GridRowsQuantity },
  { name: 'down', key: 'ArrowDown', by: GridRowsQuantity },
] as const;

export const MOVE_KEYS = MOVES.map(({ key }) => `Shift+${key}`).join(' ');

/** For the element that a screen reader focuses. */
export const moveActions = (move: (by: number) => void): AccessibilityProps => ({
  accessibilityActions: MOVES.map(({ name }) => ({ name, label: getTranslation(`editGrid.moves.${name}`) })),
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
