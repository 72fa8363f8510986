import { ServiceSettings } from '#/core/settings/buildConstants';
import type { MonitoringErrorEvent } from '#/platform/monitoring';

interface IgnorePattern {
  message?: RegExp;
  source?: string;
  stacktrace?: RegExp;
}

const escaped = (text: string) => text.replace(/[^\w]/g, '\\$&');

/** Known harmless errors that would only bury the others. */
const IGNORE_PATTERNS: IgnorePattern[] = [
  { message: /^(false|true)$/, source: 'console' },
  { message: /IllegalArgumentException: Layout: -\d+ < 0/ },
  { message: /^Network Error$/, source: 'console' },
  // A sheet that stays open on the second tap of a double tap.
  { message: /was removed natively but didn't get removed from JS state/, source: 'console' },
  { message: /Uncaught \(in promise[\s\S]*TypeError: Network request failed/, source: 'console' },
  { message: /StreamChat error HTTP code: 503/, source: 'console' },
  {
    message: /Error while sending message:[\s\S]*can't use a channel after client\.disconnect/,
    source: 'console',
  },
  {
    source: 'network',
    stacktrace: new RegExp(`[./]${escaped(ServiceSettings.adNetworkDomain)}([/:?#]|$)`),
  },
];

const patternMatchesEvent = (pattern: IgnorePattern, event: MonitoringErrorEvent) =>
  (!pattern.message || pattern.message.test(event.message)) &&
  (!pattern.source || pattern.source === event.source) &&
  (!pattern.stacktrace || pattern.stacktrace.test(event.stacktrace));

const isIgnorableError = (event: MonitoringErrorEvent) =>
  IGNORE_PATTERNS.some((pattern) => patternMatchesEvent(pattern, event));

/** Names the bundle as the monitoring service knows it, so that it can apply the source maps. */
export function mapErrorEvent(event: MonitoringErrorEvent): MonitoringErrorEvent | null {
  if (isIgnorableError(event)) return null;
  const stacktrace = event.stacktrace.replace(
    /^([^(\n]*)\(.*:(\d+):(\d+)\)$/gm,
    `$1(${ServiceSettings.stackTracesBundleName}:$2:$3)`,
  );
  return { ...event, stacktrace };
}
