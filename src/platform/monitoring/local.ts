import { createOutbox } from '#/platform/outbox';
import type { Monitoring, MonitoringConfig } from './types';

interface MonitoringEvent {
  type: 'log' | 'timing' | 'action' | 'view' | 'error';
  [attribute: string]: unknown;
}

let config: MonitoringConfig | null = null;
let isSampled = true;
let user: { id: string; email?: string } | null = null;
let view = { name: 'start', startedAt: Date.now() };

const outbox = createOutbox<MonitoringEvent>(() => (config?.url ? { url: config.url } : null));

function record(event: MonitoringEvent) {
  // Logs are always sent; session data only for a sample of the sessions.
  if (event.type !== 'log' && !isSampled) return;
  outbox.add({
    ...event,
    view: view.name,
    user,
    environment: config?.environment,
    versionSuffix: config?.versionSuffix,
    timestamp: new Date().toISOString(),
  });
}

function recordError(message: string, stacktrace = '') {
  const event = { message, source: 'source', stacktrace };
  const mapped = config?.mapErrorEvent ? config.mapErrorEvent(event) : event;
  if (mapped) record({ type: 'error', ...mapped });
}

/** Monitoring by the local backend. */
export const monitoring: Monitoring = {
  async initialize(next) {
    config = next;
    isSampled = Math.random() * 100 < next.sessionSampleRate;
    watchUncaughtErrors();
  },
  async log(level, message, attributes, error) {
    record({
      type: 'log',
      level,
      message,
      attributes,
      error: error && { kind: error.name, message: error.message, stack: error.stack },
    });
  },
  addTiming: (name) => record({ type: 'timing', name, milliseconds: Date.now() - view.startedAt }),
  addAction: (name, attributes) => record({ type: 'action', name, attributes }),
  startView(name) {
    view = { name, startedAt: Date.now() };
    record({ type: 'view', name });
  },
  async setUser(next) {
    user = next;
  },
};

const recordRejection = (reason: { message?: string; stack?: string } | undefined) =>
  recordError(String(reason?.message ?? reason), reason?.stack);

/** The phone's script engine doesn't report rejections as events. */
interface Hermes {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled(id: number, reason: Error | undefined): void;
  }): void;
}

interface GlobalErrorUtils {
  getGlobalHandler(): (error: Error, isFatal?: boolean) => void;
  setGlobalHandler(handler: (error: Error, isFatal?: boolean) => void): void;
}

function watchUncaughtErrors() {
  const errorUtils = (globalThis as { ErrorUtils?: GlobalErrorUtils }).ErrorUtils;
  if (errorUtils?.getGlobalHandler) {
    const previous = errorUtils.getGlobalHandler();
    errorUtils.setGlobalHandler((error, isFatal) => {
      recordError(error.message, error.stack);
      previous(error, isFatal);
    });
  }
  if (!__DEV__) {
    // Development has a tracker of its own, which this one would replace.
    (globalThis as { HermesInternal?: Hermes }).HermesInternal?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_id, reason) => recordRejection(reason),
    });
  }
  globalThis.addEventListener?.('error', ({ message, error }) => recordError(message, error?.stack));
  globalThis.addEventListener?.('unhandledrejection', ({ reason }) => recordRejection(reason));
}
