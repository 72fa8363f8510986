/** What the outside services that this backend plays receive and answer. */

export interface RemoteConfigAnswer {
  values: Record<string, string>;
  /** Grows with each change. */
  version: number;
}

/** The variant of each experiment, as Amplitude names them. */
export type ExperimentsAnswer = Record<string, { key: string; payload?: unknown }>;

export interface RudderStackMessage {
  type: 'track' | 'screen' | 'identify';
  event?: string;
  name?: string;
  userId?: string;
  anonymousId?: string;
  messageId: string;
  timestamp: string;
  properties?: Record<string, unknown>;
  context?: { traits?: Record<string, unknown> };
}

export interface AmplitudeEvent {
  event_type: string;
  user_id?: string;
  device_id?: string;
  time?: number;
  event_properties?: Record<string, unknown>;
  user_properties?: Record<string, unknown>;
}

/** What either analytics service was told, in a common form. */
export interface AnalyticsRecord {
  service: 'rudderstack' | 'amplitude';
  kind: 'track' | 'screen' | 'identify';
  name?: string;
  userId?: string;
  anonymousId?: string;
  properties?: Record<string, unknown>;
  traits?: Record<string, unknown>;
  timestamp: string;
}

interface MonitoringRecord {
  type: 'log' | 'timing' | 'action' | 'view' | 'error';
  name?: string;
  message?: string;
  level?: string;
  attributes?: Record<string, unknown>;
  timestamp: string;
}

/** A listening or sharing report that the backend itself takes. */
interface StatisticsRecord {
  path: string;
  accountId: number;
  body: unknown;
}

export interface ServiceRecords {
  analytics: AnalyticsRecord[];
  monitoring: MonitoringRecord[];
  statistics: StatisticsRecord[];
}

/** `POST /services/attribution/links`; the answer is `{ link }`. */
export interface InviteLink {
  templateId?: string;
  channel?: string;
  brandDomain: string;
  referrerImageUrl?: string;
  userParams?: Record<string, unknown>;
}
