export type ValueSource = 'remote' | 'default' | 'static';

export interface RemoteValue {
  text: string;
  source: ValueSource;
}

export interface RemoteConfigSettings {
  url: string;
  minimumFetchIntervalMs: number;
  fetchTimeoutMs: number;
}

export interface FetchRecord {
  status: 'no_fetch_yet' | 'success' | 'failure' | 'throttled';
  time: number;
}

/** Values that change without a release. */
export interface RemoteConfig {
  setDefaults(defaults: Record<string, string>): void;
  setSettings(settings: RemoteConfigSettings): void;
  /** Resolves to whether any values have changed. */
  fetchAndActivate(): Promise<boolean>;
  activate(): Promise<boolean>;
  getValue(key: string): RemoteValue;
  readonly lastFetch: FetchRecord;
  /** Returns the function that stops listening. */
  onUpdate(listener: (updatedKeys: string[]) => void, onError: (error: unknown) => void): () => void;
}
