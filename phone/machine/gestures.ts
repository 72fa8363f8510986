import type { Device, NativeModule } from './Device';
import type { View } from './views/nodes';

const State = { undetermined: 0, failed: 1, began: 2, cancelled: 3, active: 4, end: 5 };
const Touches = { down: 1, move: 2, up: 3, cancelled: 4 };

/** To whom a gesture reports: a worklet, or the script. */
const REANIMATED = 1;

/** Pixels that a finger may move before it pulls. */
const SLOP = 10;
const LONG_PRESS_MS = 500;

interface Recogniser {
  name: string;
  tag: number;
  config: Record<string, any>;
  viewTag: number;
  actionType: number;
  state: number;
}

interface Finger {
  x: number;
  y: number;
  /** How far it has come since it touched the screen. */
  dx: number;
  dy: number;
}

export type Gestures = ReturnType<typeof createGestures>;

const isOutside = (value: number, start: number = -Infinity, end: number = Infinity) =>
  value < start || value > end;

function isFailedPan({ config }: Recogniser, { dx, dy }: Finger) {
  return (
    isOutside(dx, config.failOffsetXStart, config.failOffsetXEnd) ||
    isOutside(dy, config.failOffsetYStart, config.failOffsetYEnd)
  );
}

function isPan({ config }: Recogniser, { dx, dy }: Finger) {
  const limits = [
    config.activeOffsetXStart,
    config.activeOffsetXEnd,
    config.activeOffsetYStart,
    config.activeOffsetYEnd,
  ];
  if (limits.some((limit) => limit !== undefined)) {
    return isOutside(dx, limits[0], limits[1]) || isOutside(dy, limits[2], limits[3]);
  }
  return Math.hypot(dx, dy) >= (config.minDist ?? SLOP);
}

/** The native side of gesture handler: it tells from a finger's way which gesture was meant. */
export function createGestures({ tell, tree, worklets, timers }: Device) {
  const recognisers = new Map<number, Recogniser>();
  let touched: Recogniser[] = [];
  let finger: Finger = { x: 0, y: 0, dx: 0, dy: 0 };
  let timer = 0;

  function report({ tag, actionType, viewTag }: Recogniser, event: string, payload: object) {
    const body = { handlerTag: tag, numberOfPointers: 1, pointerType: 0, ...payload };
    if (actionType === REANIMATED) worklets.sendEvent({ tag: viewTag }, event, body);
    else tell(event, body);
  }

  function placeFinger({ viewTag }: Recogniser) {
    const family = tree.findFamily(viewTag);
    const view = family ? tree.positionOf(family) : { x: 0, y: 0 };
    const [absoluteX, absoluteY] = [finger.x + finger.dx, finger.y + finger.dy];
    return { x: absoluteX - view.x, y: absoluteY - view.y, absoluteX, absoluteY };
  }
  const describeFinger = (recogniser: Recogniser) => ({
    ...placeFinger(recogniser),
    translationX: finger.dx,
    translationY: finger.dy,
    velocityX: finger.dx * 3,
    velocityY: finger.dy * 3,
  });

  function enter(recogniser: Recogniser, state: number) {
    const { state: oldState } = recogniser;
    if (state === oldState) return;
    recogniser.state = state;
    report(recogniser, 'onGestureHandlerStateChange', { state, oldState, ...describeFinger(recogniser) });
    if (state === State.active)
      touched.forEach((other) => other !== recogniser && giveWay(other, recogniser));
  }

  const isAllowedBeside = ({ config }: Recogniser, { tag }: Recogniser) =>
    config.simultaneousHandlers?.includes(tag);

  function giveWay(recogniser: Recogniser, winner: Recogniser) {
    if (isAllowedBeside(recogniser, winner) || isAllowedBeside(winner, recogniser)) return;
    if (recogniser.state === State.active) enter(recogniser, State.cancelled);
    else if (recogniser.state === State.began) enter(recogniser, State.failed);
  }

  function tellTouches(eventType: number) {
    for (const recogniser of touched.filter(({ config }) => config.needsPointerData)) {
      const touch = { id: 0, ...placeFinger(recogniser) };
      report(recogniser, 'onGestureHandlerEvent', {
        eventType,
        state: recogniser.state,
        numberOfTouches: eventType === Touches.up ? 0 : 1,
        changedTouches: [touch],
        allTouches: [touch],
      });
    }
  }

  const inState = (state: number, name?: string) =>
    touched.filter((one) => one.state === state && (!name || one.name === name));

  // A gesture without rules of its own is led by its worklet.
  worklets.ui._setGestureState = (tag: number, state: number) => {
    const recogniser = recognisers.get(tag);
    if (recogniser) enter(recogniser, state);
  };

  const module: NativeModule = {
    createGestureHandler: (name: string, tag: number, config: object) =>
      void recognisers.set(tag, {
        name,
        tag,
        config,
        viewTag: 0,
        actionType: 0,
        state: State.undetermined,
      }),
    attachGestureHandler: (tag: number, viewTag: number, actionType: number) =>
      void Object.assign(recognisers.get(tag) ?? {}, { viewTag, actionType }),
    updateGestureHandler(tag: number, config: object) {
      const recogniser = recognisers.get(tag);
      if (recogniser) recogniser.config = { ...recogniser.config, ...config };
    },
    handleSetJSResponder() {},
    handleClearJSResponder() {},
    install: () => true,
    dropGestureHandler: (tag: number) => void recognisers.delete(tag),
    flushOperations() {},
  };

  return {
    module,
    /** A finger touches these views, from the outermost to the innermost. */
    down(path: View[], x: number, y: number) {
      finger = { x, y, dx: 0, dy: 0 };
      const depth = new Map(path.map(({ family }, index) => [family.tag, index]));
      touched = [...recognisers.values()]
        .filter(({ viewTag, config }) => depth.has(viewTag) && config.enabled !== false)
        .sort((a, b) => depth.get(b.viewTag)! - depth.get(a.viewTag)!);
      touched.forEach((recogniser) => (recogniser.state = State.undetermined));
      tellTouches(Touches.down);
      touched.forEach((recogniser) => enter(recogniser, State.began));
      const [long] = inState(State.began, 'LongPressGestureHandler');
      if (long) {
        const wait = long.config.minDurationMs ?? LONG_PRESS_MS;
        timer = timers.setTimeout(() => long.state === State.began && enter(long, State.active), wait);
      }
    },
    move(dx: number, dy: number) {
      finger = { ...finger, dx, dy };
      tellTouches(Touches.move);
      const isStill = Math.hypot(dx, dy) < SLOP;
      if (!isStill) {
        inState(State.began, 'TapGestureHandler').forEach((tap) => enter(tap, State.failed));
        inState(State.began, 'LongPressGestureHandler').forEach((press) => enter(press, State.failed));
      }
      for (const pan of inState(State.began, 'PanGestureHandler')) {
        if (isFailedPan(pan, finger)) enter(pan, State.failed);
        else if (pan.state === State.began && isPan(pan, finger)) enter(pan, State.active);
      }
      for (const recogniser of inState(State.active)) {
        report(recogniser, 'onGestureHandlerEvent', { state: State.active, ...describeFinger(recogniser) });
      }
    },
    up() {
      timers.clearTimeout(timer);
      tellTouches(Touches.up);
      const [tap] = inState(State.began, 'TapGestureHandler');
      if (tap) enter(tap, State.active);
      inState(State.active).forEach((recogniser) => enter(recogniser, State.end));
      inState(State.began).forEach((recogniser) => enter(recogniser, State.failed));
      touched = [];
    },
    /** Whether a gesture has taken the finger, which the views then no longer hear of. */
    hasTaken: () => inState(State.active).length > 0,
  };
}
