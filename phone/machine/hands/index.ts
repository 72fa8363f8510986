import type { Hands, Name } from '../../Phone';
import type { Device } from '../Device';
import { SCREEN } from '../views/layOut';
import { isField, isScrollView, type Family, type View } from '../views/nodes';
import { scrollTo } from '../views/scrolling';
import { nameOf, roleOf, type Sight } from './eyes';
import { findTouched } from './hitTest';

const TAP_MS = 40;
/** Until the app has answered. */
const LATER_MS = 30;
const DRAG_STEPS = 4;
const FRAME_MS = 16;
const PATIENCE_MS = 3000;
/** How near to the edge of a list something may be touched. */
const EDGE = 10;

const labelOf = (view: View) => `${roleOf(view) ?? view.viewName} “${nameOf(view)}”`;

export function createHands(device: Device, eyes: Sight): Hands {
  const { tree, gestures, timers, world, keyboard } = device;
  const { wait } = timers;
  let fingers = 0;
  let letters = 0;

  const touchedAt = (x: number, y: number) =>
    y > keyboard.top()
      ? undefined
      : eyes
          .windows()
          .map((window) => findTouched(tree, window, x, y))
          .filter((path) => path !== null)
          .at(-1);

  function emitTouch(type: string, { family }: View, x: number, y: number) {
    const at = tree.positionOf(family);
    const touch = {
      identifier: fingers % 5,
      pageX: x,
      pageY: y,
      locationX: x - at.x,
      locationY: y - at.y,
      timestamp: timers.now(),
      force: 1,
      target: family.tag,
    };
    const down = type === 'topTouchStart' || type === 'topTouchMove' ? [touch] : [];
    tree.emit(family, type, { ...touch, touches: down, changedTouches: [touch], targetTouches: down });
  }

  function middleOf(family: Family) {
    const { x, y, width, height } = tree.positionOf(family);
    return { x: x + width / 2, y: y + height / 2 };
  }

  function putDown(x: number, y: number) {
    const path = touchedAt(x, y);
    if (!path) throw new Error(`There is nothing to touch at ${Math.round(x)}, ${Math.round(y)}`);
    const target = path.at(-1)!;
    fingers++;
    emitTouch('topTouchStart', target, x, y);
    gestures.down(path, x, y);
    return target;
  }

  /** A gesture that takes the finger takes it from the views. */
  function lift(target: View, x: number, y: number, isTaken: boolean) {
    gestures.up();
    emitTouch(isTaken ? 'topTouchCancel' : 'topTouchEnd', target, x, y);
  }

  /** A sheet takes each pull down, unless a list in it offers it first, which needs something to scroll for that. */
  function pull({ family }: View, dy: number) {
    let list: Family | undefined;
    let sheet: Family | undefined;
    for (let at: Family | null = family; at; at = at.parent) {
      if (at.viewName === 'RCTScrollView') list ??= at;
      if (at.current?.props.stackPresentation === 'formSheet') sheet ??= at;
    }
    const { layout, children = [], props } = list?.current ?? {};
    const hidden = (children[0]?.layout?.height ?? 0) - (layout?.height ?? 0);
    const y = list?.scroll?.y ?? 0;
    const isKept = props?.nestedScrollEnabled && (y > 0 || hidden < 1);
    if (sheet && dy > 0 && !isKept) {
      tree.emit(sheet, 'topSheetDetentChanged', { index: -1, isStable: true });
      tree.emit(sheet, 'topDismissed', { dismissCount: 1 });
    } else if (list) scrollTo(tree, list, { y: y - dy }, { isByHand: true });
  }

  async function scrollIntoView({ family }: View) {
    for (let at = family.parent; at; at = at.parent) {
      if (!isScrollView(at)) continue;
      const isAcross = at.viewName === 'AndroidHorizontalScrollView';
      const [side, length] = isAcross ? (['x', 'width'] as const) : (['y', 'height'] as const);
      const room = tree.positionOf(at);
      const end = Math.min(room[side] + room[length], isAcross ? SCREEN.width : keyboard.top());
      const place = middleOf(family)[side];
      if (place > room[side] + EDGE && place < end - EDGE) continue;
      const to = (at.scroll?.[side] ?? 0) + place - (room[side] + end) / 2;
      scrollTo(tree, at, { [side]: to }, { isByHand: true });
      // On a busy machine the app hears of it only as the first wait ends, and a touch right then would be taken for one
      // that stops the scrolling.
      await wait(TAP_MS);
      await wait(TAP_MS);
    }
  }

  function describeCover(over: View | undefined, y: number) {
    if (world.hasSplash) return 'the splash screen still stands';
    if (over) return `${labelOf(over)} lies over it`;
    if (y >= SCREEN.height || y <= keyboard.top()) return 'it is off the screen';
    if (!keyboard.isShown()) return 'the phone’s own buttons lie over it';
    const field = keyboard.field()?.current;
    return `the keyboard lies over it${field ? `, which is open for “${nameOf(field)}”` : ''}`;
  }

  async function waitUntilFree({ family }: View, label: string) {
    const isFree = () => {
      const { x, y } = middleOf(family);
      return !world.hasSplash && touchedAt(x, y)?.some((view) => view.family === family);
    };
    await eyes.until(`${label} free to be touched`, isFree, PATIENCE_MS).catch((error: Error) => {
      const { x, y } = middleOf(family);
      const over = touchedAt(x, y)?.at(-1);
      const cover = describeCover(over, y);
      throw new Error(
        `${label} can’t be touched at ${Math.round(x)}, ${Math.round(y)}: ${cover}\n${error.message}`,
      );
    });
  }

  const isEnabled = ({ family }: View) => !family.current?.props.accessibilityState?.disabled;

  const hands: Hands = {
    async press(role: string | View, name?: Name, { hold = TAP_MS } = {}) {
      const view = typeof role === 'string' ? await eyes.find(role, name) : role;
      const label = labelOf(view);
      await eyes.until(`${label} enabled`, () => isEnabled(view), PATIENCE_MS);
      await scrollIntoView(view);
      await waitUntilFree(view, label);
      const { x, y } = middleOf(view.family);
      const target = putDown(x, y);
      await wait(hold);
      lift(target, x, y, gestures.hasTaken());
      if (isField(target)) keyboard.focus(target.family);
      await wait(LATER_MS);
    },
    async type(field, text) {
      const view = await eyes.find('textbox', field);
      await hands.press(view);
      await eyes.until(
        `${labelOf(view)} above the keyboard`,
        () => middleOf(view.family).y < keyboard.top(),
        PATIENCE_MS,
      );
      letters++;
      view.family.animated = { ...view.family.animated, text };
      tree.emit(view.family, 'topChange', { text, eventCount: letters });
      const { length } = text;
      tree.emit(view.family, 'topSelectionChange', { selection: { start: length, end: length } });
      await wait(LATER_MS);
    },
    async drag(view, dx, dy, { hold = 0 } = {}) {
      await waitUntilFree(view, labelOf(view));
      const { x, y } = middleOf(view.family);
      const target = putDown(x, y);
      await wait(hold + TAP_MS);
      for (let step = 1; step <= DRAG_STEPS; step++) {
        const part = step / DRAG_STEPS;
        gestures.move(dx * part, dy * part);
        if (!gestures.hasTaken()) emitTouch('topTouchMove', target, x + dx * part, y + dy * part);
        await wait(FRAME_MS);
      }
      const isTaken = gestures.hasTaken();
      lift(target, x + dx, y + dy, isTaken);
      if (!isTaken && Math.abs(dy) > Math.abs(dx)) pull(target, dy);
      await wait(LATER_MS);
    },
    async back() {
      // The first one would only close the keyboard, which is never what a walk means.
      if (keyboard.isShown()) keyboard.hide();
      const modal = eyes.topModal();
      if (modal) tree.emit(modal.family, 'topRequestClose');
      else device.tell('hardwareBackPress', null);
      await wait(TAP_MS);
    },
  };
  return hands;
}
