/** What the outside services that this backend plays receive and answer. */

export interface RemoteConfigAnswer {
  values: Record<string, string>;
  /** Grows with each change. */
  version: number;
}

export interface ExperimentsAnswer {
  variants: Record<string, { value: string; payload?: unknown }>;
}

export interface AnalyticsRecord {
  service: string;
  kind: 'track' | 'screen' | 'identify' | 'reset';
  name?: string;
  userId?: string;
  anonymousId?: string;
  properties?: Record<string, unknown>;
  traits?: Record<string, unknown>;
  timestamp: string;
}

export interface MonitoringRecord {
  type: 'log' | 'timing' | 'action' | 'view' | 'error';
  name?: string;
  message?: string;
  level?: string;
  attributes?: Record<string, unknown>;
  timestamp: string;
}

/** A listening or sharing report that the backend itself takes. */
export interface StatisticsRecord {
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
