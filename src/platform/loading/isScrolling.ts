const REST_MS = 500;

let scrolledAt = -REST_MS;
globalThis.document?.addEventListener('scroll', () => (scrolledAt = performance.now()), {
  capture: true,
  passive: true,
});

/** In the browser, whether somebody scrolls or has just done so. */
export const isScrolling = () => performance.now() - scrolledAt < REST_MS;
