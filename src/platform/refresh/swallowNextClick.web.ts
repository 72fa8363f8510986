const swallow = (event: Event) => event.stopPropagation();

/** Releasing the mouse after a drag must not press what lies below it. */
export function swallowNextClick() {
  globalThis.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => globalThis.removeEventListener('click', swallow, true), 0);
}
