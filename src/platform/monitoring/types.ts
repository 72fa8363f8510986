export type MonitoringLevel = 'debug' | 'info' | 'warn' | 'error';

export interface MonitoringConfig {
  url: string;
  clientToken: string;
  applicationId: string;
  environment: string;
  /** Percentage of sessions that are sent. */
  sessionSampleRate: number;
  /** The backend's own hosts: requests to them carry the headers that join both sides' traces. */
  firstPartyHosts: string[];
  versionSuffix?: string;
  /** Changes an error event before it is sent, or drops it. */
  mapErrorEvent?: (event: MonitoringErrorEvent) => MonitoringErrorEvent | null;
}

export interface MonitoringErrorEvent {
  message: string;
  source: string;
  stacktrace: string;
}

export interface Monitoring {
  initialize(config: MonitoringConfig): Promise<void>;
  log(
    level: MonitoringLevel,
    message: string,
    attributes: Record<string, unknown>,
    error?: Error,
  ): Promise<void>;
  /** A named moment, measured from the start of the view being shown. */
  addTiming(name: string): void;
  addAction(name: string, attributes?: Record<string, unknown>): void;
  startView(name: string): void;
  setUser(user: { id: string; email?: string } | null): Promise<void>;
}
