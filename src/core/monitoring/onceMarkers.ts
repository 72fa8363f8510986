import { monitoring } from '#/platform/monitoring';

function createOnceMarker<Details extends unknown[]>(record: (name: string, ...details: Details) => void) {
  const recorded = new Set<string>();
  return (name: string, ...details: Details) => {
    if (recorded.has(name)) return;
    recorded.add(name);
    record(name, ...details);
  };
}

/** Each marker records a name once, independently of other markers. */
export const createOnceTimingMarker = () => createOnceMarker((name) => monitoring.addTiming(name));
export const createOnceActionMarker = () =>
  createOnceMarker((name, context?: Record<string, unknown>) => monitoring.addAction(name, context));

/** Records a milestone of the start, such as "boot.splash_hidden", once per launch. */
export const markBootTiming = createOnceTimingMarker();
