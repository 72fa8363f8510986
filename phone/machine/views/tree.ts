import { later } from '../timers';
import { createLayout } from './layOut';
import { forEachView, isScrollView, type Family, type Layout, type View } from './nodes';

/** Event priorities as React numbers them. */
export const Priority = { discrete: 2, continuous: 8, default: 16, idle: 268435456 };

type Dispatch = (instanceHandle: unknown, type: string, payload: object) => void;
type Listener = (family: Family, type: string, payload: any) => void;
type OnCommand = (family: Family, name: string, args: any[]) => void;

interface Event {
  family: Family;
  type: string;
  payload: object;
  priority: number;
}

export type ViewTree = ReturnType<typeof createViewTree>;

const isSame = (a: Layout | undefined, b: Layout | undefined) =>
  !!a && !!b && a.x === b.x && a.y === b.y && a.width === b.width && a.height === b.height;

/** What stands on the screen, and the events that its views send to the script. */
export function createViewTree() {
  const roots = new Map<
    number,
    { children: View[]; families: Set<Family>; layOut: ReturnType<typeof createLayout> }
  >();
  const listeners = new Set<Listener>();
  const mountListeners = new Set<(mounted: Family[], present: Set<Family>) => void>();
  let dispatch: Dispatch | null = null;
  let onCommand: OnCommand = () => {};
  let priority = Priority.default;
  let queue: Event[] = [];
  let keyboardHeight = 0;

  /** All events that have gathered reach the script in one go. */
  function flush() {
    const events = queue;
    queue = [];
    for (const event of events) {
      priority = event.priority;
      try {
        dispatch!(event.family.instanceHandle, event.type, { target: event.family.tag, ...event.payload });
      } finally {
        priority = Priority.default;
      }
    }
  }

  /** Tells the script about something that happened to a view. */
  function emit(family: Family, type: string, payload: object = {}, urgency = Priority.discrete) {
    if (!dispatch) return;
    if (queue.length === 0) later(flush);
    queue.push({ family, type, payload, priority: urgency });
    listeners.forEach((listener) => listener(family, type, payload));
  }

  function tellLayout({ family, props, layout }: View) {
    if (!layout || isSame(family.layout, layout)) return;
    family.layout = layout;
    if (props.onLayout) emit(family, 'topLayout', { layout: { ...layout } }, Priority.default);
  }

  function commit(rootTag: number, children: View[]) {
    const before = roots.get(rootTag);
    const layOut = before?.layOut ?? createLayout();
    layOut(children, keyboardHeight);
    const families = new Set<Family>();
    const mounted: Family[] = [];
    for (const root of children) {
      forEachView(root, (view, parent) => {
        const { family } = view;
        families.add(family);
        if (!family.current) mounted.push(family);
        family.current = view;
        family.parent = parent?.family ?? null;
        tellLayout(view);
      });
    }
    before?.families.forEach((family) => {
      if (!families.has(family)) family.current = null;
    });
    roots.set(rootTag, { children, families, layOut });
    mountListeners.forEach((listener) => listener(mounted, families));
  }

  /** Animations change the layout past the script. */
  function layOutAgain() {
    for (const { children, layOut } of roots.values()) {
      layOut(children, keyboardHeight);
      children.forEach((child) => forEachView(child, tellLayout));
    }
  }

  function makeRoomForKeyboard(height: number) {
    keyboardHeight = height;
    layOutAgain();
  }

  /** Where a view is on the screen. */
  function positionOf(family: Family, { withScroll = true } = {}): Layout {
    let x = 0;
    let y = 0;
    for (let at: Family | null = family; at?.current; at = at.parent) {
      const shift = shiftOf(at, withScroll);
      x += (at.current.layout?.x ?? 0) + shift.x;
      y += (at.current.layout?.y ?? 0) + shift.y;
      if (at.viewName === 'RCTModalHostView') break;
    }
    const { width = 0, height = 0 } = family.current?.layout ?? {};
    return { x, y, width, height };
  }

  return {
    roots,
    emit,
    commit,
    layOutAgain,
    makeRoomForKeyboard,
    positionOf,
    families: () => [...roots.values()].flatMap(({ families }) => [...families]),
    findFamily: (tag: number) => {
      for (const { families } of roots.values()) {
        for (const family of families) if (family.tag === tag) return family;
      }
      return undefined;
    },
    priority: () => priority,
    /** Hears of each event before the script does. */
    onEvent: (listener: Listener) => void listeners.add(listener),
    onMounted: (listener: (mounted: Family[], present: Set<Family>) => void) =>
      void mountListeners.add(listener),
    connect: (handler: Dispatch) => void (dispatch = handler),
    command: (family: Family, name: string, args: any[]) => onCommand(family, name, args),
    setCommandHandler: (handler: OnCommand) => void (onCommand = handler),
  };
}

/** How far a transform, and the scrolling or turning of its parent, move a view. */
function shiftOf({ animated, current, parent }: Family, withScroll: boolean) {
  const shift = { x: 0, y: 0 };
  const transform = animated?.transform ?? current!.props.transform;
  for (const step of Array.isArray(transform) ? transform : []) {
    if (typeof step?.translateX === 'number') shift.x += step.translateX;
    if (typeof step?.translateY === 'number') shift.y += step.translateY;
  }
  if (withScroll && parent?.scroll && isScrollView(parent)) {
    shift.x -= parent.scroll.x;
    shift.y -= parent.scroll.y;
  }
  return shift;
}
