const REST_MS = 500;

/** In points per millisecond: faster than this, nobody watches what passes. */
export const FLYING = 1;
const LANDED_MS = 100;
const FRAME_MS = 16;
const SHOWN_PER_FRAME = 2;

const last = { target: null as EventTarget | null, offset: 0, time: -REST_MS, speed: 0 };
globalThis.document?.addEventListener(
  'scroll',
  ({ target }) => {
    const { scrollTop: offset = 0 } = target as Element;
    const time = performance.now();
    const isSame = last.target === target;
    const speed = isSame ? Math.abs(offset - last.offset) / (time - last.time) : 0;
    Object.assign(last, { target, offset, time, speed });
  },
  { capture: true, passive: true },
);

const restsSince = () => performance.now() - last.time;

/** In the browser, whether somebody scrolls or has just done so. */
export const isScrolling = () => restsSince() < REST_MS;

const isFlying = () => last.speed > FLYING && restsSince() < LANDED_MS;

const waiting = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

function showNext() {
  const next = isFlying() ? [] : [...waiting].slice(0, SHOWN_PER_FRAME);
  for (const show of next) {
    waiting.delete(show);
    show();
  }
  timer = waiting.size > 0 ? setTimeout(showNext, isFlying() ? LANDED_MS : FRAME_MS) : undefined;
}

/**
 * Runs the task at once, or when a page that flies past has slowed down, a few in each frame. Returns the
 * function that calls it off.
 */
export function onceSeen(task: () => void) {
  if (!isFlying()) return task();
  waiting.add(task);
  timer ??= setTimeout(showNext, LANDED_MS);
  return () => void waiting.delete(task);
}
