import type { Device } from './Device';
import { INSETS, SCREEN } from './views/layOut';
import { forEachView, isField, isScrollView, type Family } from './views/nodes';

const HEIGHT = 290;
const DURATION_MS = 250;
const FRAMES = 4;
/** Until the system has brought the keyboard up. */
const DELAY_MS = 50;

const NO_FIELD = { x: 0, y: 0, width: 0, height: 0, absoluteX: 0, absoluteY: 0 };

export type Keyboard = ReturnType<typeof createKeyboard>;

/** Comes with a field's focus, goes with it, and covers the foot of the screen. */
export function createKeyboard({ tree, tell, timers }: Pick<Device, 'tree' | 'tell' | 'timers'>) {
  let field: Family | null = null;
  let isShown = false;
  let moves = 0;
  /** Of the field that had the focus last. */
  let target = -1;

  function tellControllers(type: string, payload: object) {
    const controllers = tree.families().filter(({ viewName }) => viewName === 'KeyboardControllerView');
    controllers.forEach((controller) => tree.emit(controller, type, payload));
  }

  const tellMove = (type: string, height: number, duration: number) =>
    tellControllers(type, { height, progress: height / HEIGHT, duration, target });

  const tellState = (event: string, height: number, duration: number) =>
    tell(`KeyboardController::keyboard${event}`, {
      height,
      duration,
      timestamp: Date.now(),
      target,
      type: 'default',
      appearance: 'dark',
    });

  function tellField() {
    if (!field?.current)
      return tellControllers('topFocusedInputLayoutChanged', {
        target: -1,
        parentScrollViewTarget: -1,
        layout: NO_FIELD,
      });
    const { x: absoluteX, y: absoluteY, width, height } = tree.positionOf(field);
    const { x, y } = field.current.layout!;
    let list = field.parent;
    while (list && !(isScrollView(list) && list.current!.props.scrollEnabled !== false)) list = list.parent;
    tellControllers('topFocusedInputLayoutChanged', {
      target,
      parentScrollViewTarget: list?.tag ?? -1,
      layout: { x, y, width, height, absoluteX, absoluteY },
    });
  }

  async function show(isOpen: boolean) {
    if (isShown === isOpen) return;
    isShown = isOpen;
    const move = ++moves;
    const height = isOpen ? HEIGHT : 0;
    const event = isOpen ? 'Show' : 'Hide';
    await timers.wait(DELAY_MS);
    if (move !== moves) return;
    tree.makeRoomForKeyboard(height);
    tellField();
    tellState(`Will${event}`, height, DURATION_MS);
    tell(`keyboardDid${event}`, {
      duration: 0,
      easing: 'keyboard',
      endCoordinates: { screenX: 0, screenY: SCREEN.height - height, width: SCREEN.width, height },
    });
    tellMove('topKeyboardMoveStart', height, DURATION_MS);
    for (let frame = 1; frame <= FRAMES; frame++) {
      await timers.wait(DURATION_MS / FRAMES);
      if (move !== moves) return;
      const part = frame / FRAMES;
      tellMove('topKeyboardMove', HEIGHT * (isOpen ? part : 1 - part), DURATION_MS);
    }
    tellState(`Did${event}`, height, DURATION_MS);
    tellMove('topKeyboardMoveEnd', height, DURATION_MS);
  }

  /** The keyboard stays where it is, and yet says whose it is now. */
  function changeHands() {
    tellField();
    tellMove('topKeyboardMoveStart', HEIGHT, 0);
    tellMove('topKeyboardMoveEnd', HEIGHT, 0);
    tellState('WillShow', HEIGHT, 0);
    tellState('DidShow', HEIGHT, 0);
  }

  function blur() {
    if (field?.current) tree.emit(field, 'topBlur');
    field = null;
    void show(false);
  }

  function focus(next: Family) {
    if (field !== next) {
      const before = field;
      if (before?.current) tree.emit(before, 'topBlur');
      field = next;
      target = next.tag;
      tree.emit(next, 'topFocus');
      if (before && isShown) changeHands();
    }
    void show(true);
  }

  // A field that leaves the screen takes the keyboard with it.
  tree.onMounted(() => {
    if (field && !field.current) blur();
  });

  return {
    field: () => field,
    isShown: () => isShown,
    /** The lowest part of the screen that can be seen and touched. */
    top: () => SCREEN.height - (isShown ? HEIGHT : INSETS.bottom),
    focus,
    /** Without a further field, everything stays as it is. */
    focusNeighbour(step: 1 | -1) {
      if (!field?.current) return;
      let window = field;
      while (window.parent && window.viewName !== 'RCTModalHostView') window = window.parent;
      const fields: Family[] = [];
      forEachView(window.current!, (view) => {
        if (view.family === field || (isField(view) && view.props.editable !== false))
          fields.push(view.family);
      });
      const next = fields[fields.indexOf(field) + step];
      if (next) focus(next);
    },
    blur,
    /** As the system's back does it: the field keeps its focus. */
    hide: () => void show(false),
    /** For a field that has the focus already. */
    reopen: () => void (field?.current && show(true)),
    /** Another window has it now: it is gone at once, and only the changed layout tells. */
    takeAway() {
      if (!isShown) return;
      isShown = false;
      moves++;
      tree.makeRoomForKeyboard(0);
      tell('keyboardDidHide', {
        duration: 0,
        easing: 'keyboard',
        endCoordinates: { screenX: 0, screenY: SCREEN.height, width: SCREEN.width, height: 0 },
      });
    },
  };
}
