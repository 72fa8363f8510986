const QUIET_MS = 1500;

/**
 * Hides what is shown after the asked delay. Requests that follow one another within the quiet time keep the pending
 * hide; when none is pending, the toast would stay for good, so the request counts after all.
 */
export function createBlurToastTimer(hide: () => void) {
  let lastRequest = -Infinity;
  let pending: ReturnType<typeof setTimeout> | null = null;

  const cancel = () => {
    if (pending) clearTimeout(pending);
    pending = null;
  };

  return {
    request(delayMs: number) {
      const isRepeat = Date.now() - lastRequest < QUIET_MS;
      lastRequest = Date.now();
      if (isRepeat && pending) return;
      cancel();
      pending = setTimeout(() => {
        pending = null;
        hide();
      }, delayMs);
    },
    cancel,
  };
}
