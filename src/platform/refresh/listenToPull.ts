/** Less than this may still be a tap or a sideways swipe. */
const SLOP = 10;

interface PullListeners {
  onPull(distance: number): void;
  onRelease(): void;
}

interface Point {
  x: number;
  y: number;
}

/** Listens to a finger or mouse that pulls down a list which already stands at its top. */
export function listenToPull(room: HTMLElement, { onPull, onRelease }: PullListeners): () => void {
  let start: Point | null = null;
  let isPulling = false;

  const begin = (target: EventTarget | null, point: Point) => {
    start = standsAtTop(target as HTMLElement, room) ? point : null;
  };
  const move = (event: Event, { x, y }: Point) => {
    if (!start) return;
    const distance = y - start.y;
    if (!isPulling) {
      const isElsewhere = distance < -SLOP || Math.abs(x - start.x) > SLOP;
      if (isElsewhere) start = null;
      if (isElsewhere || distance < SLOP) return;
      isPulling = true;
      room.style.userSelect = 'none';
      getSelection()?.removeAllRanges();
    }
    // The browser must not scroll during a pull.
    event.preventDefault();
    onPull(Math.max(distance - SLOP, 0));
  };
  const end = () => {
    start = null;
    if (!isPulling) return;
    isPulling = false;
    room.style.userSelect = '';
    onRelease();
  };

  const controller = new AbortController();
  const { signal } = controller;

  room.addEventListener('touchstart', (event) => begin(event.target, finger(event)), {
    signal,
    passive: true,
  });
  room.addEventListener('touchmove', (event) => move(event, finger(event)), { signal, passive: false });
  room.addEventListener('touchend', end, { signal });
  room.addEventListener('touchcancel', end, { signal });
  // Browsers would start a drag-and-drop of a picture instead.
  room.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  room.addEventListener('mousedown', (event) => begin(event.target, toPoint(event)), { signal });
  globalThis.addEventListener('mousemove', (event) => move(event, toPoint(event)), { signal });
  globalThis.addEventListener('mouseup', end, { signal });
  return () => {
    room.style.userSelect = '';
    controller.abort();
  };
}

const toPoint = ({ clientX, clientY }: { clientX: number; clientY: number }): Point => ({
  x: clientX,
  y: clientY,
});

const finger = ({ touches }: TouchEvent): Point => (touches[0] ? toPoint(touches[0]) : { x: 0, y: 0 });

function standsAtTop(pressed: HTMLElement, room: HTMLElement) {
  for (
    let element: HTMLElement | null = pressed;
    element && element !== room;
    element = element.parentElement
  ) {
    if (element.scrollTop > 0 || element.matches('input, textarea')) return false;
  }
  return true;
}
