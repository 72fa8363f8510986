import type { Device } from './Device';
import { SCREEN } from './views/layOut';
import type { Family } from './views/nodes';

const HEIGHT = 290;
const DURATION_MS = 250;

export type Keyboard = ReturnType<typeof createKeyboard>;

/** Comes with a field's focus, goes with it, and covers the foot of the screen. */
export function createKeyboard({ tree, tell, timers }: Pick<Device, 'tree' | 'tell' | 'timers'>) {
  let field: Family | null = null;
  let isShown = false;

  function tellMove(isOpen: boolean) {
    const height = isOpen ? HEIGHT : 0;
    const target = field?.tag ?? -1;
    const controllers = tree.families().filter(({ viewName }) => viewName === 'KeyboardControllerView');
    const move = { height, progress: isOpen ? 1 : 0, duration: DURATION_MS, target };
    for (const controller of controllers) {
      ['topKeyboardMoveStart', 'topKeyboardMove', 'topKeyboardMoveEnd'].forEach((type) =>
        tree.emit(controller, type, move),
      );
    }
    const state = { height, duration: DURATION_MS, timestamp: timers.now(), target, type: 'default' };
    const event = isOpen ? 'Show' : 'Hide';
    tell(`KeyboardController::keyboardWill${event}`, { ...state, appearance: 'dark' });
    tell(`KeyboardController::keyboardDid${event}`, { ...state, appearance: 'dark' });
    tell(`keyboardDid${event}`, {
      duration: 0,
      easing: 'keyboard',
      endCoordinates: { screenX: 0, screenY: SCREEN.height - height, width: SCREEN.width, height },
    });
  }

  function show(isOpen: boolean) {
    if (isShown === isOpen) return;
    isShown = isOpen;
    tellMove(isOpen);
  }

  function blur() {
    if (field?.current) tree.emit(field, 'topBlur');
    field = null;
    show(false);
  }

  // A field that leaves the screen takes the keyboard with it.
  tree.onMounted(() => {
    if (field && !field.current) blur();
  });

  return {
    field: () => field,
    isShown: () => isShown,
    /** The lowest part of the screen that can be seen and touched. */
    top: () => SCREEN.height - (isShown ? HEIGHT : 0),
    focus(next: Family) {
      if (field === next) return show(true);
      if (field?.current) tree.emit(field, 'topBlur');
      field = next;
      tree.emit(next, 'topFocus');
      show(true);
    },
    blur,
    /** As the system's back does it: the field keeps its focus. */
    hide: () => show(false),
  };
}
