import { clamp } from '#/utils/clamp';

/** Less than this may still be a press. */
const SLOP = 10;
/** A strip glides on for three times as far as it came in this time, but not past the next page. */
const SWING_MS = 100;

const SIDEWAYS = {
  at: 'clientX',
  side: 'left',
  place: 'scrollLeft',
  room: 'clientWidth',
  whole: 'scrollWidth',
} as const;
const UPRIGHT = {
  at: 'clientY',
  side: 'top',
  place: 'scrollTop',
  room: 'clientHeight',
  whole: 'scrollHeight',
} as const;
type Axis = typeof SIDEWAYS | typeof UPRIGHT;

/** Also when the mouse has come back to where it was pressed. */
let hasDragged = false;

/** Lets a mouse move strips, pages and date wheels as a finger does, and press nothing that it has dragged. */
export function dragByMouse() {
  const press = (event: PointerEvent) => {
    hasDragged = false;
    if (event.pointerType !== 'touch' && event.button === 0) followDrag(event);
  };
  const click = (event: MouseEvent) => {
    // Keys click too, and a switch is slid.
    const isSwitch = (event.target as Element).closest('[role=switch]');
    if (hasDragged && event.detail > 0 && !isSwitch) event.stopPropagation();
    // Some screen readers click without a press before it.
    hasDragged = false;
  };
  globalThis.addEventListener('pointerdown', press, true);
  globalThis.addEventListener('click', click, true);
}

function followDrag(press: PointerEvent) {
  const release = new AbortController();
  const options = { capture: true, signal: release.signal };
  const path = [press];
  let axis: Axis = SIDEWAYS;
  let strip: HTMLElement | null = null;
  let place = 0;

  /** Firefox and Safari also scroll to what a mouse would select. */
  const hold = () => {
    strip![axis.place] = place;
  };
  const move = (event: PointerEvent) => {
    // A context menu swallows the release.
    if (event.buttons === 0) return end(event);
    if (!strip) {
      const x = event.clientX - press.clientX;
      const y = event.clientY - press.clientY;
      if (Math.hypot(x, y) < SLOP) return;
      hasDragged = true;
      axis = Math.abs(x) > Math.abs(y) ? SIDEWAYS : UPRIGHT;
      strip = findStrip(press.target as HTMLElement, axis, event[axis.at] - press[axis.at]);
      // Some pens scroll by themselves.
      if (!strip || press.pointerType === 'pen') return release.abort();
      // Nothing else follows a finger that scrolls.
      const { pointerId } = press;
      press.target!.dispatchEvent(new PointerEvent('pointercancel', { pointerId, bubbles: true }));
      // A wheel has to hear of the release, wherever that is.
      strip.setPointerCapture(pointerId);
      strip.style.scrollSnapType = 'none';
      place = strip[axis.place];
      strip.addEventListener('scroll', hold, options);
    }
    getSelection()?.removeAllRanges();
    place += path.at(-1)![axis.at] - event[axis.at];
    hold();
    path.push(event);
  };
  const end = (event: PointerEvent) => {
    release.abort();
    const before = path.findLast(({ timeStamp }) => event.timeStamp - timeStamp > SWING_MS) ?? press;
    if (!strip) return;
    hold();
    glide(strip, axis, 3 * (before[axis.at] - path.at(-1)![axis.at]));
  };
  globalThis.addEventListener('pointermove', move, options);
  globalThis.addEventListener('pointerup', end, options);
  // Such a pen is never released.
  globalThis.addEventListener('pointercancel', ({ isTrusted }) => isTrusted && release.abort(), options);
}

/** What can still scroll that way, unless something in it follows drags itself. Lists have the mouse's own wheel. */
function findStrip(pressed: HTMLElement, axis: Axis, way: number) {
  for (let element: HTMLElement | null = pressed; element; element = element.parentElement) {
    const { overflowX, overscrollBehaviorX, scrollSnapType, touchAction } = getComputedStyle(element);
    if (element.matches('input, textarea') || /none|pan-y/.test(touchAction)) return null;
    const scrolls = axis === SIDEWAYS ? /auto|scroll/.test(overflowX) : scrollSnapType.startsWith('y');
    const left =
      way > 0 ? element[axis.place] : element[axis.whole] - element[axis.room] - element[axis.place];
    if (scrolls && (left >= 1 || overscrollBehaviorX === 'contain')) return element;
  }
  return null;
}

function glide(strip: HTMLElement, { side, place, room }: Axis, distance: number) {
  const from = strip[place];
  const most = strip[room] / 2;
  // The browser finds the page at which this ends.
  strip.style.scrollSnapType = '';
  strip[place] = from + clamp(distance, -most, most);
  const way = strip[place] - from;
  strip.style.scrollSnapType = 'none';
  strip[place] = from;
  strip.scrollBy({ [side]: way, behavior: 'smooth' });
  strip.style.scrollSnapType = '';
}
